import type { Context, Hono } from 'hono';
import { blogCategories, faqCategories, promotions } from './data/app';
import { success } from './replies';
import { required } from './requests';
import type { Sessions } from './sessions';

export function addApp(app: Hono, { signedIn }: Sessions) {
  app.get('/app/version/get', (context) => context.json(success({ iphone: '1.0.0', android: '1.0.0' })));
  app.get('/faq_category/category-with-active-question', (context) => context.json(success(faqCategories)));
  app.get('/backend/blog-category/public/list-count', (context) => context.json(success(blogCategories)));

  const promotionFor = (context: Context) => {
    const viewer = required(context.req.query('userId'), 'userId');
    const screen = required(context.req.query('screenName'), 'screenName');
    return { promotion: promotions[screen], showing: `${viewer} ${screen}` };
  };
  app.get('/backend/promotion/unauth/get_for_user/', (context) =>
    context.json(success(promotionFor(context).promotion)),
  );

  /** Who has seen what: a user is shown each promotion once. */
  const shown = new Set<string>();
  app.get('/promotion/get_for_user/', signedIn, (context) => {
    const { promotion, showing } = promotionFor(context);
    const isNew = !shown.has(showing);
    shown.add(showing);
    return context.json(success(isNew ? promotion : undefined));
  });
}
