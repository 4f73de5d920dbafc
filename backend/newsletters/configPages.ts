/*
 * Lets a school's managers list, create, change and pause newsletter configurations, and look up
 * addresses and birthdays for them. Requests pass the schools.managed check for the school
 * concerned: the one in the query, the one in the body, or the one that the stored configuration
 * belongs to. Where a list or an edit depends on what has been issued, issues.catchUp runs first,
 * and findOwn then refuses configurations that can no longer be edited.
 */
import { randomUUID } from 'node:crypto';
import type { Context, Hono } from 'hono';
import type { NewsQuestions } from '../assessments/newsQuestions';
import { pageOf } from '../community/lists';
import { schoolClasses } from '../data/school/subjects';
import { refuse, reply, success } from '../replies';
import { readRecord } from '../requests';
import type { Schools } from '../school/schools';
import type { Sessions } from '../sessions';
import type { Access } from './access';
import type { Birthdays } from './birthdays';
import type { Config, Configs } from './configs';
import { readConfig } from './form';
import type { Issues } from './issues';

type Surroundings = {
  configs: Configs;
  issues: Issues;
  birthdays: Birthdays;
  schools: Schools;
  access: Access;
  news: NewsQuestions;
};

/** Setting newsletters up. */
export function addConfigPages(app: Hono, books: Surroundings, { signedIn }: Sessions) {
  const { configs, issues, birthdays, schools, access, news } = books;
  const managed = (context: Context) => schools.managed(context, context.req.query('instituteId'));

  /** The school's people, and a list for each class. */
  const emailsOf = (school: string) => {
    const [, host] = schools.profile(school).email?.split('@') ?? [];
    return [
      ...new Set(access.emailsOf(school)),
      ...schoolClasses.map((name) => `parents-class-${name.toLowerCase()}@${host}`),
    ];
  };

  // Takes issuedUntil out, so that this bookkeeping value stays on the server, and adds fields
  // that are the same for every configuration.
  const show = ({ issuedUntil, ...config }: Config) => ({
    ...config,
    emailToClass: [],
    qnaTime: { hours: 0, minutes: 0, seconds: 0 },
  });

  app.get('/assembly/config/get', signedIn, (context) => {
    // Called for its check alone, as the reply does not depend on the school.
    managed(context);
    return context.json(success({ qna: true, listenNews: true, announcement: true, birthdayWishes: true }));
  });

  app.get('/assembly/config/public/list', signedIn, (context) => {
    const school = managed(context);
    issues.catchUp();
    const own = configs.all.filter(({ instituteId }) => instituteId === school);
    // filter has made a new array, so sorting it in place leaves the order of configs.all alone.
    const newestFirst = own.sort((one, other) => other.createTime - one.createTime);
    return context.json(success(pageOf(context, newestFirst, show)));
  });

  /** With the articles that there were to choose from. */
  app.get('/assembly/config/get-by-id', signedIn, (context) => {
    const config = configs.find(context.req.query('configurationId'), 'configurationId');
    // The school comes from the configuration, not from the query, so knowing an id is not enough
    // to read another school's newsletter.
    schools.managed(context, config.instituteId);
    const custom = config.customNewsletterData;
    // Ids for which no article is found drop out, because flatMap flattens the empty list to
    // nothing.
    const recommended = custom?.recommendedArticleIds.flatMap((id) => news.find(id) ?? []) ?? [];
    // Stays undefined when the configuration has no custom data.
    const customNewsletterData = custom && { ...custom, recommendedData: recommended.map(news.suggest) };
    return context.json(success({ ...show(config), customNewsletterData }));
  });

  // The school is settled first, because readConfig needs the addresses that belong to it.
  async function readSent(context: Context) {
    const sent = await readRecord(context);
    const instituteId = schools.managed(context, sent.instituteId?.toString());
    return { sent, instituteId, content: readConfig(sent, emailsOf(instituteId)) };
  }

  function findOwn(context: Context, id: unknown) {
    const config = configs.find(id?.toString());
    schools.managed(context, config.instituteId);
    return config.edit ? config : refuse(409, 'This newsletter has been issued already');
  }

  app.post('/assembly/config/public/create', signedIn, async (context) => {
    const { instituteId, content } = await readSent(context);
    const createTime = Date.now();
    const config = { id: randomUUID(), instituteId, createTime, startNewsLetter: true, edit: true };
    // The values set here are spread after the sent content, so the content cannot replace the id,
    // the school or the creation time. Issuing counts from the moment of creation.
    configs.all.push({ ...content, ...config, issuedUntil: createTime });
    return reply(context, 201, undefined, 'The newsletter has been set up');
  });

  app.post('/assembly/config/public/update', signedIn, async (context) => {
    const { sent, content } = await readSent(context);
    // Has to come before findOwn, which decides by the edit flag whether the newsletter may still
    // be changed.
    issues.catchUp();
    // Object.assign leaves alone what the content lacks, so the old schedule is cleared first.
    // Otherwise former scheduleDays would survive a change to content without them. findOwn is
    // evaluated before anything is assigned, so a refusal changes nothing.
    Object.assign(
      findOwn(context, sent.id),
      { scheduleDays: undefined, executionTime: undefined, executionDay: undefined },
      content,
    );
    return reply(context, 202, undefined, 'The newsletter has been changed');
  });

  app.post('/assembly/config/update/newsletter', signedIn, async (context) => {
    const { id, startNewsLetter } = await readRecord(context);
    // A text such as "false" is refused, since it would count as true wherever the flag is tested.
    if (typeof startNewsLetter !== 'boolean') refuse(400, 'startNewsLetter is missing');
    issues.catchUp();
    findOwn(context, id).startNewsLetter = startNewsLetter;
    return reply(context, 202);
  });

  app.get('/institute/associated-emails', signedIn, (context) => context.json(success(emailsOf(managed(context)))));

  app.get('/birthday-wish/list', signedIn, (context) => {
    const { studentClass = '', startTime, endTime } = context.req.query();
    const [from, to] = [Number(startTime), Number(endTime)];
    // A missing or unreadable time becomes NaN, which fails the comparison, so the reply is an
    // empty list, as it is for a range that ends before it starts.
    const celebrated = from <= to ? birthdays.between(managed(context), studentClass.split(','), from, to) : [];
    return context.json(success(celebrated.map(({ userId, username }) => ({ userId, username }))));
  });
}
