import { fireEvent, screen } from '@testing-library/react-native';
import { actAs } from '@/core/session/acting';
import { sessionStore } from '@/core/session/sessionStore';
import { press, pressBackKey, settled } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { accounts, profiles } from '../../../backend/data/accounts';
import { AssemblyList } from './AssemblyList';

const LIST = '/assembly/config/public/list';
const CREATE = '/assembly/config/public/create';
const UPDATE = '/assembly/config/public/update';
const START = '/assembly/config/update/newsletter';
const SUGGEST = '/daily-news/recommended/data';
const LAYOUT = '/default-news-letter/get';
const SAVE_LAYOUT = '/default-news-letter/create';

const open = (prepare?: (backend: Backend) => unknown) =>
  renderScreen('AssemblyList', AssemblyList, { account: 'institute', prepare });

async function choose(field: string, ...names: string[]) {
  await press(field);
  for (const name of names) await press(name, 'checkbox');
  await press('Done');
}

async function fillIn() {
  await press('+ Newsletter');
  await choose('Class: Select Class', 'Class 8');
  await choose('Category: Select Category', 'World', 'Science');
  await choose('Email: Select Emails', 'office@riverbend.example');
  fireEvent.changeText(screen.getByLabelText('Article Count'), '2');
}

async function chooseFrequency(from: string, to: string) {
  await press(`Frequency: ${from}`);
  await press(to);
}

/** A custom newsletter that can still be changed. */
const custom = {
  id: 'custom',
  studentClass: ['EIGHT'],
  categories: ['WORLD'],
  emails: ['office@riverbend.example'],
  articleCount: 2,
  frequency: 'CUSTOM',
  createTime: 1,
  edit: true,
  startNewsLetter: true,
  customNewsletterData: { startTime: 1, endTime: 2, articleIds: ['a', 'b'], recommendedArticleIds: ['a', 'b', 'c'] },
};
const listed =
  (...content: object[]) =>
  ({ misbehave }: Backend) =>
    misbehave(LIST, { reply: { statusCode: 200, body: { content } } });

beforeEach(() => {
  // Refused requests are logged.
  jest.spyOn(console, 'warn').mockImplementation();
});

test('a newsletter is set up after a first try that failed, and the next begins empty', async () => {
  const { backend } = await open();
  await fillIn();
  await chooseFrequency('Daily', 'Weekly');
  await press('Tuesday');
  backend.misbehave(CREATE, { status: 503 }, 1);
  await press('Continue');
  screen.getByText('Something went wrong');
  await press('Continue');
  expect(screen.queryByText('Set Up Newsletter Configuration')).toBeNull();
  expect(backend.requestsTo(CREATE).at(-1)?.body).toMatchObject({
    instituteId: 'user-riverbend',
    studentClass: ['EIGHT'],
    articleCount: 2,
    scheduleDays: ['TUESDAY'],
  });
  expect(screen.getAllByRole('button', { name: 'Edit, Class 8' })).toHaveLength(2);

  await press('+ Newsletter');
  expect(screen.getByLabelText('Article Count').props.value).toBe('');
});

test('a newsletter that was put aside is not lost by going back', async () => {
  const { route } = await open();
  await fillIn();
  pressBackKey();
  await settled();
  expect(screen.queryByLabelText('Article Count')).toBeNull();
  pressBackKey();
  await settled();
  await press('No');
  await press('+ Newsletter');
  expect(screen.getByLabelText('Article Count').props.value).toBe('2');
  pressBackKey();
  await settled();
  await press('Back');
  await press('Yes');
  expect(route().name).toBe('Profile');
});

test('an announcement that was not added yet holds the newsletter up', async () => {
  const { backend } = await open();
  await fillIn();
  fireEvent(screen.getByRole('switch', { name: 'Announcement' }), 'valueChange', true);
  await press('+ Special Announcements');
  fireEvent.changeText(screen.getByLabelText('Title'), 'Sports day');
  fireEvent.changeText(screen.getByLabelText('Message'), 'Bring shoes');
  await press('Continue');
  screen.getByText('Please add the announcement first, or cancel it');
  await press('Add');
  // What is stored must not look lost where the list does not come.
  backend.misbehave(LIST, { status: 503 }, 1);
  await press('Continue');
  screen.getByText(/^It is done, but/);
  expect(backend.requestsTo(CREATE).map(({ body }) => body)).toMatchObject([
    { announcements: [{ title: 'Sports day', message: 'Bring shoes' }] },
  ]);
});

test('articles that were chosen stay when new ones cannot be had, and are as many as wanted', async () => {
  const { backend } = await open();
  await fillIn();
  await chooseFrequency('Daily', 'Custom');
  await press('Month before');
  await press(/^1 /);
  await press(/^28 /);
  await press('Submit');
  const articles = screen.getAllByRole('checkbox').map((each) => each.props.accessibilityLabel);
  await press(articles[0], 'checkbox');
  await press('Add');
  screen.getByText(/Please select 2 articles to continue/);
  await press(articles[1], 'checkbox');
  await press('Add');

  backend.misbehave(SUGGEST, { status: 503 }, 1);
  await press('Submit');
  screen.getByText('Something went wrong');
  await press('View Articles', 'link');
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
});

test('an update sends the stored suggestions along, and never gets into a new newsletter', async () => {
  const { backend } = await open(listed(custom));
  await press('+ Newsletter');
  fireEvent.changeText(screen.getByLabelText('Article Count'), '7');
  pressBackKey();
  await press('Edit, Class 8');
  backend.misbehave(UPDATE, { status: 409, reply: { message: 'This newsletter has been issued already' } }, 1);
  await press('Update');
  screen.getByText('This newsletter has been issued already');
  expect(backend.requestsTo(UPDATE).at(-1)?.body).toMatchObject({
    id: 'custom',
    customNewsletterData: { articleIds: ['a', 'b'], recommendedArticleIds: ['a', 'b', 'c'] },
  });
  await press('Cancel');

  await press('+ Newsletter');
  expect(screen.getByLabelText('Article Count').props.value).toBe('7');
});

test('a switch goes back when its call failed; one of an issued newsletter is off', async () => {
  const { backend } = await open(listed(custom, { ...custom, id: 'issued', edit: false }));
  const [active, issued] = screen.getAllByRole('switch');
  expect(issued?.props.value).toBe(false);

  backend.misbehave(START, { status: 503 }, 1);
  fireEvent(active as NonNullable<typeof active>, 'valueChange', false);
  await settled();
  screen.getByText(/Something went wrong/);
  expect(screen.getAllByRole('switch')[0]?.props.value).toBe(true);
  expect(backend.requestsTo(START).at(-1)?.body).toEqual({ id: 'custom', startNewsLetter: false });
});

test('a layout can be saved only once the stored one is known, and has a colour', async () => {
  const { backend } = await open(({ misbehave }) => misbehave(LAYOUT, { status: 503 }, 1));
  await press('Personalize Layout');
  expect(screen.getByRole('button', { name: 'Update' })).toBeDisabled();
  backend.misbehave(LAYOUT, { status: 404 }, 1);
  await press('Try again');
  await press('Update');
  screen.getByText("Please select a template before clicking 'Add'");
  await press('Color 7', 'radio');
  fireEvent.changeText(screen.getByLabelText('Title'), 'x'.repeat(61));
  await press('Update');
  screen.getByText('Max 60 characters are allowed!');
  fireEvent.changeText(screen.getByLabelText('Title'), 'x'.repeat(60));
  await press('Update');
  expect(backend.requestsTo(SAVE_LAYOUT)).toHaveLength(1);
  expect(backend.requestsTo(SAVE_LAYOUT)[0]?.body).toMatchObject({ color: '7', logo: null, start: false });
});

test('an administrator of two schools sets up the newsletters of the one acted for', async () => {
  await renderScreen('AssemblyList', AssemblyList, {
    account: 'admin',
    prepare: async () => {
      const [, lakeside] = profiles.institute;
      const school = { ...lakeside, adminId: 'admin-ruth-lakeside', instituteId: 'school-lakeside' };
      await actAs(
        { ...school, type: 'INSTITUTE' },
        { ...accounts.admin.user, type: 'INDIVIDUAL', profileCompleted: false },
      );
    },
  });
  screen.getByText('There are no records to display');
  await press('+ Newsletter');
  await choose('Email: Select Emails', 'office@lakeside.example');
});

test('a school completes its profile first', async () => {
  const { route } = await open(async () => {
    const user = await sessionStore.getUserDetails();
    await sessionStore.updateUserData({ ...user, profileCompleted: false });
  });
  await press('+ Newsletter');
  screen.getByText('Please update your profile to proceed');
  await press('Update Now');
  expect(route().name).toBe('InstitudeProfileEdit');
});
