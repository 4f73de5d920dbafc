/*
 * Lets a school list, invite, change and remove its teachers over HTTP. The routes turn the
 * request into checked values, settle through schools.managed which school is meant, and leave the
 * change itself to faculty. Where a request names a member, that member's school must be the
 * managed one. Answers about members pass through show, which replaces the internal standing by
 * what showStanding makes of it.
 */
import type { Hono } from 'hono';
import { pageOf } from '../community/lists';
import { begun, refuse, reply, success } from '../replies';
import { checkPerson, type Fields, readFields, readRecord, required } from '../requests';
import type { Sessions } from '../sessions';
import { textsIn } from '../values';
import { type Faculty, type FacultyMember, nameOf, type Permissions, subjectsOf } from './faculty';
import { readTeaching } from './fields';
import type { Schools } from './schools';
import { showStanding } from './standing';

const show = (member: FacultyMember) => {
  // The history is left out because it has a paged route of its own.
  const { standing: _, history: __, ...details } = member;
  return { ...details, ...showStanding(member), name: nameOf(member), subjectsList: subjectsOf(member) };
};

/** The app sends names with a small first letter. */
const capitalised = (name = '') => name.trim().replace(/^./, (letter) => letter.toUpperCase());

/**
 * Each choice is read from the first text sent under its name; a missing one becomes an empty text
 * and is refused. The newsletter right needs a real true, so the text "true" gives false.
 */
function readPermissions(sent: Record<string, unknown>): Permissions {
  const choose = (name: string, choices: string[]) => {
    const [chosen = ''] = textsIn(sent[name]);
    return choices.includes(chosen) ? [chosen] : refuse(400, `${name} is wrong`);
  };
  return {
    questionBankPermissions: choose('questionBankPermissions', ['CREATE', 'NONE']),
    visibilityPermissions: choose('visibilityPermissions', ['GLOBAL', 'PRIVATE']),
    assessementCreateFromNewsletter: sent.assessementCreateFromNewsletter === true,
  };
}

/** Whoever is invited again has the permissions of before, which are not sent. */
const newPermissions = (sent: Record<string, unknown>) =>
  'questionBankPermissions' in sent ? readPermissions(sent) : undefined;

/**
 * Capitalising turns noor into Noor and leaves the other letters alone. The address is trimmed
 * because faculty compares it to recognise somebody who was invited before.
 */
const readPerson = (sent: Fields) => {
  checkPerson(sent);
  return {
    email: required(sent.email, 'email').trim(),
    firstName: capitalised(sent.firstName),
    lastName: capitalised(sent.lastName),
    mobile: required(sent.mobile, 'mobile'),
    countryCode: required(sent.countryCode, 'countryCode'),
  };
};

/** What a school asks and says about its teachers. */
export function addFaculty(app: Hono, faculty: Faculty, schools: Schools, { signedIn }: Sessions) {
  app.get('/faculty/list', signedIn, (context) => {
    const { searchType, searchQuery = '', instituteId } = context.req.query();
    const wanted = searchQuery.trim().toLowerCase();
    // A name matches on any part, a class just as a whole: "six" finds SIX, "si" does not. An
    // empty search matches everybody in both cases.
    const matches: Record<string, (member: FacultyMember) => boolean> = {
      name: (member) => nameOf(member).toLowerCase().includes(wanted),
      studentClass: ({ classSectionSubjectList }) =>
        !wanted || classSectionSubjectList.some(({ studentClass }) => studentClass.toLowerCase() === wanted),
    };
    const isMeant = matches[required(searchType, 'searchType')] ?? refuse(400, 'No such searchType');
    // The whole list goes through begun before the search narrows it, so a search without hits is
    // not reported as a school without teachers.
    const members = begun(faculty.at(schools.managed(context, instituteId)), 'Nobody teaches at this school yet');
    const found = members.filter(isMeant);
    return context.json(success(pageOf(context, found, show)));
  });

  app.get('/faculty/history/list', signedIn, (context) => {
    const member = faculty.find(required(context.req.query('facultyId'), 'facultyId'));
    schools.managed(context, member.instituteId);
    return context.json(success(pageOf(context, member.history, (period) => period)));
  });

  app.post('/faculty/create', signedIn, async (context) => {
    // The body is read in two shapes: fields for the plain texts, sent for the nested classes and
    // the permission lists.
    const [sent, fields] = [await readRecord(context), await readFields(context)];
    const instituteId = schools.managed(context, fields.instituteId);
    // When newPermissions gives undefined, the spread adds no keys at all. This lets invite keep
    // the earlier permissions or fall back on its defaults.
    faculty.invite({
      instituteId,
      ...readPerson(fields),
      classSectionSubjectList: readTeaching(sent.classSectionSubjectList),
      ...newPermissions(sent),
    });
    return reply(context, 201);
  });

  app.post('/faculty/update-data', signedIn, async (context) => {
    const [sent, fields] = [await readRecord(context), await readFields(context)];
    const member = faculty.find(required(fields.facultyId, 'facultyId'));
    // The request may name the school in another form, such as user-riverbend for
    // school-riverbend, so the result of managed is compared and not the text sent. A teacher of
    // another school is answered like an unknown one.
    if (schools.managed(context, fields.instituteId) !== member.instituteId) refuse(404, 'No such faculty member');
    // Name, address and number in the request are not taken over here. Permissions must be sent,
    // unlike with a repeated invitation.
    faculty.update(member, {
      ...readPermissions(sent),
      classSectionSubjectList: readTeaching(sent.classSectionSubjectList),
    });
    return reply(context, 202);
  });

  app.post('/faculty/remove', signedIn, async (context) => {
    const { facultyId, instituteId } = await readFields(context);
    const member = faculty.find(required(facultyId, 'facultyId'));
    if (schools.managed(context, instituteId) !== member.instituteId) refuse(404, 'No such faculty member');
    // The member stays in the list and is marked as removed, so the history can still be asked
    // for.
    faculty.remove(member);
    return reply(context, 201);
  });
}
