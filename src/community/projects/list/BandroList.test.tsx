import { screen } from '@testing-library/react-native';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { BandroList } from './BandroList';

const LIST = '/project/list';
const projects = () => screen.queryAllByText('Academic Year').length;

async function chooseTopic(name: string) {
  await press('Open the topics panel');
  await press(name);
}

test('a visitor asks without ids, and cannot choose a class', async () => {
  const item = { name: 'Sports', title: "player's", slug: 'sports-and-fitness' };
  const { backend } = await renderScreen('BandroList', BandroList, { params: { item } });

  expect(backend.requestsTo(LIST)[0]?.query).toMatchObject({
    requestingUserId: 'undefined',
    instituteId: 'undefined',
    studentClass: 'undefined',
    communityCategory: item.slug,
  });
  expect(screen.queryByRole('button', { name: /^Class/ })).toBeNull();

  await chooseTopic('Current Affairs');
  screen.getByText("Current_affairs In Player's Community");
});

test('a member narrows the projects of the own school; a failure says so, and shows none of another choice', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('BandroList', BandroList, { account: 'candidate', params: { murmo: true } });
  expect(projects()).toBeGreaterThan(0);

  await press('Class: Select Class');
  await press('Class 8');
  backend.misbehave(LIST, { status: 503 }, 1);
  await chooseTopic('Innovations');
  await settled();
  expect(projects()).toBe(0);

  await press('Try again');
  expect(backend.requestsTo(LIST).at(-1)?.query).toMatchObject({
    instituteId: 'school-riverbend',
    studentClass: 'EIGHT',
    category: 'INNOVATIONS',
    page: '0',
  });
  await press('Class: Class 8');
  await press('All');
  expect(backend.requestsTo(LIST).at(-1)?.query.studentClass).toBe('undefined');
});
