import type { UserKind } from '@/core/constants';
import type { NewsArticle } from '@/core/records/articles';
import type { Forum } from '@/core/records/forums';
import type { CommunityInfo } from '@/core/records/posts';
import type { Project } from '@/core/records/projects';
import type { LibraryQuestion } from '@/core/records/questions';
import type { QuizCard, QuizResultSummary, QuizStartParams } from '@/core/records/quiz';
import type { UserDetails } from '@/core/session/records';

/** The menus give each screen the name of its entry, which most do not read. */
type FromMenu = { title?: string } | undefined;

/** A screen inside a route that holds several; `initial: false` keeps the route's first screen beneath. */
export type Place<Routes> = {
  [Name in keyof Routes]: { screen: Name; initial?: boolean; pop?: boolean } & (undefined extends Routes[Name]
    ? { params?: Routes[Name] }
    : { params: Routes[Name] });
}[keyof Routes];

/** Somebody of a school's faculty, as its list has them. */
export type FacultyPerson = {
  id: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  attachment?: { attachmentUrl?: string };
  subjectsList: readonly { name: string }[];
};

/** What a school's question bank has for one subject of one class, and who wrote it. */
type QuestionGroup = {
  className: string;
  subject: string;
  facultyDetailsSet: readonly { userId: string; userName: string }[];
};

/** A page of a flash card; any type but "VIDEO" is a picture. */
export type CardPage = { attachmentType?: string; attachmentUrl?: string };

/** Something worth remembering, in a few pictures. */
export type FlashCard = {
  id: string;
  title?: string;
  /** Epoch milliseconds. */
  date?: number;
  /** Its place on the public website. */
  slug?: string;
  thumbnail?: CardPage;
  attachmentList: readonly CardPage[];
};

/** The screen that opened an article, for the way back. */
export type NewsPage =
  'home' | 'trending' | 'latest' | 'recent' | 'recomended' | 'save' | 'deck' | 'categoryDetails' | 'newsletterDetails';

type AudioListParams = {
  /** The articles to hear, in the caller's order. */
  data: readonly QuizCard[];
  /** The one to begin with. */
  quizData?: QuizCard;
  /** How many articles have to be read before the daily quiz; an empty text outside it. */
  min: number | '';
  quizEligibility: boolean;
  /** The header goes back, in place of returning to the quiz. */
  backNew?: boolean;
  switchNew?: boolean;
};

/** Without `item`, all communities. */
type OneCommunity = { item?: CommunityInfo };

/** What a candidate made of an assessment, as every list of results tells it; `id` is the assessment's. */
export type AssessmentResult = {
  id: string;
  code?: string;
  userId?: string;
  username?: string;
  zentroviaId?: string;
  percent?: number;
  attachment?: { attachmentUrl?: string };
};

/** An issued newsletter. `slug` finds it, and `date` is for readers. */
type NewsletterLink = {
  slug: string;
  date?: string;
  assemblyNewsId: string;
  studentClass: readonly string[];
  /** How many have answered its questions. */
  qnaSubmitCount?: number;
};

/** Who answered the questions of an issued newsletter. */
type NewsletterAttempts = {
  assemblyNewsId: string;
  instituteId: string | undefined;
  date?: string;
  studentClasses: readonly string[];
};

/** An attempt that the backend has opened. */
export type AttemptStart = {
  assignmentId: string;
  assignmentTime: { hours?: number; minutes?: number; seconds?: number };
  assignmentSubmitId: string;
};

export type AssessmentFormMode =
  | 'CREATE'
  /** Goes on with a draft. */
  | 'DRAFT'
  /** Starts a new assessment with what another one holds. */
  | 'COPY'
  /** Changes an assessment that has not begun yet. */
  | 'SCHEDULE';

/** Without `assessmentId`, a new assessment. */
type AssessmentForm = {
  formSubmitType?: AssessmentFormMode;
  assessmentId?: string | null;
  /** Whose assessment it is, where a school changes it. */
  facultyId?: string | null;
};

/** One class of a school's curriculum; `className` is for readers. */
export type CurriculumClass = {
  className: string;
  boardId: string;
  instituteId: string;
  studentClass: string;
  curriculumId: string;
};

/** A forum as its list told of it; a reported one only has its slug and its `entityId`. */
export type ForumLink = Partial<Forum> & { entityId?: string };

/** The lists of posts that the community's drawer leads to. */
export type PostListTitle =
  'My Contributions' | 'My Activities' | 'Top Rated Posts' | 'Saved Posts' | 'My Pending Posts';

/** The root stack, above and around the tabs. */
export type RootRoutes = {
  Landing: undefined;
  HomeBase: Place<TabRoutes> | undefined;
  Login: undefined;
  /** `cards`: opened from the news home. `screen` "terms": back from a legal text, which keeps the form as it was. */
  Signup: { cards: boolean; screen?: 'terms' } | undefined;
  InsSignup: undefined;
  /** `from` decides where the header's back button leads. */
  Terms: { from?: string } | undefined;
  Privacy: { from?: string } | undefined;
  RequestCallback: undefined;
  entry: undefined;
  /** `filter`: back leads to the previous screen, else to the entry. `header`: there is a back button. */
  loginType: { filter: boolean; header: boolean };
  newsAudioHome: undefined;
  institutionLogin: undefined;
  StudentSchool: undefined;
  studentLogin: { institudeId: string; institudeName: string };
  Splash: undefined;
  /** The transaction of the code that was accepted. */
  ResetPassword: { transactionId: string };
  InstitutionSplit: undefined;
  /** `staticPage` shows the page without its title. */
  CommonWebview: { url: string; title: string; staticPage?: boolean };
  OpenFromWeb: { title: string } | undefined;
  newsAudioList: AudioListParams | undefined;
  /** A link names a card; the list is shown all the same. */
  Flashcards: { slug?: string; murmo?: boolean } | undefined;
  FlashcardDetails: { cardIndex: number; cardList: readonly FlashCard[] };
  // What visitors read of the community.
  CommunityLibraryUnauth: undefined;
  CommunityDetailsUnauth: OneCommunity | undefined;
  SpotLight: FromMenu;
  SchoolNewsEvents: FromMenu;
  JuniorReporter: FromMenu;
  FeedDetailsUnauth: { slug: string; projectTitle?: string };
  /** `fromPendingApproval` offers to accept and to decline the post. */
  FeedDetails: { slug: string; murmo?: boolean; projectTitle?: string; fromPendingApproval?: boolean };
  ForumUnauth: undefined;
  UnauthForumDetails: OneCommunity | undefined;
  UnauthForumView: { item: ForumLink };
  /** `murmo`: the projects of the own institute, here and in what is opened from there. */
  BandroCategory: (FromMenu & { murmo?: boolean }) | undefined;
  BandroList: OneCommunity & { murmo?: boolean };
  /** `requestingUserId`: for whom the list that led here was asked for. */
  BandroDetails: { item: Project; requestingUserId: string | undefined };
  ContactUs: undefined;
  QuizDetails: { data: QuizStartParams };
  QuizResult: { data: QuizResultSummary };
  /** An institution's invitation: the enquiry form with the e-mail filled in. */
  InsSignupDeeplink: { email: string; code: string };
};

/** The tabs, each with a stack of its own. */
export type TabRoutes = {
  NewsNavigation: Place<NewsRoutes> | undefined;
  HomeNavigation: Place<CommunityRoutes> | undefined;
  Account: Place<AccountRoutes> | undefined;
};

/** The Community tab. */
export type CommunityRoutes = {
  Home: undefined;
  /** `murmo`: the institute's own community, here and in what is opened from there. */
  CommunityFeeds: { item?: CommunityInfo; murmo?: boolean };
  /** `title` is that of the list to show first. */
  ViewMore: { title: PostListTitle; murmo?: boolean };
  ForumView: { item: ForumLink; murmo?: boolean };
  GlobalCommunity: { item: CommunityInfo; murmo?: boolean };
} & Pick<RootRoutes, 'FeedDetails'>;

/** The News tab. */
export type NewsRoutes = {
  CurrentAffairs: undefined;
  NewsListScreen: undefined;
  LatestListScreen: undefined;
  RecentListScreen: undefined;
  RecomendedListScreen: undefined;
  PublisherListScreen: undefined;
  AuthorListScreen: undefined;
  ForYouListScreen: undefined;
  /** `newsData` continues the deck that `item` begins; `page` and `list` tell where back leads. */
  NewsDetails: { item?: NewsArticle; newsData?: readonly NewsArticle[]; page?: NewsPage; list?: boolean } | undefined;
  /** The publisher itself is in the store: whoever opens the screen puts it there. */
  PublicationDetails: { name?: string; imageUrl?: string | null } | undefined;
  AuthorDetails: undefined;
  Notification: undefined;
  Search: undefined;
  SearchList: { title: string };
  /** `slug` is the complete address that "Share" sends. */
  LinkView: { url: string; slug: string };
  /** `newsItemId` is the card to show, an empty text the first unread one. `changeUser`: back returns to the own account. */
  QuizNews: { newsItemId: string; switchNew?: boolean; changeUser?: boolean };
  QuizSelection: { isEligible: boolean; switchNew?: boolean };
  Decks: undefined;
  QuizCategory: { switchNew: boolean };
  QuizCategoryEdit: FromMenu;
  CategoryList: undefined;
  /** `userId` is missing for visitors. */
  CategoryDetails: { name: string; userId?: string | null };
  Murmo: undefined;
};

/** The Account tab. */
export type AccountRoutes = {
  Profile: undefined;
  EditProfile: undefined;
  InstitudeProfileEdit: FromMenu;
  StudentProfileEdit: FromMenu;
  IndividualProfileEdit: FromMenu;
  Dashboard: { userType: UserKind };
  InstituteDashboard: undefined;
  Tax: FromMenu;
  Analytics: undefined;
  Admins: { userData: UserDetails; email: string };
  EditFaculty: FromMenu;
  AssessmentSummary: FromMenu;
  StudentAssessmentSummary: undefined;
  /** `isFromNewsletter`: about the news, without a subject. */
  AssessmentDetails: { assignmentId: string; code?: string; isFromNewsletter?: boolean };
  /** `userData` is who looks at the result. */
  StudentAssessmentDetails: { assignmentData: AssessmentResult; userData: UserDetails };
  /** The question library hands back what was chosen there. */
  CreateAssessment: AssessmentForm & { libraryQuestions?: LibraryQuestion[] };
  CreateNewsAssessment: AssessmentForm;
  Appeared: { item: { id: string; code?: string; studentClass?: readonly string[] } };
  AppearedDetails: { data: AssessmentResult };
  Category: FromMenu;
  Curriculum: FromMenu;
  CurriculumSubject: CurriculumClass | undefined;
  FacultyList: undefined;
  FacultyHistory: { facultyData: FacultyPerson };
  StudentAttemptAssessment: AttemptStart;
  AssemblyList: undefined;
  Newsletter: FromMenu;
  NewsLetterDetails: NewsletterLink & {
    /** What the issue has besides its articles. */
    qnaDetailShow?: boolean;
    announcementShow?: boolean;
    birthdayWishesShow?: boolean;
  };
  Qna: NewsletterLink;
  QnaAppeared: NewsletterAttempts;
  BirthdayWishes: { slug: string };
  SpecialAnnouncement: { slug: string };
  FacultyQuestionBankSummary: FromMenu;
  /** The question library hands back what was chosen there. */
  CreateQustionBank: { libraryQuestions?: LibraryQuestion[] } | undefined;
  QuestionLibrary: {
    selectedClass: string;
    selectedSubject: string;
    selectedTopic: string;
    /** What the form has already. */
    addedQuestions: readonly { id: string }[];
  };
  McqDetails: FromMenu;
  AnalyticsQB: undefined;
  InstituteSummary: FromMenu;
  FacultyWiseSummary: QuestionGroup;
  QuestionWiseSummary: QuestionGroup & { selectedFacultyId?: string };
  FacultyQuestions: { facultyId: string | undefined; className: string; subject: string };
  McqAttempt: FromMenu;
  AssessmentQuestionLibrary: {
    classSectionPairs: readonly { class: string }[];
    /** Those that the classes have in common. */
    aggregatedSubjects: readonly { id: string; name: string }[];
    selectedSubjectId: string | undefined;
    selectedTopicsName: readonly string[];
    addedQuestions: readonly { id: string }[];
  };
  SavedItem: undefined;
  PendingApproval: FromMenu;
  /** `username` is the post's author. */
  ApprovalHistory: { postId: string; username?: string };
  ReportedPosts: FromMenu;
  ReportedByUsers: { entityId: string };
  CommunityMurmo: FromMenu;
  Team: FromMenu;
  CommitteeHistory: {
    data: { instituteId: string; userId: string; username?: string; profileImageurl?: string };
  };
  ForumSummary: FromMenu;
  DownloadQueBankHistory: undefined;
  CommunityLibrary: FromMenu;
  CommunityDetails: OneCommunity | undefined;
  /** `murmo`: the forums of the own institute, here and in what is opened from there. */
  GlobalForum: { murmo?: boolean } | undefined;
  GlobalForumDetails: OneCommunity & { murmo?: boolean };
  DownloadQuesBankLibrary: undefined;
  FeedDetailsDeleted: { slug: string; murmo?: boolean; projectTitle?: string };
  BandroSummary: FromMenu;
  NewsletterAppeared: NewsletterAttempts;
  /** `data.id` is the attempt's. */
  NewsletterAppearedDetails: { data: AssessmentResult; date?: string };
  Community: FromMenu;
  SchoolMagazineSummary: FromMenu;
  SchoolMagzineConfig: FromMenu;
  SavedMagazine: FromMenu;
} & Pick<
  RootRoutes,
  | 'CommonWebview'
  | 'OpenFromWeb'
  | 'Flashcards'
  | 'FlashcardDetails'
  | 'SpotLight'
  | 'SchoolNewsEvents'
  | 'JuniorReporter'
  | 'BandroCategory'
  | 'BandroList'
  | 'BandroDetails'
  | 'ContactUs'
> &
  Pick<NewsRoutes, 'CategoryList' | 'CategoryDetails' | 'QuizCategoryEdit' | 'LinkView'> &
  Pick<CommunityRoutes, 'FeedDetails' | 'CommunityFeeds' | 'ViewMore' | 'ForumView' | 'GlobalCommunity'>;

/** Every route of the app with its parameters. A name reaches the nearest stack that knows it. */
export type RouteParams = RootRoutes & TabRoutes & CommunityRoutes & NewsRoutes & AccountRoutes;

export type RouteName = keyof RouteParams;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
