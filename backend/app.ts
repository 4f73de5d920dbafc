import type { Hono } from 'hono';
import { blogCategories, faqCategories, promotions } from './data/app';
import { success } from './replies';
import { required } from './requests';
import type { Sessions } from './sessions';

const DAY = 24 * 60 * 60 * 1000;

export function addApp(app: Hono, { signedIn }: Sessions) {
  app.get('/app/version/get', (context) => context.json(success({ iphone: '1.0.0', android: '1.0.0' })));
  app.get('/faq_category/category-with-active-question', (context) => context.json(success(faqCategories)));
  app.get('/backend/blog-category/public/list-count', (context) => context.json(success(blogCategories)));

  app.use('/promotion/*', signedIn);
  for (const path of ['/promotion/get_for_user/', '/backend/promotion/unauth/get_for_user/']) {
    app.get(path, (context) => {
      required(context.req.query('userId'), 'userId');
      return context.json(success(promotions[required(context.req.query('screenName'), 'screenName')]));
    });
  }

  app.get('/assignment/get_recommended', signedIn, (context) => {
    const instituteId = required(context.req.query('instituteId'), 'instituteId');
    required(context.req.query('userId'), 'userId');
    return context.json(
      success({ id: 'assessment-rivers', instituteId, title: 'Rivers of the world', endDate: Date.now() + 2 * DAY }),
    );
  });
}
