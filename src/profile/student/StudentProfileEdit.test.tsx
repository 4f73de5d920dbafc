import { screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { auth_service } from '@/core/session';
import { settings } from '@/core/settings';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { StudentProfileEdit } from './StudentProfileEdit';

test('a student with coins gets to the web store, signed in', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await renderScreen('StudentProfileEdit', StudentProfileEdit, {
    account: 'candidate',
    prepare: () => auth_service.setAuthToken('a+b&c'),
  });
  expect(screen.getByLabelText('Class')).toHaveDisplayValue('Class 8');
  expect(screen.getByRole('button', { name: 'UPDATE' })).toBeDisabled();
  await press('Redeem');
  expect(openURL).toHaveBeenCalledWith(
    `${settings.WEB_STORE_BASE_URL}individual/login?authToken=a%2Bb%26c&email=mira%40riverbend.example&loginType=WEB`,
  );
});

test('without coins there is nothing to redeem', async () => {
  await renderScreen('StudentProfileEdit', StudentProfileEdit, { account: 'sibling' });
  expect(screen.getByLabelText('Coins: 0')).toBeOnTheScreen();
  expect(screen.queryByText('Redeem')).toBeNull();
});
