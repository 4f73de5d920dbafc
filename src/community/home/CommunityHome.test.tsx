import { screen } from '@testing-library/react-native';
import { deviceInfo } from '@/device/deviceInfo';
import { passTime, press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { CommunityHome } from './CommunityHome';

const accept = () => screen.getByRole('button', { name: 'Accept & Continue' });

beforeEach(() => jest.useFakeTimers());

test('an update is offered first, then the policy until it is accepted, then the advice for readers', async () => {
  deviceInfo.appVersion = '0.9.0';
  const { backend, route, goBack } = await renderScreen('Home', CommunityHome, { account: 'unverified' });
  await passTime(1000);
  await press('Later');
  await passTime(1000);
  expect(accept()).toBeDisabled();

  await press('I accept the Terms & Conditions and Privacy Policy', 'checkbox');
  await press('Terms & Conditions');
  expect(route()).toEqual({ name: 'Terms', params: { from: 'Community' } });
  await goBack();
  expect(screen.queryByText('Privacy Policy Update')).toBeNull();
  await passTime(1000);

  await press('Accept & Continue');
  await passTime(500);
  await passTime(100);
  await press('Ok');
  expect(backend.requestsTo('/privacy/policy/user/update-status')).toMatchObject([{ status: 202 }]);
  expect(backend.requestsTo('/advisory/user/save')).toMatchObject([{ status: 202 }]);
});

test('communities that did not come are asked for again, and each opens with what it is', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { route, goBack } = await renderScreen('Home', CommunityHome, {
    account: 'individual',
    prepare: (backend) => backend.misbehave('/backend/post/community/stats', { status: 503 }, 1),
  });
  await press('Try again');
  await press('Art And Craft');
  const item = expect.objectContaining({ slug: 'art-and-craft' });
  expect(route()).toEqual({ name: 'GlobalCommunity', params: { item, murmo: false } });
  await goBack();
  await press('All');
  expect(route()).toEqual({ name: 'CommunityFeeds', params: { item: { title: '' }, murmo: false } });
});
