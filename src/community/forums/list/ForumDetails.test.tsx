import { screen } from '@testing-library/react-native';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { ForumDetails } from './ForumDetails';
import { UnauthForumDetails } from './UnauthForumDetails';

const LIST = '/forum/global/list';
const TOP = '/forum/top/rated';
const sports = { slug: 'sports-and-fitness' };

async function chooseTopic(name: string) {
  await press('Open the forum panel');
  await press(name);
}

test('a visitor asks without ids, cannot open a forum, and reads on as a visitor', async () => {
  const { backend, route } = await renderScreen('UnauthForumDetails', UnauthForumDetails, { params: { item: sports } });

  const visitor = { requestingUserId: 'undefined', instituteId: 'undefined' };
  expect(backend.requestsTo(LIST)[0]?.query).toMatchObject({ ...visitor, communityCategory: sports.slug });
  expect(backend.requestsTo(TOP)[0]?.query).toMatchObject(visitor);
  expect(screen.queryByText('+ Forum')).toBeNull();

  await press('Open the forum panel');
  await press('Forum');
  await press(/^Should schools/);
  expect(route().name).toBe('UnauthForumView');
});

test('a member reads the forums of the own institute as their own', async () => {
  const { backend, route } = await renderScreen('GlobalForumDetails', ForumDetails, {
    account: 'institute',
    params: { murmo: true },
  });

  expect(backend.requestsTo(LIST)[0]?.query).toMatchObject({
    requestingUserId: 'user-riverbend',
    instituteId: 'user-riverbend',
    communityCategory: 'all',
  });
  await press(/^Should schools/);
  expect(route()).toMatchObject({ name: 'ForumView', params: { murmo: true } });
});

test('only the last topic counts: a late answer is dropped, and a failure leaves no forum of another topic', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('GlobalForumDetails', ForumDetails, { account: 'institute', params: {} });
  const topics = () => screen.queryAllByText(/^Topic: /).map(({ props }) => [props.children].flat().join(''));

  const answerLate = backend.hold(LIST);
  await chooseTopic('Fun');
  await chooseTopic('History');
  await answerLate();
  expect(new Set(topics())).toEqual(new Set(['Topic: HISTORY']));

  backend.misbehave(LIST, { status: 503 }, 1);
  await chooseTopic('Awards');
  await settled();
  expect(topics()).toEqual([]);
  await press('Try again');
  expect(new Set(topics())).toEqual(new Set(['Topic: AWARDS']));
});
