import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook, screen } from '@testing-library/react-native';
import { Refusal } from '@/core/api/refusal';
import { useForm } from './useForm';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();

type Test = { title: string; questions: { text: string }[] };
const empty: Test = { title: '', questions: [] };
const typed: Test = { title: 'Rivers', questions: [{ text: 'Longest?' }] };

/** Each has to be answered by its test. */
const requests: { resolve: (reply: string) => void; reject: (problem: Error) => void }[] = [];
const sent: Test[] = [];
const onSent = jest.fn();

function openForm() {
  const { result } = renderHook(
    () =>
      useForm({
        empty,
        errorsOf: ({ title, questions }) => ({
          title: title ? '' : 'No title',
          questions: questions.map(({ text }) => ({ text: text ? '' : 'No text' })),
        }),
        send: (values) => {
          sent.push(values);
          return new Promise<string>((resolve, reject) => requests.push({ resolve, reject }));
        },
        onSent,
        errorTime: 2000,
      }),
    {
      wrapper: ({ children }) => (
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="form">{() => children}</Stack.Screen>
            <Stack.Screen name="other">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      ),
    },
  );
  return result;
}

beforeEach(() => {
  jest.useFakeTimers();
  requests.length = 0;
  sent.length = 0;
  onSent.mockClear();
});
afterEach(() => jest.useRealTimers());

test('mistakes, also those in a list, keep a form from being sent, and are shown for their time', () => {
  const form = openForm();
  // Both in one press: the second adds to what the first has left.
  act(() => {
    form.current.change(typed);
    form.current.change(({ questions }) => ({ questions: [...questions, { text: '' }] }));
  });
  act(() => form.current.submit());
  expect(form.current.errors).toEqual({ title: '', questions: [{ text: '' }, { text: 'No text' }] });
  act(() => jest.advanceTimersByTime(2000));
  expect(form.current.errors).toEqual({});
  expect(sent).toEqual([]);
});

test('a form is sent once, keeps everything after a failure, and can be sent again', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const form = openForm();
  act(() => form.current.change(typed));
  for (const [problem, reason] of [
    [new Refusal('Title is taken'), 'Title is taken'],
    [new Error('Network Error'), 'Something went wrong. Please try again.'],
  ] as const) {
    act(() => form.current.submit());
    act(() => form.current.submit());
    await act(async () => requests.at(-1)?.reject(problem));
    expect(form.current).toMatchObject({ values: typed, failure: reason, busy: false });
  }

  act(() => form.current.submit());
  expect(form.current).toMatchObject({ failure: '', busy: true });
  await act(async () => requests.at(-1)?.resolve('stored'));
  expect(onSent.mock.calls).toEqual([['stored']]);
  expect(sent).toEqual([typed, typed, typed]);
});

test.each([
  ['the screen was left', () => navigation.navigate('other')],
  ['its dialog was closed', (form: ReturnType<typeof openForm>) => form.current.drop()],
])('a late reply changes nothing after %s', async (_, leave) => {
  const form = openForm();
  act(() => form.current.change(typed));
  for (const answer of [() => requests[0]?.resolve('stored'), () => requests[1]?.reject(new Refusal('Too late'))]) {
    act(() => form.current.submit());
    act(() => leave(form));
    await act(async () => answer());
    expect(form.current).toMatchObject({ values: typed, failure: '', busy: false });
    if (navigation.canGoBack()) act(() => navigation.goBack());
  }
  expect(requests).toHaveLength(2);
  expect(onSent).not.toHaveBeenCalled();
});

test('a dialog that was closed while it sent does not close the one opened after it', async () => {
  const form = openForm();
  act(() => form.current.change(typed));
  act(() => form.current.submit());
  screen.unmount();
  await act(async () => requests[0]?.resolve('stored'));
  expect(onSent).not.toHaveBeenCalled();
});

test('who comes back before the reply cannot send twice, and hears of it', async () => {
  const form = openForm();
  act(() => form.current.change(typed));
  act(() => form.current.submit());
  act(() => navigation.navigate('other'));
  act(() => navigation.goBack());
  act(() => form.current.submit());
  expect(form.current.busy).toBe(true);
  await act(async () => requests[0]?.resolve('stored'));
  expect(requests).toHaveLength(1);
  expect(onSent).toHaveBeenCalledTimes(1);
});

test('a choice is sent by the press that makes it', () => {
  const form = openForm();
  act(() => {
    form.current.change(typed);
    form.current.submit();
  });
  expect(sent).toEqual([typed]);
});
