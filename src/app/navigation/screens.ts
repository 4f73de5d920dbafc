import type { ComponentType } from 'react';
import { Splash } from '@/auth/Splash';
import type { AccountRoutes, CommunityRoutes, NewsRoutes, RootRoutes } from '@/core/navigation/routes';
import { screen } from './screen';

const CommonWebview = screen(() => import('@/app/web/CommonWebView'), 'CommonWebView');
const OpenFromWeb = screen(() => import('@/app/web/OpenFromWeb'), 'OpenFromWeb');
const ContactUs = screen(() => import('@/public/contact/ContactUs'), 'ContactUs');
const CommunityHome = screen(() => import('@/community/home/CommunityHome'), 'CommunityHome');
const LinkView = screen(() => import('@/news/link/NewsLink'), 'NewsLink');
const InsSignup = screen(() => import('@/auth/signUp/InsSignup'), 'InsSignup');
const QuizCategoryEdit = screen(
  () => import('@/quiz/categories/QuizCategorySelectionEdit'),
  'QuizCategorySelectionEdit',
);
const CommunityFeeds = screen(() => import('@/community/feed/CommunityFeeds'), 'CommunityFeeds');
const FeedDetails = screen(() => import('@/community/posts/details/FeedsDetails'), 'FeedsDetails');
const ViewMore = screen(() => import('@/community/posts/lists/ViewMorePage'), 'ViewMorePage');
const SpotLight = screen(() => import('@/community/schoolFeeds/SpotLight'), 'SpotLight');
const SchoolNewsEvents = screen(() => import('@/community/schoolFeeds/SchoolNewsEvents'), 'SchoolNewsEvents');
const JuniorReporter = screen(() => import('@/community/schoolFeeds/JuniorReporter'), 'JuniorReporter');
const GlobalCommunity = screen(() => import('@/community/categorypages/GlobalCommunity'), 'GlobalCommunity');
const ForumView = screen(() => import('@/community/forums/view/ForumView'), 'ForumView');
const BandroCategory = screen(() => import('@/community/projects/categories/BandroCategory'), 'BandroCategory');
const BandroList = screen(() => import('@/community/projects/list/BandroList'), 'BandroList');
const BandroDetails = screen(() => import('@/community/projects/details/BandroDetails'), 'BandroDetails');
const Flashcards = screen(() => import('@/newsletter/flashcards/Flashcards'), 'Flashcards');
const FlashcardDetails = screen(() => import('@/newsletter/flashcards/FlashcardDetails'), 'FlashcardDetails');

type Screens<Routes> = Record<keyof Routes, ComponentType>;

/** Nothing in the app leads to these; a page of the web app may still open them by the names of their routes. */
const unopened = {
  root: {
    newsAudioHome: screen(() => import('@/news/audio/NewsAudioHome'), 'NewsAudioHome'),
    InstitutionSplit: screen(() => import('@/auth/signIn/InstitutionSplit'), 'InstitutionSplit'),
  },
  news: {
    AuthorListScreen: screen(() => import('@/news/samples/AuthorList'), 'AuthorList'),
    ForYouListScreen: screen(() => import('@/news/samples/ForYouList'), 'ForYouList'),
    AuthorDetails: screen(() => import('@/news/samples/AuthorDetail'), 'AuthorDetail'),
    Notification: screen(() => import('@/news/samples/Notification'), 'Notification'),
  },
  account: {
    EditProfile: screen(() => import('@/profile/legacy/EditProfile'), 'EditProfile'),
    InstituteDashboard: screen(() => import('@/school/legacy/InstituteDashboard'), 'InstituteDashboard'),
    QnaAppeared: screen(() => import('@/newsletter/issues/attempts/QnaAppeared'), 'QnaAppeared'),
    AnalyticsQB: screen(() => import('@/questionbank/analytics/AnalyticsQB'), 'AnalyticsQB'),
    FeedDetailsDeleted: screen(
      () => import('@/community/moderation/removed/FeedsDetailsDeleted'),
      'FeedsDetailsDeleted',
    ),
    Dashboard: screen(() => import('@/profile/legacy/Dashboard'), 'Dashboard'),
    Admins: screen(() => import('@/school/legacy/Admins'), 'Admins'),
    Analytics: screen(() => import('@/profile/analytics/Analytics'), 'Analytics'),
    FacultyList: screen(() => import('@/school/faculty/FacultyList'), 'FacultyList'),
  },
};

/** The root stack, above and around the tabs. */
export const rootScreens = {
  ...unopened.root,
  Landing: screen(() => import('@/public/landing/Landing'), 'Landing'),
  HomeBase: screen(() => import('./MyTabs'), 'MyTabs'),
  Login: screen(() => import('@/auth/signIn/Login'), 'Login'),
  Signup: screen(() => import('@/auth/signUp/Signup'), 'Signup'),
  InsSignup,
  Terms: screen(() => import('@/public/legal/Terms'), 'Terms'),
  Privacy: screen(() => import('@/public/legal/Privacy'), 'Privacy'),
  RequestCallback: screen(() => import('@/public/contact/RequestCallback'), 'RequestCallback'),
  entry: screen(() => import('@/auth/Entry'), 'Entry'),
  loginType: screen(() => import('@/auth/signIn/LoginType'), 'LoginType'),
  institutionLogin: screen(() => import('@/auth/signIn/InstitutionLogin'), 'InstitutionLogin'),
  StudentSchool: screen(() => import('@/auth/signIn/StudentSchool'), 'StudentSchool'),
  studentLogin: screen(() => import('@/auth/signIn/StudentLogin'), 'StudentLogin'),
  // The first screen is there at once.
  Splash,
  ResetPassword: screen(() => import('@/auth/reset/ResetPasswordIndividual'), 'ResetPasswordIndividual'),
  CommonWebview,
  OpenFromWeb,
  newsAudioList: screen(() => import('@/news/audio/NewsAudioList'), 'NewsAudioList'),
  Flashcards,
  FlashcardDetails,
  CommunityLibraryUnauth: screen(() => import('@/community/library/CommunityLibraryUnauth'), 'CommunityLibraryUnauth'),
  CommunityDetailsUnauth: screen(() => import('@/community/library/CommunityDetailsUnauth'), 'CommunityDetailsUnauth'),
  SpotLight,
  SchoolNewsEvents,
  JuniorReporter,
  FeedDetails,
  FeedDetailsUnauth: screen(() => import('@/community/posts/details/FeedsDetailsUnauth'), 'FeedsDetailsUnauth'),
  ForumUnauth: screen(() => import('@/community/forums/categories/UnauthGlobalForum'), 'UnauthGlobalForum'),
  UnauthForumDetails: screen(() => import('@/community/forums/list/UnauthForumDetails'), 'UnauthForumDetails'),
  UnauthForumView: screen(() => import('@/community/forums/view/UnauthForumView'), 'UnauthForumView'),
  BandroCategory,
  BandroList,
  BandroDetails,
  ContactUs,
  QuizDetails: screen(() => import('@/quiz/taking/QuizDetails'), 'QuizDetails'),
  QuizResult: screen(() => import('@/quiz/taking/QuizResult'), 'QuizResult'),
  InsSignupDeeplink: InsSignup,
} satisfies Screens<RootRoutes>;

/** The Community tab. */
export const communityScreens = {
  Home: CommunityHome,
  CommunityFeeds,
  FeedDetails,
  ViewMore,
  ForumView,
  GlobalCommunity,
} satisfies Screens<CommunityRoutes>;

/** The News tab. */
export const newsScreens = {
  ...unopened.news,
  CurrentAffairs: screen(() => import('@/news/home/NewsHome'), 'NewsHome'),
  NewsListScreen: screen(() => import('@/news/lists/NewsList'), 'NewsList'),
  LatestListScreen: screen(() => import('@/news/lists/LatestList'), 'LatestList'),
  RecentListScreen: screen(() => import('@/news/lists/RecentList'), 'RecentList'),
  RecomendedListScreen: screen(() => import('@/news/lists/RecomendedList'), 'RecomendedList'),
  PublisherListScreen: screen(() => import('@/news/publishers/PublisherList'), 'PublisherList'),
  NewsDetails: screen(() => import('@/news/details/NewsDetails'), 'NewsDetails'),
  PublicationDetails: screen(() => import('@/news/publishers/PublicationDetails'), 'PublicationDetails'),
  Search: screen(() => import('@/news/search/Search'), 'Search'),
  SearchList: screen(() => import('@/news/search/SearchList'), 'SearchList'),
  LinkView,
  QuizNews: screen(() => import('@/quiz/reading/QuizNews'), 'QuizNews'),
  QuizSelection: screen(() => import('@/quiz/reading/QuizSelectionList'), 'QuizSelectionList'),
  Decks: screen(() => import('@/news/decks/Decks'), 'Decks'),
  QuizCategory: screen(() => import('@/quiz/categories/QuizCategorySelection'), 'QuizCategorySelection'),
  QuizCategoryEdit,
  CategoryList: screen(() => import('@/news/categories/CategoryList'), 'CategoryList'),
  CategoryDetails: screen(() => import('@/news/categories/CategoryDetails'), 'CategoryDetails'),
  Murmo: screen(() => import('@/community/preview/Murmo'), 'Murmo'),
} satisfies Screens<NewsRoutes>;

/** The Account tab. */
export const accountScreens = {
  ...unopened.account,
  Profile: screen(() => import('@/profile/Profile'), 'Profile'),
  InstitudeProfileEdit: screen(() => import('@/profile/institute/InstitudeProfileEdit'), 'InstitudeProfileEdit'),
  StudentProfileEdit: screen(() => import('@/profile/student/StudentProfileEdit'), 'StudentProfileEdit'),
  IndividualProfileEdit: screen(() => import('@/profile/individual/IndividualProfileEdit'), 'IndividualProfileEdit'),
  Tax: screen(() => import('@/school/tax/Tax'), 'Tax'),
  CommonWebview,
  OpenFromWeb,
  EditFaculty: screen(() => import('@/profile/faculty/Faculty'), 'Faculty'),
  AssessmentSummary: screen(() => import('@/assessment/summary/AssessmentSummary'), 'AssessmentSummary'),
  StudentAssessmentSummary: screen(
    () => import('@/assessment/taking/list/StudentAssessmentSummary'),
    'StudentAssessmentSummary',
  ),
  AssessmentDetails: screen(() => import('@/assessment/results/details/AssessmentDetails'), 'AssessmentDetails'),
  StudentAssessmentDetails: screen(
    () => import('@/assessment/results/StudentAssessmentDetails'),
    'StudentAssessmentDetails',
  ),
  CreateAssessment: screen(() => import('@/assessment/form/CreateAssessment'), 'CreateAssessment'),
  CreateNewsAssessment: screen(() => import('@/assessment/form/news/CreateNewsAssessment'), 'CreateNewsAssessment'),
  Appeared: screen(() => import('@/assessment/results/appeared/Appeared'), 'Appeared'),
  AppearedDetails: screen(() => import('@/assessment/results/AppearedDetails'), 'AppearedDetails'),
  Category: screen(() => import('@/school/categories/Category'), 'Category'),
  Curriculum: screen(() => import('@/school/curriculum/Curriculum'), 'Curriculum'),
  CurriculumSubject: screen(() => import('@/school/curriculum/topics/CarriculumSubject'), 'CarriculumSubject'),
  FacultyHistory: screen(() => import('@/school/faculty/FacultyHistory'), 'FacultyHistory'),
  StudentAttemptAssessment: screen(
    () => import('@/assessment/taking/StudentAttemptAssessment'),
    'StudentAttemptAssessment',
  ),
  CategoryList: screen(() => import('@/news/categories/CategoryList'), 'CategoryList'),
  CategoryDetails: screen(() => import('@/news/categories/CategoryDetails'), 'CategoryDetails'),
  AssemblyList: screen(() => import('@/newsletter/config/AssemblyList'), 'AssemblyList'),
  Flashcards,
  FlashcardDetails,
  Newsletter: screen(() => import('@/newsletter/issues/list/Newsletter'), 'Newsletter'),
  NewsLetterDetails: screen(() => import('@/newsletter/issues/articles/NewsLetterDetails'), 'NewsLetterDetails'),
  Qna: screen(() => import('@/newsletter/issues/quiz/Qna'), 'Qna'),
  BirthdayWishes: screen(() => import('@/newsletter/issues/extras/BirthdayWishes'), 'BirthdayWishes'),
  SpecialAnnouncement: screen(() => import('@/newsletter/issues/extras/SpecialAnnouncement'), 'SpecialAnnouncement'),
  FacultyQuestionBankSummary: screen(
    () => import('@/questionbank/summary/FacultyQuestionBankSummary'),
    'FacultyQuestionBankSummary',
  ),
  CreateQustionBank: screen(() => import('@/questionbank/editor/CreateQuestionBank'), 'CreateQuestionBank'),
  QuestionLibrary: screen(() => import('@/questionbank/library/QuestionLibrary'), 'QuestionLibrary'),
  McqDetails: screen(() => import('@/questionbank/practice/McqScreen'), 'McqScreen'),
  InstituteSummary: screen(() => import('@/questionbank/summary/InstituteSummary'), 'InstituteSummary'),
  FacultyWiseSummary: screen(() => import('@/questionbank/summary/FacultyWiseSummary'), 'FacultyWiseSummary'),
  QuestionWiseSummary: screen(() => import('@/questionbank/summary/QuestionWiseSummary'), 'QuestionWiseSummary'),
  FacultyQuestions: screen(() => import('@/questionbank/summary/FacultyQuestions'), 'FacultyQuestions'),
  McqAttempt: screen(() => import('@/questionbank/practice/McqAttempt'), 'McqAttempt'),
  SpotLight,
  AssessmentQuestionLibrary: screen(
    () => import('@/questionbank/library/AssessmentQuestionLibrary'),
    'AssessmentQuestionLibrary',
  ),
  QuizCategoryEdit,
  LinkView,
  SavedItem: screen(() => import('@/news/lists/SaveItem'), 'SaveItem'),
  PendingApproval: screen(() => import('@/community/moderation/pending/PendingApproval'), 'PendingApproval'),
  ApprovalHistory: screen(() => import('@/community/moderation/pending/ApprovalHistory'), 'ApprovalHistory'),
  ReportedPosts: screen(() => import('@/community/moderation/reports/ReportedPosts'), 'ReportedPosts'),
  ReportedByUsers: screen(() => import('@/community/moderation/reports/ReportedByUsers'), 'ReportedByUsers'),
  FeedDetails,
  CommunityFeeds,
  CommunityMurmo: screen(() => import('@/community/home/CommunityMurmo'), 'CommunityMurmo'),
  Team: screen(() => import('@/school/Team'), 'Team'),
  CommitteeHistory: screen(() => import('@/school/committee/CommitteeHistory'), 'CommitteeHistory'),
  ViewMore,
  ForumSummary: screen(() => import('@/community/forums/summary/ForumSummary'), 'ForumSummary'),
  DownloadQueBankHistory: screen(() => import('@/questionbank/pdf/DownloadQueBankHistory'), 'DownloadQueBankHistory'),
  CommunityLibrary: screen(() => import('@/community/library/CommunityLibrary'), 'CommunityLibrary'),
  CommunityDetails: screen(() => import('@/community/library/CommunityDetails'), 'CommunityDetails'),
  GlobalCommunity,
  GlobalForum: screen(() => import('@/community/forums/categories/GlobalForum'), 'GlobalForum'),
  GlobalForumDetails: screen(() => import('@/community/forums/list/ForumDetails'), 'ForumDetails'),
  ForumView,
  DownloadQuesBankLibrary: screen(
    () => import('@/questionbank/pdf/DownloadQuesBankLibrary'),
    'DownloadQuesBankLibrary',
  ),
  SchoolNewsEvents,
  JuniorReporter,
  BandroSummary: screen(() => import('@/community/projects/summary/BandroSummary'), 'BandroSummary'),
  BandroCategory,
  BandroList,
  BandroDetails,
  NewsletterAppeared: screen(() => import('@/newsletter/issues/attempts/NewsletterAppeared'), 'NewsletterAppeared'),
  NewsletterAppearedDetails: screen(
    () => import('@/newsletter/issues/attempts/NewsletterAppearedDetails'),
    'NewsletterAppearedDetails',
  ),
  ContactUs,
  Community: CommunityHome,
  SchoolMagazineSummary: screen(() => import('@/newsletter/magazine/SchoolMagazine'), 'SchoolMagazine'),
  SchoolMagzineConfig: screen(() => import('@/newsletter/magazine/SchoolMagzineConfig'), 'SchoolMagzineConfig'),
  SavedMagazine: screen(() => import('@/newsletter/magazine/SaveMagazine'), 'SaveMagazine'),
} satisfies Screens<AccountRoutes>;
