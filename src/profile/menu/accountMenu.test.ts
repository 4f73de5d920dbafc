import type { UserKind } from '@/core/constants';
import type { UserDetails } from '@/core/session';
import { settings } from '@/core/settings';
import { type AccountMenuEntry, groupEntryTarget, isGroup, rowTarget } from '@/ui/menu/entries';
import { accountMenu } from './accountMenu';

const start = {
  candidateActive: true,
  candidateStatusLoading: false,
  forumPermission: false,
  magazineApplicable: false,
};

type Target = ReturnType<typeof rowTarget>;

function place(target: Target) {
  const { name, params } = (target?.payload ?? {}) as { name?: string; params?: { url?: string } };
  return params?.url?.replace(settings.WEB_APP_BASE_URL, 'web: ') ?? name;
}

/** Each row with where a tap on it leads, as the widgets find it. */
const outline = (menu: AccountMenuEntry[], userType: UserKind) =>
  menu.map((entry) =>
    isGroup(entry.id, userType)
      ? [entry.name, ...(entry.data ?? []).map((each) => `${each.name} > ${place(groupEntryTarget(each, false))}`)]
      : `${entry.name} > ${place(rowTarget(entry))}`,
  );

const menuOf = (user: UserDetails | null, flags: Partial<typeof start> = {}) => {
  const userType = user?.type === 'INSTITUTE' || user?.type === 'FACULTY' ? user.type : 'CANDIDATE';
  return outline(accountMenu({ ...start, user, ...flags }), userType);
};

const quiz = ['Quiz', 'Quiz Summary > web: quiz-summary', 'Settings > QuizCategoryEdit'];
const magazine = ['School Magazine', 'Summary > SchoolMagazineSummary'];
const fullMagazine = ['School Magazine', 'Saved Magazine > SavedMagazine', 'Summary > SchoolMagazineSummary'];
const murmo = ['Murmo', 'Community > CommunityMurmo', 'Forum > ForumSummary', 'Project > BandroSummary'];
const openMurmo = ['Murmo', 'Community > CommunityMurmo', 'Forum > GlobalForum', 'Project > BandroSummary'];
const managePost = ['Manage Post', 'Pending Approval > PendingApproval', 'Reported Posts > ReportedPosts'];

const individual = ['profile > IndividualProfileEdit', quiz, 'Analytics > OpenFromWeb', 'MCQ Practice > McqDetails'];
const candidate = [
  'profile > StudentProfileEdit',
  quiz,
  'Assessment > StudentAssessmentSummary',
  'Analytics > OpenFromWeb',
  'Leaderboard > web: leaderboard',
  'MCQ Practice > McqDetails',
  'Newsletter > Newsletter',
  magazine,
  openMurmo,
];
const faculty = [
  'profile > EditFaculty',
  'Assessment > AssessmentSummary',
  'Analytics > OpenFromWeb',
  'Question Bank > FacultyQuestionBankSummary',
  'Newsletter > Newsletter',
  magazine,
  murmo,
];
const institute = [
  'profile > InstitudeProfileEdit',
  ['Billing', 'Tax > Tax'],
  [
    'Configuration',
    'Category > Category',
    'Curriculum > Curriculum',
    'Newsletter > AssemblyList',
    'School Magazine > SchoolMagzineConfig',
  ],
  'Candidate > OpenFromWeb',
  'Team > Team',
  'Quiz Summary > web: quiz-summary',
  'Assessment > AssessmentSummary',
  'Question Bank > InstituteSummary',
  'Analytics > OpenFromWeb',
  'Leaderboard > web: leaderboard',
  'Newsletter > Newsletter',
  magazine,
  murmo,
  managePost,
];

const changed = (menu: unknown[], from: unknown, to: unknown) => menu.map((row) => (row === from ? to : row));

test.each<[string, UserDetails | null, Partial<typeof start>, unknown[]]>([
  ['nobody yet', null, {}, []],
  ['another kind', { type: 'ADMIN' }, {}, []],
  ['an individual', { type: 'INDIVIDUAL' }, {}, individual],
  ['a student', { type: 'CANDIDATE' }, {}, candidate],
  [
    'a student who may approve',
    { type: 'CANDIDATE' },
    { forumPermission: true },
    [...changed(candidate, openMurmo, murmo), managePost],
  ],
  [
    'a student who has left',
    { type: 'CANDIDATE' },
    { candidateActive: false },
    changed(changed(candidate, openMurmo, murmo), 'MCQ Practice > McqDetails', 'MCQ Practice > McqAttempt'),
  ],
  [
    'a student not looked up yet',
    { type: 'CANDIDATE' },
    { candidateStatusLoading: true },
    changed(individual, 'profile > IndividualProfileEdit', 'profile > StudentProfileEdit'),
  ],
  ['faculty', { type: 'FACULTY' }, {}, faculty],
  [
    'faculty with all rights',
    { type: 'FACULTY' },
    { forumPermission: true, magazineApplicable: true },
    [...changed(faculty, magazine, fullMagazine), managePost],
  ],
  ['an institute', { type: 'INSTITUTE', adminId: null }, {}, institute],
  [
    'an administrator who acts for it',
    { type: 'INSTITUTE', adminId: 'admin-ruth' },
    { magazineApplicable: true },
    changed(changed(institute, magazine, fullMagazine), institute[2], institute[2]?.slice(0, -1)),
  ],
])('the menu of %s', (_, user, flags, menu) => {
  expect(menuOf(user, flags)).toEqual(menu);
});
