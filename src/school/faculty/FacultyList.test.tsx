import { fireEvent, screen, within } from '@testing-library/react-native';
import { passTime, press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { FacultyList } from './FacultyList';

const LOOKUP = '/user/user-detail-by-email';
const CREATE = '/faculty/create';
const UPDATE = '/faculty/update-data';
const SUBJECTS = '/curriculum/get/subjects';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
});

const open = () => renderScreen('FacultyList', FacultyList, { account: 'institute' });
/** With nobody in the list, which takes long to draw. */
const openForm = async () => {
  const { backend } = await renderScreen('FacultyList', FacultyList, {
    account: 'institute',
    prepare: ({ misbehave }) => misbehave('/faculty/list', { reply: { statusCode: 200, body: { content: [] } } }),
  });
  await press('+ Faculty');
  return backend;
};
const type = (name: string, text: string) => fireEvent.changeText(screen.getByLabelText(name), text);
const shown = (name: string) => screen.getByLabelText(name).props.value;

async function typeEmail(address: string) {
  type('Email', address);
  await passTime(500);
}

async function addClass(name: string) {
  await press('+ Class');
  await press('Class: Select Class');
  await press(name);
  await press('Section: Select Section');
  // A class without sections has no other beside that.
  for (const section of ['A', 'NA']) await press(section, 'checkbox');
  await press('Done');
  await press('Subject: Select Subject');
  await press('English', 'checkbox');
  await press('Done');
  const [add] = screen.getAllByRole('button', { name: 'Add' });
  if (add) fireEvent.press(add);
}

test('a late look-up never puts one person’s name beside another’s address', async () => {
  const backend = await openForm();
  const answerNoor = backend.hold(LOOKUP);
  await typeEmail('noor@riverbend.example');
  await typeEmail('nobody@riverbend.example');
  type('First Name', 'Ada');
  await answerNoor();
  expect(shown('First Name')).toBe('Ada');

  await typeEmail('Noor@riverbend.example');
  expect([shown('First Name'), shown('Phone Number')]).toEqual(['Noor', '5550100104']);
  expect(screen.getByLabelText('First Name').props.readOnly).toBe(true);
});

test('somebody is added after a first try that failed, and once however often "Yes" is pressed', async () => {
  const backend = await openForm();
  await typeEmail('noor@riverbend.example');
  await press('Add');
  screen.getByText('Please add at least one class, section and subject');
  await addClass('Class 5');

  backend.misbehave(CREATE, { status: 503 }, 1);
  await press('Add');
  await press('Yes');
  await press('OK');
  await press('No');
  screen.getByText('Class 5 - NA');
  await press('Add');
  backend.clear();
  backend.requests.length = 0;
  const yes = screen.getByRole('button', { name: 'Yes' });
  fireEvent.press(yes);
  fireEvent.press(yes);
  await passTime(0);

  const [sent, ...more] = backend.requestsTo(CREATE);
  expect(more).toEqual([]);
  expect(sent?.body).toMatchObject({
    firstName: 'noor',
    // The code that the form shows.
    countryCode: '1',
    classSectionSubjectList: [{ studentClass: 'FIVE', sectionType: ['NA'] }],
    visibilityPermissions: ['PRIVATE'],
  });
  within(screen.getByLabelText('Noor Haddad')).getByText('Request Sent');
});

test('a class keeps its subjects when it is saved before the options have come', async () => {
  const { backend } = await open();
  await press('Edit Tomas Ferreira');
  backend.misbehave(SUBJECTS, { status: 503 });
  await press('Edit Class 5');
  await press('Remove B');
  const [save] = screen.getAllByRole('button', { name: 'Update' });
  if (save) fireEvent.press(save);
  await press('Update');
  await press('Yes');
  expect(backend.requestsTo(UPDATE)[0]?.body).toMatchObject({
    classSectionSubjectList: [
      { studentClass: 'FIVE', sectionType: ['A'], subjectIds: [expect.any(String), expect.any(String)] },
      { studentClass: 'EIGHT' },
    ],
  });
});

test('the search waits for a pause, and after a change everybody is shown', async () => {
  const { backend } = await open();
  fireEvent.changeText(screen.getByPlaceholderText('Search for name'), ' Stefan ');
  await passTime(500);
  expect(backend.requestsTo('/faculty/list').at(-1)?.query).toMatchObject({
    searchType: 'name',
    searchQuery: 'Stefan',
  });
  expect(screen.queryByLabelText('Tomas Ferreira')).toBeNull();

  await press('Invite Stefan Horvat');
  await press('Yes');
  screen.getByLabelText('Tomas Ferreira');
  expect(screen.getByPlaceholderText('Search for name').props.value).toBe(' Stefan ');
});
