import { act, screen } from '@testing-library/react-native';
import { navigationRef, resetTo } from '@/core/navigation/navigationRef';
import { articleId } from '@/core/records/articles';
import { auth_service } from '@/core/session';
import { actAs } from '@/core/session/acting';
import { getStudentDataByCustomUrl } from '@/core/session/profiles';
import { store } from '@/core/store';
import { quizSessionFetched, todaysQuiz } from '@/core/store/quizNews';
import { passTime, press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { fetchData } from '../fetchData';
import { QuizNews } from './QuizNews';

const VIEWS = '/recommend/users/article-view/';
const PROMPT = 'You have already read minimum articles.';

const quiz = () => todaysQuiz(store.getState().quizNews);
const ids = () => quiz()?.data.map(articleId) ?? [];
const next = () => press('Next article');

/** The day's quiz, with the cards at these places read. */
async function loadQuiz(userId: string, ...read: number[]) {
  const loaded = await fetchData(userId, Date.now(), 0, 30, null);
  if (!loaded) throw new Error('No quiz');
  store.dispatch(
    quizSessionFetched({
      ...loaded,
      data: loaded.data.map((card, place) => ({ ...card, view: read.includes(place) })),
    }),
  );
}

test('unread articles come first, and the quiz is offered at exactly the minimum, at each visit', async () => {
  const { backend, route, goBack } = await renderScreen('QuizNews', QuizNews, {
    account: 'candidate',
    params: { newsItemId: '' },
    prepare: () => loadQuiz('user-mira', 0),
  });
  expect(screen.getByText('1/10')).toBeTruthy();
  expect(screen.getByText(/^1 more cards need to be read/)).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Previous article' })).toBeDisabled();

  await next();
  expect(screen.getByText(PROMPT)).toBeTruthy();
  expect(screen.queryByText(/more cards/)).toBeNull();
  expect(backend.requestsTo(VIEWS).map(({ body }) => body)).toMatchObject(
    [1, 2].map((place) => ({ userId: 'user-mira', articleId: ids()[place], eventType: 'QUIZ_CARD' })),
  );

  await press('Take a Quiz');
  expect(route()).toEqual({ name: 'QuizSelection', params: { isEligible: true } });
  await goBack();
  expect(screen.getByText(PROMPT)).toBeTruthy();
  await press('Continue Reading');
  await next();
  expect(screen.queryByText(PROMPT)).toBeNull();
});

test('on a slow line the articles do not wait until their views are recorded', async () => {
  let answer = async () => {};
  await renderScreen('QuizNews', QuizNews, {
    account: 'candidate',
    params: { newsItemId: '' },
    async prepare({ hold }) {
      await loadQuiz('user-mira');
      answer = hold(VIEWS);
    },
  });
  expect(screen.getByText('1/10')).toBeTruthy();
  await next();
  expect(screen.getByText('2/10')).toBeTruthy();
  await answer();
});

test('a card counts as read without an answer, and stays read when an older list comes', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await renderScreen('QuizNews', QuizNews, {
    account: 'candidate',
    params: { newsItemId: '' },
    async prepare({ misbehave }) {
      await loadQuiz('user-mira');
      misbehave(VIEWS, { status: 500 });
    },
  });
  const session = quiz();
  if (!session) throw new Error('No quiz');
  const unread = session.data.map((card) => ({ ...card, view: false }));
  act(() => void store.dispatch(quizSessionFetched({ ...session, data: unread })));
  expect(quiz()?.data[0]?.view).toBe(true);
});

test('opened with an article, the reader begins there and goes on from it', async () => {
  const params = { newsItemId: '' };
  await renderScreen('QuizNews', QuizNews, {
    account: 'candidate',
    params,
    async prepare() {
      await loadQuiz('user-mira', 0);
      params.newsItemId = ids()[3] ?? '';
    },
  });
  expect(screen.getByText('4/10')).toBeTruthy();
  await next();
  expect(screen.getByText('5/10')).toBeTruthy();
});

test('after a logout there is nothing to read', async () => {
  await renderScreen('QuizNews', QuizNews, { params: { newsItemId: '' } });
  expect(screen.getByText('No articles available')).toBeTruthy();
});

const actingIds = async () => [
  (await auth_service.getUserDetails())?.userId,
  store.getState().userCustomUrlData.data?.userId,
];

const startQuiz = async () => act(() => resetTo('QuizDetails'));

test.each([
  ['leaves the articles', true, () => press('Back'), 'user-erik', 'HomeBase'],
  ['goes on to the quiz', true, startQuiz, 'user-mira', 'QuizDetails'],
  ['acted as the student before', false, () => press('Back'), 'user-mira', 'CurrentAffairs'],
])('a parent who %s', async (_, changeUser, leave, actor, screenName) => {
  const { route, goBack } = await renderScreen('QuizNews', QuizNews, {
    account: 'linked',
    async prepare() {
      const student = (await getStudentDataByCustomUrl('mira-solberg'))?.body;
      if (student) await actAs(student);
      await loadQuiz('user-mira');
    },
  });
  const quizNews = { name: 'QuizNews', params: { newsItemId: '', changeUser } };
  act(() => navigationRef.resetRoot({ index: 1, routes: [{ name: 'CurrentAffairs' }, quizNews] }));
  await settled();
  jest.useFakeTimers();
  await press('View Reading Status');
  await goBack();
  expect(await actingIds()).toEqual(['user-mira', 'user-mira']);

  await leave();
  await passTime(100);
  expect(await actingIds()).toEqual([actor, actor]);
  expect(route().name).toBe(screenName);
});
