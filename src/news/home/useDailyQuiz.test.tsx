import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { queryClient } from '@/core/api/queryClient';
import { auth_service, type UserDetails } from '@/core/session';
import { store } from '@/core/store';
import { fetchUserCustomUrlData } from '@/core/store/profile';
import { useDailyQuiz } from './useDailyQuiz';

const mockNavigate = jest.fn();
const mira = { id: '1', instituteName: 'Riverbend', customUrl: 'mira' };
const jonas = { id: '2', instituteName: 'Lakeside', customUrl: 'jonas' };
const mockStudents = [mira, jonas];
const mockFetchData = jest.fn();
const mockEligibility = jest.fn();

jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ navigate: mockNavigate, isFocused: () => true }),
  useFocusEffect: () => {},
}));
jest.mock('@/quiz/fetchData', () => ({ fetchData: (...values: unknown[]) => mockFetchData(...values) }));
jest.mock('@/quiz/api', () => ({
  getCustomizeQuizEligibility: (player: unknown) => mockEligibility(player),
  getSubscribedInstitudeList: async () => mockStudents,
}));
jest.mock('@/core/session/profiles', () => ({
  getStudentDataByCustomUrl: async (customUrl: string) => ({
    statusCode: 200,
    body: { type: 'CANDIDATE', userId: customUrl },
  }),
}));

const parent: UserDetails = { type: 'INDIVIDUAL', userId: 'helena', mobile: '5550100101' };

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);

const stored = async () => ({
  user: await auth_service.getUserDetails(),
  previousUser: await auth_service.getPreviousUserDetails(),
  sessionId: (await auth_service.getSessionId()) || '',
  profile: store.getState().userCustomUrlData.data,
});

async function openedAs(user: UserDetails, previousUser?: UserDetails) {
  await auth_service.setSessionData(user, 'token');
  if (previousUser) await auth_service.setPreviousUserData(previousUser);
  await auth_service.setSessionId('yesterday');
  store.dispatch(fetchUserCustomUrlData({ type: 'INDIVIDUAL', userId: 'helena' }));
  const { result } = renderHook(() => useDailyQuiz({ user, reader: parent, signedIn: true }), { wrapper });
  return result;
}

beforeEach(() => {
  mockNavigate.mockClear();
  mockEligibility.mockResolvedValue(false);
});
afterEach(() => queryClient.clear());

test('a parent plays as one of two students, and stays known as the account that signed in', async () => {
  const quiz = await openedAs({ type: 'CANDIDATE', userId: 'mira' }, parent);
  mockFetchData.mockResolvedValue({ data: [{ _id: '1' }] });
  await act(() => quiz.current.start());
  expect(quiz.current.chooser).toMatchObject({ visible: true, options: mockStudents });
  expect(mockNavigate).not.toHaveBeenCalled();

  await act(() => quiz.current.chooser.onSelect(jonas));
  expect(mockNavigate).toHaveBeenCalledWith('QuizNews', { newsItemId: '', switchNew: false, changeUser: true });
  expect(await stored()).toMatchObject({
    user: { userId: 'jonas' },
    previousUser: { userId: 'helena' },
    sessionId: '',
  });
});

test('a quiz that does not come gives the reader’s own account back', async () => {
  const quiz = await openedAs(parent);
  const before = await stored();
  mockFetchData.mockResolvedValue(null);
  await act(() => quiz.current.chooser.onSelect(mira));
  expect(await stored()).toEqual(before);
  expect(mockNavigate).not.toHaveBeenCalled();
});

test('a reader without quiz categories chooses them first', async () => {
  const quiz = await openedAs(parent);
  mockEligibility.mockResolvedValue(true);
  await act(() => quiz.current.start());
  expect(mockNavigate.mock.calls).toEqual([['QuizCategory', { switchNew: false }]]);
});

test('a student whose sign-in has stored no profile plays under the own id', async () => {
  const student: UserDetails = { type: 'CANDIDATE', userId: 'mira' };
  store.dispatch(fetchUserCustomUrlData(null));
  const { result } = renderHook(() => useDailyQuiz({ user: student, reader: student, signedIn: true }), { wrapper });
  mockFetchData.mockResolvedValue({ data: [] });
  await act(() => result.current.start());
  expect(mockEligibility).toHaveBeenLastCalledWith({ userId: 'mira' });
  expect(mockNavigate).toHaveBeenCalledWith('QuizNews', expect.anything());
});
