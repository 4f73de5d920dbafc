import { combineReducers, configureStore, type Reducer } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { persistReducer, persistStore } from 'redux-persist';
import { readArticles, readPublications } from '@/core/records/articles';
import { readAdmins, readProfile } from '@/core/records/profiles';
import { readSuggestions } from '@/core/records/questions';
import { readQuizSession } from '@/core/records/quiz';
import { storage } from '@/device/storage';
import { accountDeletionReducer } from './accountDeletion';
import { categoryWiseReducer } from './categoryWise';
import { withEdits } from './dataEdited';
import { adminReducer } from './institute';
import { newsAssQuestionsReducer } from './newsAssQuestions';
import { categoryCount, publicationNameReducer, publishPublicationCount, publishTrendingCount } from './newsFilter';
import {
  featuredList,
  latestList,
  publicationList,
  publicationWiseList,
  recentList,
  recommendedList,
  savedArticleList,
  savedPublicationList,
} from './newsLists';
import { authReducer, userDataReducer } from './profile';
import { QuizNewsreducer } from './quizNews';
import { droppable, ownedByAccount, ownedByActor } from './resets';
import { selectionReducer } from './selections';

const slices = {
  auth: ownedByAccount(authReducer),
  recomend: ownedByActor(droppable(recommendedList.reducer)),
  featured: ownedByActor(droppable(featuredList.reducer)),
  latest: ownedByActor(droppable(latestList.reducer)),
  recent: ownedByActor(droppable(recentList.reducer)),
  publication: ownedByAccount(droppable(publicationList.reducer)),
  saveItem: ownedByActor(droppable(savedArticleList.reducer)),
  savePublisher: ownedByActor(droppable(savedPublicationList.reducer)),
  publicationName: ownedByAccount(publicationNameReducer),
  publicationWiseDataReducer: ownedByActor(droppable(publicationWiseList.reducer)),
  categoryCount: ownedByAccount(categoryCount),
  trendCount: ownedByAccount(publishTrendingCount),
  publicationCount: ownedByAccount(publishPublicationCount),
  quizNews: ownedByActor(QuizNewsreducer),
  admins: ownedByActor(droppable(adminReducer)),
  userCustomUrlData: ownedByActor(userDataReducer),
  categoryWise: ownedByActor(droppable(categoryWiseReducer)),
  selections: ownedByActor(selectionReducer),
  status: ownedByAccount(accountDeletionReducer),
  newsAssQuestions: ownedByActor(newsAssQuestionsReducer),
};

type FieldReaders = Record<string, (contents: unknown) => unknown>;

/** What slices take back from the device comes in like a reply: only entries that the app can show. */
const storedCopies: { [Name in keyof typeof slices]?: FieldReaders } = {
  recomend: { data: readArticles },
  featured: { data: readArticles },
  latest: { data: readArticles },
  recent: { data: readArticles },
  publication: { data: readPublications },
  saveItem: { data: readArticles },
  savePublisher: { data: readPublications },
  publicationWiseDataReducer: { data: readArticles },
  categoryWise: { data: readArticles },
  quizNews: { data: readQuizSession },
  admins: { data: readAdmins },
  userCustomUrlData: { data: readProfile },
  newsAssQuestions: { items: readSuggestions },
};

/** Each slice has a storage entry of its own: a thousand articles in one entry exceed what phones can read back. */
function persisted<Slices extends Record<string, Reducer>>(reducers: Slices): Slices {
  const entries = Object.entries(reducers).map(([name, reducer]) => {
    const key = `root/${name}`;
    const readers: FieldReaders = storedCopies[name as keyof typeof slices] ?? {};
    const config = {
      key,
      keyPrefix: '',
      storage,
      blacklist: ['loading'],
      transforms: [
        {
          in: (value: unknown) => value,
          out(value: unknown, field: string | number | symbol) {
            const read = readers[String(field)];
            return read ? read(value) : value;
          },
        },
      ],
      // On a full storage the older copy goes: it would come back after a restart, and the session needs the room.
      writeFailHandler: () => void storage.removeItem(key).catch(() => {}),
    };
    return [name, persistReducer(config, withEdits(reducer))];
  });
  return Object.fromEntries(entries);
}

export const createStore = () =>
  configureStore({
    reducer: combineReducers(persisted(slices)),
    // Checks for development that walk through every article on every action.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false, actionCreatorCheck: false }),
  });

export const store = createStore();
export const persistor = persistStore(store);

export type RootState = ReturnType<typeof store.getState>;
export type AppDispatch = typeof store.dispatch;

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
