/*
 * Serves the classes of a school and the news categories chosen for each. The choices are kept in
 * memory as sets, with one set for a school and class: saving refuses a second one, updating and
 * deleting refuse a missing one. Both ways of writing a set go through `readSet`, which checks it
 * whole before anything changes.
 */
import type { Context, Hono } from 'hono';
import { classes } from '../community/members';
import { accounts } from '../data/accounts';
import { chosenCategories, newsCategories } from '../data/school/categories';
import { schoolClasses } from '../data/school/subjects';
import type { Configs } from '../newsletters/configs';
import { begun, refuse, reply, success } from '../replies';
import { readRecord, required } from '../requests';
import type { Sessions } from '../sessions';
import { textsIn } from '../values';
import type { Schools } from './schools';

/**
 * School and class together are the key by which a set is found.
 */
type CategorySet = { instituteId: string; studentClass: string; categoryTypeList: string[] };

/** The classes of a school, and the news that each gets. */
export function addClasses(app: Hono, schools: Schools, newsletters: Configs, { signedIn }: Sessions) {
  // Not a constant, because deleting puts a new list in its place.
  let sets: CategorySet[] = Object.entries(chosenCategories).map(([studentClass, categoryTypeList]) => ({
    instituteId: accounts.institute.user.id,
    studentClass,
    categoryTypeList,
  }));
  // Gives the stored set itself and not a copy, which updating and deleting rely on.
  const find = (school: string, studentClass: string) =>
    sets.find((each) => each.instituteId === school && each.studentClass === studentClass);

  // The description counts from 1, so the first class is 'Class 1' whatever its name.
  app.get('/studentClass/get-enable-list', signedIn, (context) =>
    context.json(success(classes.map((name, index) => ({ name, description: `Class ${index + 1}` })))),
  );

  app.get('/institute/config-class', signedIn, (context) => {
    // Called for its check of the school alone; the list of classes is the same for all schools.
    schools.find(context.req.query('instituteId'));
    return context.json(success(schoolClasses));
  });
  // The same classes as in the route above, in a reply with status 201.
  app.get('/institute-class/config-class', signedIn, (context) => {
    schools.find(context.req.query('instituteId'));
    return reply(context, 201, schoolClasses);
  });

  app.get('/institute-class/config-categories', signedIn, (context) => context.json(success(newsCategories)));

  app.get('/institute-class/get-all-class-categories', signedIn, (context) => {
    const school = schools.find(context.req.query('instituteId'));
    const own = sets.filter(({ instituteId }) => instituteId === school);
    // A school without sets gets a 404 with this message and not an empty list.
    return context.json(success(begun(own, 'No class of this school has categories yet')));
  });

  /** What all of the given classes together get to read. */
  app.get('/institute-class/assembly-news', signedIn, (context) => {
    const school = schools.find(context.req.query('instituteId'));
    // Several classes come separated by commas: 'SIX,NINE' asks for two. Spaces are not trimmed,
    // so 'SIX, NINE' would match the first one only.
    const asked = (context.req.query('studentClass') ?? '').split(',');
    const chosen = sets.filter((each) => each.instituteId === school && asked.includes(each.studentClass));
    // A category that several of the classes share is given once.
    return context.json(success([...new Set(chosen.flatMap(({ categoryTypeList }) => categoryTypeList))]));
  });

  async function readSet(context: Context): Promise<CategorySet> {
    const { instituteId, studentClass, categoryTypeList } = await readRecord(context);
    // Repeats are dropped before counting, so the same category sent twice counts as one and is
    // refused.
    const chosen = [...new Set(textsIn(categoryTypeList))];
    if (chosen.length < 2) refuse(400, 'Please select minimum two categories');
    if (!chosen.every((each) => newsCategories.includes(each))) refuse(400, 'No such category');
    // The set carries the school that `schools.managed` returns, so saving and updating need no
    // check of their own.
    return {
      instituteId: schools.managed(context, String(instituteId)),
      studentClass: schoolClasses.find((each) => each === studentClass) ?? refuse(400, 'The school has no such class'),
      categoryTypeList: chosen,
    };
  }

  app.post('/institute-class/save-category', signedIn, async (context) => {
    const set = await readSet(context);
    if (find(set.instituteId, set.studentClass)) refuse(409, 'This class has its categories already');
    sets.push(set);
    return reply(context, 201);
  });

  app.put('/institute-class/update-category', signedIn, async (context) => {
    const set = await readSet(context);
    // Written over the stored set. School and class are the same in both, so just the categories
    // change.
    Object.assign(find(set.instituteId, set.studentClass) ?? refuse(404, 'This class has no categories yet'), set);
    return reply(context, 201);
  });

  app.delete('/institute-class/delete', signedIn, (context) => {
    const school = schools.managed(context, context.req.query('instituteId'));
    const studentClass = required(context.req.query('studentClass'), 'studentClass');
    const set = find(school, studentClass) ?? refuse(404, 'This class has no categories');
    // A newsletter for the class depends on its categories, so the set has to stay while there is
    // one.
    if (newsletters.covers(school, studentClass)) refuse(409, 'This class gets a newsletter with these categories');
    // Compares the objects themselves, so exactly the set that was found goes.
    sets = sets.filter((each) => each !== set);
    return reply(context, 202);
  });
}
