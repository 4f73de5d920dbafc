import { isRecord, readList, readPlainList } from '@/core/api/contents';
import type { UserKind } from '@/core/constants';

/** An article as the recommendation service sends it. */
export type NewsArticle = {
  _id?: string;
  /** What lists of saved articles call the id. */
  articleId?: string;
  header?: string;
  summary?: string;
  /** In capitals. */
  category?: string;
  subCategory?: string;
  imageUrl?: string;
  /** The publisher's name. */
  name?: string;
  /** The address of the publisher's logo. */
  publicationUrl?: string;
  /** The article on the publisher's own site. */
  newsUrl?: string;
  /** The article's path in the web app. */
  slug?: string;
  /** Epoch milliseconds, at times as text. */
  createTime?: number | string;
  /** Whether the reader for whom the list was made has saved it. */
  isSaved?: boolean;
  /** The address of its audio clip. */
  s3url?: string;
};

/** Saved articles come with their id under another name. */
export const articleId = ({ _id, articleId }: NewsArticle) => _id ?? articleId;

export const readArticles = (contents: unknown) => readPlainList<NewsArticle>(contents, articleId);

export type Publication = {
  title: string;
  /** Of the logo, where there is one. */
  imageUrl?: string | null;
  /** True when the reader chose the publisher in the filter. */
  userPublication?: boolean;
};

export const readPublications = (contents: unknown) => readPlainList<Publication>(contents, ({ title }) => title);

/** The titles of all categories in the order of display; true for those that the reader has chosen. */
export type CategorySelectionMap = Record<string, boolean>;

export function readCategories(contents: unknown): CategorySelectionMap {
  if (!isRecord(contents)) throw new Error('No categories');
  return Object.fromEntries(Object.entries(contents).map(([title, chosen]) => [title, chosen === true]));
}

/** An article of the daily quiz. */
export type QuizCard = NewsArticle & {
  /** True once the reader has read it. */
  view?: boolean;
};

export type QuizSession = {
  data: QuizCard[];
  /** Cards to read, cards to pick and questions asked. */
  min_question?: number;
  session_id?: string;
  setnumber?: unknown;
  /** Seconds allowed for the quiz. */
  time_frame?: number;
  date?: number | string;
};

/** What the timed quiz is opened with. */
export type QuizStartParams = {
  /** The read cards that the questions are drawn from. */
  selectedIds: string[];
  sessionId?: string;
  setnumber?: unknown;
  userId: string;
  /** Seconds allowed for the quiz. */
  timer?: number;
  date?: unknown;
};

/** What the backend makes of a submitted quiz. */
export type QuizResultSummary = {
  percentage: number;
  message?: string;
  total_question: number;
  correctAnswer: number;
  incorrectAnswer: number;
  skipped: number;
  coins: number;
  /** Days until the coins expire. */
  coinExpire?: number;
};

/** An empty list stands for no quiz after a logout. */
export const readQuizSession = (contents: unknown) =>
  isRecord(contents) ? { ...contents, data: readArticles((contents as QuizSession).data) } : [];

/** A profile that an individual account may act as. */
export type LinkedProfile = {
  id?: string;
  userId?: string;
  instituteId?: string;
  customUrl?: string;
  /** Of the student; tells apart two at one institute. */
  name?: string;
  instituteName?: string;
  instituteAttachment?: { attachmentUrl?: string } | null;
  /** The primary candidate profile. */
  defaultProfile?: boolean;
  createTime?: number;
  /** 0 while the candidate is still at the institute. */
  leftTime?: number;
  studentClass?: string;
  type?: UserKind;
};

/** The acting user's profile as the backend sends it for a custom URL. Only an individual's has the three lists. */
export type CustomUrlProfile = {
  type?: UserKind;
  userType?: UserKind;
  userId?: string;
  id?: string;
  /** The candidate account under which an institute or a faculty member takes the daily quiz. */
  candidateId?: string;
  customUrl?: string;
  email?: string;
  status?: string;
  profileUpdateTermAndCondition?: boolean;
  instituteAdminList?: LinkedProfile[];
  facultyList?: LinkedProfile[];
  studentList?: LinkedProfile[];
  adminId?: string | null;
  instituteId?: string;
};

/** Where somebody lives, or a school stands. */
export type AddressDetail = {
  addressLine1?: string;
  addressLine2?: string;
  country?: string;
  state?: string;
  city?: string;
};

/** A file that has been uploaded. */
export type Attachment = { id?: string; attachmentUrl?: string };

/** A question of the school's library, as it is suggested for an assessment. */
export type LibraryQuestion = {
  questionId: string;
  questionText: string;
  options: string[];
  /** Counts from 1. */
  correctOption?: number;
  /** Explains the answer. */
  comment?: string;
  attachment?: Attachment | null;
  isSuggestion?: boolean;
  /** Every school can use it. */
  isGlobalVisible?: boolean;
  questionBankLevel?: QuestionLevel | null;
};

/** How hard a question is. */
export type QuestionLevel = 'EASY' | 'MEDIUM' | 'HARD';

/** A member of the faculty, as the institute knows them. */
export type FacultyRecord = CustomUrlProfile & {
  firstName?: string;
  lastName?: string;
  /** 0 stands for no number. */
  mobile?: string | number;
  addressDetail?: AddressDetail | null;
  classSectionSubjectList?: { studentClass?: string; sectionType?: string[] }[] | null;
  subjects?: { id: string; name: string }[] | null;
  attachment?: Attachment | null;
  instituteName?: string;
  /** "INACTIVE" for somebody who has left. */
  facultyStatus?: string;
};

/** One bad entry among the linked profiles must not keep anybody from signing in. */
export function readProfile(contents: unknown): CustomUrlProfile | null {
  if (!isRecord(contents)) return null;
  const profile: CustomUrlProfile = { ...contents };
  for (const name of ['instituteAdminList', 'facultyList', 'studentList'] as const) {
    if (Array.isArray(profile[name]))
      profile[name] = readList<LinkedProfile>(profile[name], ({ id, userId, customUrl }) => id ?? userId ?? customUrl, [
        'instituteAttachment',
      ]);
  }
  return profile;
}

export type AdminEntry = {
  id: string;
  /** The school that is administered. */
  instituteId?: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  status?: string;
  instituteAttachment?: { attachmentUrl?: string } | null;
};

export const readAdmins = (contents: unknown) =>
  readList<AdminEntry>(contents, ({ id }) => id, ['instituteAttachment']);
