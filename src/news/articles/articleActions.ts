import { Keyboard } from 'react-native';
import { articleId, type NewsArticle } from '@/core/records/articles';
import { articleReader, type ReaderRule, readerId, readSession } from '@/core/session';
import type { AppDispatch } from '@/core/store';
import { changeRecord } from '@/core/store/changeRecord';
import { showSnackbar } from '@/ui/snackbar';
import { postMakeView, postNewsSave } from '../api';
import { savedItemData, savedPublicationData } from '../loaders';

/** Tells the service that an article was opened or judged. Nobody waits for it; a visitor's reading is not recorded. */
export async function recordView(
  article: NewsArticle,
  eventType: 'LIKE' | 'DISLIKE' = 'LIKE',
  readerOf: ReaderRule = articleReader,
) {
  const userId = readerId(readerOf(await readSession()));
  if (userId) await postMakeView({ userId, articleId: articleId(article), createTime: Date.now(), eventType });
}

/** Saves an article, or gives up a saved one, and says how it went. Every list shows it at once. */
export const toggleSaved =
  (article: NewsArticle, readerOf: ReaderRule = articleReader) =>
  async (dispatch: AppDispatch) => {
    const userId = readerId(readerOf(await readSession()));
    const id = articleId(article);
    if (!userId || !id) return;
    const isSaved = !article.isSaved;
    const type = isSaved ? 'SAVE' : 'UNSAVE';
    const send = () => postNewsSave({ userId, articleId: id, createTime: Date.now(), type });
    try {
      if (!(await changeRecord('article', id, { isSaved }, send))) return;
    } catch {
      showSnackbar(`The article could not be ${isSaved ? 'saved' : 'removed'}. Please try again.`, { isFailure: true });
      return;
    }
    for (const reload of [savedItemData, savedPublicationData]) dispatch(reload(userId));
    Keyboard.dismiss();
    showSnackbar(isSaved ? 'Saved Successfully!' : 'Unsaved Successfully!');
  };
