import { act, render, screen } from '@testing-library/react-native';
import { I18nextProvider, useTranslation } from 'react-i18next';
import { Text } from 'react-native';
import { i18n } from '.';

function AccountLabel() {
  const { t } = useTranslation();
  return <Text>{t('account')}</Text>;
}

test('a screen shows its texts at once, and again after a change of language', async () => {
  render(
    <I18nextProvider i18n={i18n}>
      <AccountLabel />
    </I18nextProvider>,
  );
  expect(screen.getByText('Account')).toBeTruthy();
  await act(() => i18n.changeLanguage('hi'));
  expect(screen.getByText('प्रोफ़ाइल')).toBeTruthy();
});
