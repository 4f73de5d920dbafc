import { auth_service, classOf } from '@/core/session';
import { store } from '@/core/store';
import { articleViewedByUser } from './api';

type ViewedCard = { id: string | undefined; category: string | undefined };

/** Tells the service that a card of the daily quiz was read or heard, and waits for its answer, whatever that is. */
export async function recordCardView({ id, category }: ViewedCard, userId: string) {
  await articleViewedByUser({
    userId,
    articleId: id,
    eventType: 'QUIZ_CARD',
    createTime: Date.now(),
    category,
    ...classOf(await auth_service.getUserDetails(), store.getState().userCustomUrlData.data),
  });
}
