import type { UserDetails } from '@/core/session';
import { settings } from '@/core/settings';
import type { AccountMenuEntry } from '@/ui/menu/entries';

type MenuInputs = {
  /** Nobody until the session has been read. */
  user: UserDetails | null | undefined;
  candidateActive: boolean;
  candidateStatusLoading: boolean;
  forumPermission: boolean;
  magazineApplicable: boolean;
};

const webPage = (page: string) => ({ path: 'CommonWebview', webUrl: settings.WEB_APP_BASE_URL + page }) as const;

/** What a group opens to. */
const entries = (...list: Omit<AccountMenuEntry, 'id'>[]) => list.map((entry, index) => ({ id: index + 1, ...entry }));

export const analytics = { icon: 'Analytics', name: 'Analytics', path: 'OpenFromWeb' } as const;
export const leaderboard = { icon: 'Leaderboard', name: 'Leaderboard', ...webPage('leaderboard') } as const;
export const quizSummary = { icon: 'Quiz-Summary', name: 'Quiz Summary', ...webPage('quiz-summary') } as const;
const newsletter = { icon: 'Newsletter', name: 'Newsletter', path: 'Newsletter' } as const;

const quiz: AccountMenuEntry = {
  id: 3,
  icon: 'Quiz-Summary',
  name: 'Quiz',
  data: entries(quizSummary, { name: 'Settings', path: 'QuizCategoryEdit' }),
};

const summary: AccountMenuEntry = { id: 1, name: 'Summary', path: 'SchoolMagazineSummary' };
const savedMagazine: AccountMenuEntry = { id: 2, name: 'Saved Magazine', path: 'SavedMagazine' };

const schoolMagazine = (withSaved: boolean): AccountMenuEntry => ({
  id: 21,
  icon: 'School-Magazine',
  name: 'School Magazine',
  data: withSaved ? [savedMagazine, summary] : [summary],
});

/** "GlobalForum" leads to the school's forum for those on its committee. */
const murmo = (id: number, forum: 'ForumSummary' | 'GlobalForum' = 'ForumSummary'): AccountMenuEntry => ({
  id,
  icon: 'Community',
  name: 'Murmo',
  data: entries(
    { name: 'Community', path: 'Community' },
    { name: 'Forum', path: forum },
    { name: 'Project', path: 'BandroSummary' },
  ),
});

const managePost = (id: number): AccountMenuEntry => ({
  id,
  icon: 'Manage-Posts',
  name: 'Manage Post',
  data: entries(
    { name: 'Pending Approval', path: 'PendingApproval' },
    { name: 'Reported Posts', path: 'ReportedPosts' },
  ),
});

export const profile = (id: number, path: AccountMenuEntry['path']): AccountMenuEntry => ({
  id,
  icon: 'Account_Stroke',
  name: 'profile',
  path,
});

const candidateMenu = ({ candidateActive, forumPermission }: MenuInputs): AccountMenuEntry[] => [
  profile(1, 'StudentProfileEdit'),
  quiz,
  { id: 4, icon: 'Assignment', name: 'Assessment', path: 'StudentAssessmentSummary' },
  { id: 5, ...analytics },
  { id: 6, ...leaderboard },
  { id: 7, icon: 'MCQ-Practice', name: 'MCQ Practice', path: candidateActive ? 'McqDetails' : 'McqAttempt' },
  { id: 8, ...newsletter },
  schoolMagazine(false),
  murmo(9, candidateActive && !forumPermission ? 'GlobalForum' : 'ForumSummary'),
  ...(forumPermission ? [managePost(10)] : []),
];

const individualMenu = ({ user }: MenuInputs): AccountMenuEntry[] => [
  profile(1, user?.type === 'CANDIDATE' ? 'StudentProfileEdit' : 'IndividualProfileEdit'),
  quiz,
  { id: 4, ...analytics },
  { id: 6, icon: 'MCQ-Practice', name: 'MCQ Practice', path: 'McqDetails' },
];

const facultyMenu = ({ forumPermission, magazineApplicable }: MenuInputs): AccountMenuEntry[] => [
  profile(5, 'EditFaculty'),
  { id: 6, icon: 'Assignment', name: 'Assessment', path: 'AssessmentSummary' },
  { id: 7, ...analytics },
  { id: 8, icon: 'Question-bank', name: 'Question Bank', path: 'FacultyQuestionBankSummary' },
  { id: 17, ...newsletter },
  schoolMagazine(magazineApplicable),
  murmo(10),
  ...(forumPermission ? [managePost(11)] : []),
];

const configuration = (ownAccount: boolean) =>
  entries(
    { name: 'Category', path: 'Category' },
    { name: 'Curriculum', path: 'Curriculum' },
    { name: 'Newsletter', path: 'AssemblyList' },
    ...(ownAccount ? [{ name: 'School Magazine', path: 'SchoolMagzineConfig' } as const] : []),
  );

const instituteMenu = ({ user, magazineApplicable }: MenuInputs): AccountMenuEntry[] => [
  profile(1, 'InstitudeProfileEdit'),
  { id: 2, icon: 'Billing', name: 'Billing', data: entries({ name: 'Tax', path: 'Tax' }) },
  { id: 3, icon: 'Settings', name: 'Configuration', data: configuration(!user?.adminId) },
  { id: 4, icon: 'Candidate', name: 'Candidate', path: 'OpenFromWeb' },
  { id: 5, icon: 'Faculty', name: 'Team', path: 'Team' },
  { id: 6, ...quizSummary },
  { id: 7, icon: 'Assignment', name: 'Assessment', path: 'AssessmentSummary' },
  { id: 8, icon: 'Question-bank', name: 'Question Bank', path: 'InstituteSummary' },
  { id: 9, ...analytics },
  { id: 10, ...leaderboard },
  { id: 11, ...newsletter },
  schoolMagazine(magazineApplicable),
  murmo(13),
  managePost(12),
];

/** The Account tab's menu for whoever acts. */
export function accountMenu(inputs: MenuInputs): AccountMenuEntry[] {
  switch (inputs.user?.type) {
    case 'CANDIDATE':
      return inputs.candidateStatusLoading ? individualMenu(inputs) : candidateMenu(inputs);
    case 'INDIVIDUAL':
      return individualMenu(inputs);
    case 'FACULTY':
      return facultyMenu(inputs);
    case 'INSTITUTE':
      return instituteMenu(inputs);
    default:
      return [];
  }
}
