import { userDataCommunicator } from '@/core/events';
import { pause } from '@/core/pause';
import { announcedReader, auth_service, newsReaderId, type Session } from '@/core/session';
import { store } from '@/core/store';
import { featuredData, fetchRecomendedData, latestdData, publicationData, recentData } from './loaders';

/** Long enough for most replies: on a slow line the first rows do not share it with the others. */
const HEAD_START = 3000;

/** Loads what the news home shows, for whoever opens a home screen. `onAsked`: every list has been asked for. */
export async function loadNewsLists(session: Session, onAsked = () => {}) {
  const { dispatch } = store;
  const signIn = auth_service.getSessionNumber();
  const userId = newsReaderId(session);
  userDataCommunicator.emit('user', { data: announcedReader(session) });
  // What is on show first. The lists are long.
  dispatch(publicationData(userId));
  await Promise.race([dispatch(latestdData(userId)), pause(HEAD_START)]);
  if (signIn !== auth_service.getSessionNumber()) return;
  const rest = [dispatch(recentData(userId))];
  if (userId) rest.push(dispatch(fetchRecomendedData(userId)));
  onAsked();
  await Promise.all(rest);
  if (userId) dispatch(featuredData(userId));
}
