import type { UserKind } from '@/core/constants';

/** An article as the recommendation service sends it; saved lists name its id `articleId`. */
export type NewsArticle = {
  _id?: string;
  articleId?: string;
  /** The publisher's name. */
  name?: string;
  /** The address of the publisher's logo. */
  publicationUrl?: string;
};

export type Publication = {
  title: string;
  imageUrl: string | null;
  /** True when the reader chose the publisher in the filter. */
  userPublication?: boolean;
};

/** An article of the daily quiz. */
export type QuizCard = NewsArticle & {
  /** True once the reader has read it. */
  view?: boolean;
  /** The address of its audio clip. */
  s3url?: string;
};

export type QuizSession = {
  data: QuizCard[];
  /** Cards to read, cards to pick and questions asked. */
  min_question?: number;
  session_id?: string;
  setnumber?: unknown;
  /** Seconds allowed for the quiz. */
  time_frame?: number;
  date?: unknown;
};

/** A profile that an individual account may act as. */
export type LinkedProfile = {
  id?: string;
  userId?: string;
  instituteId?: string;
  customUrl?: string;
  instituteName?: string;
  instituteAttachment?: { attachmentUrl?: string } | null;
  /** The primary candidate profile. */
  defaultProfile?: boolean;
  createTime?: number;
  /** 0 while the candidate is still at the institute. */
  leftTime?: number;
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

export type AdminEntry = {
  id: string;
  firstName?: string;
  lastName?: string;
  status?: string;
  instituteAttachment?: { attachmentUrl?: string } | null;
};
