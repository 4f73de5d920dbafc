import type { NewsArticle, QuizCard } from '@/core/store/records';

/** Routes whose screens take no parameters. */
type PlainRoute =
  | 'Landing'
  | 'RequestCallback'
  | 'entry'
  | 'newsAudioHome'
  | 'institutionLogin'
  | 'StudentSchool'
  | 'Splash'
  | 'InstitutionSplit'
  | 'ContactUs'
  | 'CurrentAffairs'
  | 'NewsListScreen'
  | 'LatestListScreen'
  | 'RecentListScreen'
  | 'RecomendedListScreen'
  | 'PublisherListScreen'
  | 'AuthorListScreen'
  | 'ForYouListScreen'
  | 'AuthorDetails'
  | 'Notification'
  | 'Search'
  | 'Decks'
  | 'CategoryList'
  | 'Profile'
  | 'SavedItem';

/** Routes whose screens are still to come: each moves to the others with the parameters that its screen reads. */
type OtherRoute =
  | 'FlashcardDetails'
  | 'CommunityLibraryUnauth'
  | 'CommunityDetailsUnauth'
  | 'SpotLight'
  | 'SchoolNewsEvents'
  | 'JuniorReporter'
  | 'FeedDetailsUnauth'
  | 'ForumUnauth'
  | 'UnauthForumDetails'
  | 'UnauthForumView'
  | 'BandroCategory'
  | 'BandroList'
  | 'BandroDetails'
  | 'QuizDetails'
  | 'QuizResult'
  | 'Home'
  | 'CommunityFeeds'
  | 'FeedDetails'
  | 'ViewMore'
  | 'ForumView'
  | 'GlobalCommunity'
  | 'QuizCategoryEdit'
  | 'Murmo'
  | 'EditProfile'
  | 'InstitudeProfileEdit'
  | 'StudentProfileEdit'
  | 'IndividualProfileEdit'
  | 'Dashboard'
  | 'InstituteDashboard'
  | 'Tax'
  | 'Analytics'
  | 'Admins'
  | 'EditFaculty'
  | 'AssessmentSummary'
  | 'StudentAssessmentSummary'
  | 'AssessmentDetails'
  | 'StudentAssessmentDetails'
  | 'CreateAssessment'
  | 'CreateNewsAssessment'
  | 'Appeared'
  | 'AppearedDetails'
  | 'Category'
  | 'Curriculum'
  | 'CurriculumSubject'
  | 'FacultyList'
  | 'FacultyHistory'
  | 'StudentAttemptAssessment'
  | 'AssemblyList'
  | 'Newsletter'
  | 'NewsLetterDetails'
  | 'Qna'
  | 'QnaAppeared'
  | 'BirthdayWishes'
  | 'SpecialAnnouncement'
  | 'FacultyQuestionBankSummary'
  | 'CreateQustionBank'
  | 'QuestionLibrary'
  | 'McqDetails'
  | 'AnalyticsQB'
  | 'InstituteSummary'
  | 'FacultyWiseSummary'
  | 'QuestionWiseSummary'
  | 'FacultyQuestions'
  | 'McqAttempt'
  | 'AssessmentQuestionLibrary'
  | 'PendingApproval'
  | 'ApprovalHistory'
  | 'ReportedPosts'
  | 'ReportedByUsers'
  | 'CommunityMurmo'
  | 'Team'
  | 'CommitteeHistory'
  | 'ForumSummary'
  | 'DownloadQueBankHistory'
  | 'CommunityLibrary'
  | 'CommunityDetails'
  | 'GlobalForum'
  | 'GlobalForumDetails'
  | 'DownloadQuesBankLibrary'
  | 'FeedDetailsDeleted'
  | 'BandroSummary'
  | 'NewsletterAppeared'
  | 'NewsletterAppearedDetails'
  | 'Community'
  | 'SchoolMagazineSummary'
  | 'SchoolMagzineConfig'
  | 'SavedMagazine';

/** A screen inside a route that holds several; `initial: false` keeps the route's first screen beneath. */
export type Place = {
  [Name in RouteName]: { screen: Name; params?: RouteParams[Name]; initial?: boolean; pop?: boolean };
}[RouteName];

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

/** Every route of the app with its parameters. A name reaches the nearest stack that knows it. */
export type RouteParams = {
  HomeBase: Place | undefined;
  NewsNavigation: Place | undefined;
  HomeNavigation: Place | undefined;
  Account: Place | undefined;
  /** `staticPage` shows the page without its title. */
  CommonWebview: { url: string; title: string; staticPage?: boolean };
  OpenFromWeb: { title: string } | undefined;
  Flashcards: { slug?: string; murmo?: boolean } | undefined;
  /** `cards`: opened from the news home. `screen` "terms": back from a legal text, which keeps the form as it was. */
  Signup: { cards: boolean; screen?: 'terms' } | undefined;
  Login: undefined;
  InsSignup: undefined;
  /** `from` decides where the header's back button leads. */
  Terms: { from?: string } | undefined;
  Privacy: { from?: string } | undefined;
  studentLogin: { institudeId: string; institudeName: string };
  /** The transaction of the code that was accepted. */
  ResetPassword: { transactionId: string };
  /** `filter`: back leads to the previous screen, else to the entry. `header`: there is a back button. */
  loginType: { filter: boolean; header: boolean };
  /** `newsData` continues the deck that `item` begins; `page` and `list` tell where back leads. */
  NewsDetails: { item?: NewsArticle; newsData?: readonly NewsArticle[]; page?: NewsPage; list?: boolean } | undefined;
  /** The publisher itself is in the store: whoever opens the screen puts it there. */
  PublicationDetails: { name?: string; imageUrl?: string | null } | undefined;
  /** `userId` is missing for visitors. */
  CategoryDetails: { name: string; userId?: string | null };
  SearchList: { title: string };
  /** `slug` is the complete address that "Share" sends. */
  LinkView: { url: string; slug: string };
  newsAudioList: AudioListParams | undefined;
  QuizCategory: { switchNew: boolean };
  QuizNews: { newsItemId: string; switchNew?: boolean; changeUser?: boolean };
  QuizSelection: { isEligible: boolean };
  /** An institution's invitation: the enquiry form with the e-mail filled in. */
  InsSignupDeeplink: { email: string; code: string };
} & { [Name in PlainRoute]: undefined } & { [Name in OtherRoute]: object | undefined };

export type RouteName = keyof RouteParams;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
