import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { passTime, press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { CommentSection } from './CommentSection';

const CREATE = '/backend/comment/create';
const LIST = '/comment/getCommentsByActivityId';
const REACT = '/backend/like/create';

const onClose = jest.fn();
const onRestricted = jest.fn();
const mayPost = jest.fn<Promise<boolean>, []>();

beforeEach(() => {
  for (const mock of [onClose, onRestricted]) mock.mockClear();
  mayPost.mockReset().mockResolvedValue(true);
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

type Options = Partial<Parameters<typeof CommentSection>[0]>;
let options: Options;

const mira = { userId: 'user-mira', instituteId: 'school-riverbend' };

let setClosed: (closed: boolean) => void;

function Page() {
  const [closed, set] = useState(false);
  setClosed = set;
  return closed ? null : <Comments />;
}

const Comments = () => (
  <CommentSection
    entity={{ id: 'post-1', entityType: 'POST', commentAllolwed: true }}
    identities={[mira]}
    identity={mira}
    inSheet
    mayPost={mayPost}
    onClose={onClose}
    onRestricted={onRestricted}
    {...options}
  />
);

/** The comments on a post, as a student finds them. */
async function open(special: Options = {}) {
  options = special;
  const { backend } = await renderScreen('Tax', Page, { account: 'candidate' });
  return backend;
}

const NEW = 'Add a comment...';
const ANSWER = 'Write a reply...';

/** Writes into the last field of this kind. */
async function send(kind: typeof NEW | typeof ANSWER, text: string) {
  const field = screen.getAllByPlaceholderText(kind).at(-1);
  fireEvent.changeText(field, text);
  fireEvent(field, 'submitEditing');
  await settled();
}

const REPLY = /^Reply$|^\d+ Repl/;

/** Of the comment or reply at this place in the list, where a new comment comes first. */
const buttonAt = (place: number, name: RegExp) => screen.getAllByRole('button', { name })[place];

async function pressAt(place: number, name: RegExp) {
  fireEvent.press(buttonAt(place, name));
  await settled();
}

test('a comment stays in its field until the backend has taken it', async () => {
  const backend = await open();
  const text = 'बहुत <b>बढ़िया</b>';
  mayPost.mockRejectedValueOnce(new Error('No answer'));
  await send(NEW, text);
  expect(screen.getByRole('alert')).toBeOnTheScreen();
  expect(backend.requestsTo(CREATE)).toEqual([]);

  backend.misbehave(CREATE, { status: 500 });
  await send(NEW, text);
  expect(screen.getByRole('alert')).toBeOnTheScreen();
  expect(screen.getByPlaceholderText(NEW).props.value).toBe(text);

  backend.clear();
  await send(NEW, text);
  expect(screen.queryByRole('alert')).toBeNull();
  expect(screen.getByPlaceholderText(NEW).props.value).toBe('');
  expect(screen.getByText(/बढ़िया$/)).toBeOnTheScreen();
});

test('a comment that fails after its sheet was closed is told of, and waits in the field', async () => {
  const backend = await open();
  const answer = backend.hold(CREATE);
  backend.misbehave(CREATE, { status: 500 });
  await send(NEW, 'See you there');
  const close = async (closed: boolean) => {
    act(() => setClosed(closed));
    await settled();
  };
  await close(true);
  await close(false);
  // Nor can it be sent a second time.
  await send(NEW, 'See you there');
  await close(true);
  await answer();
  expect(screen.getByRole('alert')).toHaveTextContent(/^Your comment has not been sent/);
  expect(backend.requestsTo(CREATE)).toHaveLength(1);

  backend.clear();
  await close(false);
  expect(screen.getByPlaceholderText(NEW).props.value).toBe('See you there');
});

test('what answers a reply becomes one more reply to the comment', async () => {
  await open();
  await send(NEW, 'Who comes along?');
  await pressAt(0, REPLY);
  await send(ANSWER, 'Me!');
  await pressAt(1, REPLY);
  await send(ANSWER, 'Me, too!');
  expect(buttonAt(0, REPLY)).toHaveTextContent('2 Replies');
  expect(screen.getByText('Me, too!')).toBeOnTheScreen();
});

test('somebody who may not write for a time is told so, also when answering a reply', async () => {
  const backend = await open();
  await send(NEW, 'Who comes along?');
  await pressAt(0, REPLY);
  await send(ANSWER, 'Me!');
  await pressAt(1, REPLY);
  const sent = backend.requestsTo(CREATE).length;
  mayPost.mockResolvedValue(false);

  jest.useFakeTimers();
  await send(ANSWER, 'Me, too!');
  expect(onClose).toHaveBeenCalledTimes(1);
  await passTime(999);
  expect(onRestricted).not.toHaveBeenCalled();
  await passTime(1);
  expect(onRestricted).toHaveBeenCalledTimes(1);
  expect(backend.requestsTo(CREATE)).toHaveLength(sent);
});

test.each([
  ['the institute does not let in', { canReact: false }, /institute-approved users/],
  ['without an account to act as', { identities: [], identity: undefined }, /Zentrovia-approved users/],
  ['whose accounts did not come', { identities: undefined, identity: undefined }, /not loaded yet/],
])('somebody %s can only read', async (_, special, notice) => {
  const backend = await open(special);
  for (const name of [REPLY, /^Like$/]) {
    // At the second place stands a reply.
    for (const place of [0, 1]) {
      await pressAt(place, name);
      expect(screen.getByText(notice)).toBeOnTheScreen();
      await press('OK');
    }
  }
  expect(screen.queryByPlaceholderText('Write a reply...')).toBeNull();
  expect([...backend.requestsTo(CREATE), ...backend.requestsTo(REACT)]).toEqual([]);
});

test('an own comment is edited and deleted, and what fails leaves its dialog open', async () => {
  const backend = await open();
  await send(NEW, 'I&nbsp;will cmoe');
  const choose = async (entry: string) => {
    await press('Edit or delete');
    jest.useFakeTimers();
    await press(entry);
    await passTime(500);
    jest.useRealTimers();
  };

  await choose('Edit');
  const field = screen.getByLabelText('Comment');
  expect(field.props.value).toBe('I will cmoe');
  fireEvent.changeText(field, '  ');
  await press('Save');
  expect(screen.getByText('Please write comment to publish')).toBeOnTheScreen();
  fireEvent.changeText(field, 'I will come');
  backend.misbehave('/backend/comment', { status: 500 });
  await press('Save');
  expect(field.props.value).toBe('I will come');
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
  backend.clear();
  await press('Save');
  expect(screen.queryByLabelText('Comment')).toBeNull();
  expect(screen.getByText('I will come')).toBeOnTheScreen();

  await choose('Delete');
  backend.misbehave('/backend/comment', { status: 500 });
  await press('Yes');
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
  backend.clear();
  await press('Yes');
  expect(screen.queryByText('I will come')).toBeNull();
  expect(screen.queryByText(/Are you sure/)).toBeNull();
});

test('comments that could not be loaded can be asked for again', async () => {
  const backend = await open();
  await send(NEW, 'Still here');
  backend.misbehave(LIST, { status: 500 });
  await send(NEW, 'Sent all the same');
  expect(screen.getByText('The comments could not be loaded.')).toBeOnTheScreen();
  expect(screen.getByText('Still here')).toBeOnTheScreen();

  backend.clear();
  await press('Try again');
  expect(screen.queryByText('The comments could not be loaded.')).toBeNull();
  expect(screen.getByText('Sent all the same')).toBeOnTheScreen();
});
