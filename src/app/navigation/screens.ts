import type { ComponentType } from 'react';
import { Splash } from '@/auth/Splash';
import type { AccountRoutes, CommunityRoutes, NewsRoutes, RootRoutes } from '@/core/navigation/routes';
import { screen } from './screen';

const CommonWebview = screen(() => import('@/app/web/CommonWebView').then((module) => module.CommonWebView));
const OpenFromWeb = screen(() => import('@/app/web/OpenFromWeb').then((module) => module.OpenFromWeb));
const ContactUs = screen(() => import('@/public/contact/ContactUs').then((module) => module.ContactUs));
const CommunityHome = screen(() => import('@/community/home/CommunityHome').then((module) => module.CommunityHome));
const LinkView = screen(() => import('@/news/link/NewsLink').then((module) => module.NewsLink));
const InsSignup = screen(() => import('@/auth/signUp/InsSignup').then((module) => module.InsSignup));
const QuizCategoryEdit = screen(() =>
  import('@/quiz/categories/QuizCategorySelectionEdit').then((module) => module.QuizCategorySelectionEdit),
);
const CommunityFeeds = screen(() => import('@/community/feed/CommunityFeeds').then((module) => module.CommunityFeeds));
const FeedDetails = screen(() =>
  import('@/community/posts/details/FeedsDetails').then((module) => module.FeedsDetails),
);
const ViewMore = screen(() => import('@/community/posts/lists/ViewMorePage').then((module) => module.ViewMorePage));
const SpotLight = screen(() => import('@/community/schoolFeeds/SpotLight').then((module) => module.SpotLight));
const SchoolNewsEvents = screen(() =>
  import('@/community/schoolFeeds/SchoolNewsEvents').then((module) => module.SchoolNewsEvents),
);
const JuniorReporter = screen(() =>
  import('@/community/schoolFeeds/JuniorReporter').then((module) => module.JuniorReporter),
);
const GlobalCommunity = screen(() =>
  import('@/community/categorypages/GlobalCommunity').then((module) => module.GlobalCommunity),
);
const ForumView = screen(() => import('@/community/forums/view/ForumView').then((module) => module.ForumView));
const BandroCategory = screen(() =>
  import('@/community/projects/categories/BandroCategory').then((module) => module.BandroCategory),
);
const BandroList = screen(() => import('@/community/projects/list/BandroList').then((module) => module.BandroList));
const BandroDetails = screen(() =>
  import('@/community/projects/details/BandroDetails').then((module) => module.BandroDetails),
);
const Flashcards = screen(() => import('@/newsletter/flashcards/Flashcards').then((module) => module.Flashcards));
const FlashcardDetails = screen(() =>
  import('@/newsletter/flashcards/FlashcardDetails').then((module) => module.FlashcardDetails),
);

type Screens<Routes> = Record<keyof Routes, ComponentType>;

/** The root stack, above and around the tabs. */
export const rootScreens = {
  Landing: screen(() => import('@/public/landing/Landing').then((module) => module.Landing)),
  HomeBase: screen(() => import('./MyTabs').then((module) => module.MyTabs)),
  Login: screen(() => import('@/auth/signIn/Login').then((module) => module.Login)),
  Signup: screen(() => import('@/auth/signUp/Signup').then((module) => module.Signup)),
  InsSignup,
  Terms: screen(() => import('@/public/legal/Terms').then((module) => module.Terms)),
  Privacy: screen(() => import('@/public/legal/Privacy').then((module) => module.Privacy)),
  RequestCallback: screen(() => import('@/public/contact/RequestCallback').then((module) => module.RequestCallback)),
  entry: screen(() => import('@/auth/Entry').then((module) => module.Entry)),
  loginType: screen(() => import('@/auth/signIn/LoginType').then((module) => module.LoginType)),
  newsAudioHome: screen(() => import('@/news/audio/NewsAudioHome').then((module) => module.NewsAudioHome)),
  institutionLogin: screen(() => import('@/auth/signIn/InstitutionLogin').then((module) => module.InstitutionLogin)),
  StudentSchool: screen(() => import('@/auth/signIn/StudentSchool').then((module) => module.StudentSchool)),
  studentLogin: screen(() => import('@/auth/signIn/StudentLogin').then((module) => module.StudentLogin)),
  // The first screen is there at once.
  Splash,
  ResetPassword: screen(() =>
    import('@/auth/reset/ResetPasswordIndividual').then((module) => module.ResetPasswordIndividual),
  ),
  InstitutionSplit: screen(() => import('@/auth/signIn/InstitutionSplit').then((module) => module.InstitutionSplit)),
  CommonWebview,
  OpenFromWeb,
  newsAudioList: screen(() => import('@/news/audio/NewsAudioList').then((module) => module.NewsAudioList)),
  Flashcards,
  FlashcardDetails,
  CommunityLibraryUnauth: screen(() =>
    import('@/community/library/CommunityLibraryUnauth').then((module) => module.CommunityLibraryUnauth),
  ),
  CommunityDetailsUnauth: screen(() =>
    import('@/community/library/CommunityDetailsUnauth').then((module) => module.CommunityDetailsUnauth),
  ),
  SpotLight,
  SchoolNewsEvents,
  JuniorReporter,
  FeedDetails,
  FeedDetailsUnauth: screen(() =>
    import('@/community/posts/details/FeedsDetailsUnauth').then((module) => module.FeedsDetailsUnauth),
  ),
  ForumUnauth: screen(() =>
    import('@/community/forums/categories/UnauthGlobalForum').then((module) => module.UnauthGlobalForum),
  ),
  UnauthForumDetails: screen(() =>
    import('@/community/forums/list/UnauthForumDetails').then((module) => module.UnauthForumDetails),
  ),
  UnauthForumView: screen(() =>
    import('@/community/forums/view/UnauthForumView').then((module) => module.UnauthForumView),
  ),
  BandroCategory,
  BandroList,
  BandroDetails,
  ContactUs,
  QuizDetails: screen(() => import('@/quiz/taking/QuizDetails').then((module) => module.QuizDetails)),
  QuizResult: screen(() => import('@/quiz/taking/QuizResult').then((module) => module.QuizResult)),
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
  CurrentAffairs: screen(() => import('@/news/home/NewsHome').then((module) => module.NewsHome)),
  NewsListScreen: screen(() => import('@/news/lists/NewsList').then((module) => module.NewsList)),
  LatestListScreen: screen(() => import('@/news/lists/LatestList').then((module) => module.LatestList)),
  RecentListScreen: screen(() => import('@/news/lists/RecentList').then((module) => module.RecentList)),
  RecomendedListScreen: screen(() => import('@/news/lists/RecomendedList').then((module) => module.RecomendedList)),
  PublisherListScreen: screen(() => import('@/news/publishers/PublisherList').then((module) => module.PublisherList)),
  AuthorListScreen: screen(() => import('@/news/samples/AuthorList').then((module) => module.AuthorList)),
  ForYouListScreen: screen(() => import('@/news/samples/ForYouList').then((module) => module.ForYouList)),
  NewsDetails: screen(() => import('@/news/details/NewsDetails').then((module) => module.NewsDetails)),
  PublicationDetails: screen(() =>
    import('@/news/publishers/PublicationDetails').then((module) => module.PublicationDetails),
  ),
  AuthorDetails: screen(() => import('@/news/samples/AuthorDetail').then((module) => module.AuthorDetail)),
  Notification: screen(() => import('@/news/samples/Notification').then((module) => module.Notification)),
  Search: screen(() => import('@/news/search/Search').then((module) => module.Search)),
  SearchList: screen(() => import('@/news/search/SearchList').then((module) => module.SearchList)),
  LinkView,
  QuizNews: screen(() => import('@/quiz/reading/QuizNews').then((module) => module.QuizNews)),
  QuizSelection: screen(() => import('@/quiz/reading/QuizSelectionList').then((module) => module.QuizSelectionList)),
  Decks: screen(() => import('@/news/decks/Decks').then((module) => module.Decks)),
  QuizCategory: screen(() =>
    import('@/quiz/categories/QuizCategorySelection').then((module) => module.QuizCategorySelection),
  ),
  QuizCategoryEdit,
  CategoryList: screen(() => import('@/news/categories/CategoryList').then((module) => module.CategoryList)),
  CategoryDetails: screen(() => import('@/news/categories/CategoryDetails').then((module) => module.CategoryDetails)),
  Murmo: screen(() => import('@/community/preview/Murmo').then((module) => module.Murmo)),
} satisfies Screens<NewsRoutes>;

/** The Account tab. */
export const accountScreens = {
  Profile: screen(() => import('@/profile/Profile').then((module) => module.Profile)),
  EditProfile: screen(() => import('@/profile/legacy/EditProfile').then((module) => module.EditProfile)),
  InstitudeProfileEdit: screen(() =>
    import('@/profile/institute/InstitudeProfileEdit').then((module) => module.InstitudeProfileEdit),
  ),
  StudentProfileEdit: screen(() =>
    import('@/profile/student/StudentProfileEdit').then((module) => module.StudentProfileEdit),
  ),
  IndividualProfileEdit: screen(() =>
    import('@/profile/individual/IndividualProfileEdit').then((module) => module.IndividualProfileEdit),
  ),
  Dashboard: screen(() => import('@/profile/legacy/Dashboard').then((module) => module.Dashboard)),
  InstituteDashboard: screen(() =>
    import('@/school/legacy/InstituteDashboard').then((module) => module.InstituteDashboard),
  ),
  Tax: screen(() => import('@/school/tax/Tax').then((module) => module.Tax)),
  Analytics: screen(() => import('@/profile/analytics/Analytics').then((module) => module.Analytics)),
  CommonWebview,
  Admins: screen(() => import('@/school/legacy/Admins').then((module) => module.Admins)),
  OpenFromWeb,
  EditFaculty: screen(() => import('@/profile/faculty/Faculty').then((module) => module.Faculty)),
  AssessmentSummary: screen(() =>
    import('@/assessment/summary/AssessmentSummary').then((module) => module.AssessmentSummary),
  ),
  StudentAssessmentSummary: screen(() =>
    import('@/assessment/taking/list/StudentAssessmentSummary').then((module) => module.StudentAssessmentSummary),
  ),
  AssessmentDetails: screen(() =>
    import('@/assessment/results/details/AssessmentDetails').then((module) => module.AssessmentDetails),
  ),
  StudentAssessmentDetails: screen(() =>
    import('@/assessment/results/StudentAssessmentDetails').then((module) => module.StudentAssessmentDetails),
  ),
  CreateAssessment: screen(() =>
    import('@/assessment/form/CreateAssessment').then((module) => module.CreateAssessment),
  ),
  CreateNewsAssessment: screen(() =>
    import('@/assessment/form/news/CreateNewsAssessment').then((module) => module.CreateNewsAssessment),
  ),
  Appeared: screen(() => import('@/assessment/results/appeared/Appeared').then((module) => module.Appeared)),
  AppearedDetails: screen(() =>
    import('@/assessment/results/AppearedDetails').then((module) => module.AppearedDetails),
  ),
  Category: screen(() => import('@/school/categories/Category').then((module) => module.Category)),
  Curriculum: screen(() => import('@/school/curriculum/Curriculum').then((module) => module.Curriculum)),
  CurriculumSubject: screen(() =>
    import('@/school/curriculum/topics/CarriculumSubject').then((module) => module.CarriculumSubject),
  ),
  FacultyList: screen(() => import('@/school/faculty/FacultyList').then((module) => module.FacultyList)),
  FacultyHistory: screen(() => import('@/school/faculty/FacultyHistory').then((module) => module.FacultyHistory)),
  StudentAttemptAssessment: screen(() =>
    import('@/assessment/taking/StudentAttemptAssessment').then((module) => module.StudentAttemptAssessment),
  ),
  CategoryList: screen(() => import('@/news/categories/CategoryList').then((module) => module.CategoryList)),
  CategoryDetails: screen(() => import('@/news/categories/CategoryDetails').then((module) => module.CategoryDetails)),
  AssemblyList: screen(() => import('@/newsletter/config/AssemblyList').then((module) => module.AssemblyList)),
  Flashcards,
  FlashcardDetails,
  Newsletter: screen(() => import('@/newsletter/issues/list/Newsletter').then((module) => module.Newsletter)),
  NewsLetterDetails: screen(() =>
    import('@/newsletter/issues/articles/NewsLetterDetails').then((module) => module.NewsLetterDetails),
  ),
  Qna: screen(() => import('@/newsletter/issues/quiz/Qna').then((module) => module.Qna)),
  QnaAppeared: screen(() => import('@/newsletter/issues/attempts/QnaAppeared').then((module) => module.QnaAppeared)),
  BirthdayWishes: screen(() =>
    import('@/newsletter/issues/extras/BirthdayWishes').then((module) => module.BirthdayWishes),
  ),
  SpecialAnnouncement: screen(() =>
    import('@/newsletter/issues/extras/SpecialAnnouncement').then((module) => module.SpecialAnnouncement),
  ),
  FacultyQuestionBankSummary: screen(() =>
    import('@/questionbank/summary/FacultyQuestionBankSummary').then((module) => module.FacultyQuestionBankSummary),
  ),
  CreateQustionBank: screen(() =>
    import('@/questionbank/editor/CreateQuestionBank').then((module) => module.CreateQuestionBank),
  ),
  QuestionLibrary: screen(() =>
    import('@/questionbank/library/QuestionLibrary').then((module) => module.QuestionLibrary),
  ),
  McqDetails: screen(() => import('@/questionbank/practice/McqScreen').then((module) => module.McqScreen)),
  AnalyticsQB: screen(() => import('@/questionbank/analytics/AnalyticsQB').then((module) => module.AnalyticsQB)),
  InstituteSummary: screen(() =>
    import('@/questionbank/summary/InstituteSummary').then((module) => module.InstituteSummary),
  ),
  FacultyWiseSummary: screen(() =>
    import('@/questionbank/summary/FacultyWiseSummary').then((module) => module.FacultyWiseSummary),
  ),
  QuestionWiseSummary: screen(() =>
    import('@/questionbank/summary/QuestionWiseSummary').then((module) => module.QuestionWiseSummary),
  ),
  FacultyQuestions: screen(() =>
    import('@/questionbank/summary/FacultyQuestions').then((module) => module.FacultyQuestions),
  ),
  McqAttempt: screen(() => import('@/questionbank/practice/McqAttempt').then((module) => module.McqAttempt)),
  SpotLight,
  AssessmentQuestionLibrary: screen(() =>
    import('@/questionbank/library/AssessmentQuestionLibrary').then((module) => module.AssessmentQuestionLibrary),
  ),
  QuizCategoryEdit,
  LinkView,
  SavedItem: screen(() => import('@/news/lists/SaveItem').then((module) => module.SaveItem)),
  PendingApproval: screen(() =>
    import('@/community/moderation/pending/PendingApproval').then((module) => module.PendingApproval),
  ),
  ApprovalHistory: screen(() =>
    import('@/community/moderation/pending/ApprovalHistory').then((module) => module.ApprovalHistory),
  ),
  ReportedPosts: screen(() =>
    import('@/community/moderation/reports/ReportedPosts').then((module) => module.ReportedPosts),
  ),
  ReportedByUsers: screen(() =>
    import('@/community/moderation/reports/ReportedByUsers').then((module) => module.ReportedByUsers),
  ),
  FeedDetails,
  CommunityFeeds,
  CommunityMurmo: screen(() => import('@/community/home/CommunityMurmo').then((module) => module.CommunityMurmo)),
  Team: screen(() => import('@/school/Team').then((module) => module.Team)),
  CommitteeHistory: screen(() =>
    import('@/school/committee/CommitteeHistory').then((module) => module.CommitteeHistory),
  ),
  ViewMore,
  ForumSummary: screen(() => import('@/community/forums/summary/ForumSummary').then((module) => module.ForumSummary)),
  DownloadQueBankHistory: screen(() =>
    import('@/questionbank/pdf/DownloadQueBankHistory').then((module) => module.DownloadQueBankHistory),
  ),
  CommunityLibrary: screen(() =>
    import('@/community/library/CommunityLibrary').then((module) => module.CommunityLibrary),
  ),
  CommunityDetails: screen(() =>
    import('@/community/library/CommunityDetails').then((module) => module.CommunityDetails),
  ),
  GlobalCommunity,
  GlobalForum: screen(() => import('@/community/forums/categories/GlobalForum').then((module) => module.GlobalForum)),
  GlobalForumDetails: screen(() =>
    import('@/community/forums/list/ForumDetails').then((module) => module.ForumDetails),
  ),
  ForumView,
  DownloadQuesBankLibrary: screen(() =>
    import('@/questionbank/pdf/DownloadQuesBankLibrary').then((module) => module.DownloadQuesBankLibrary),
  ),
  SchoolNewsEvents,
  JuniorReporter,
  FeedDetailsDeleted: screen(() =>
    import('@/community/moderation/removed/FeedsDetailsDeleted').then((module) => module.FeedsDetailsDeleted),
  ),
  BandroSummary: screen(() =>
    import('@/community/projects/summary/BandroSummary').then((module) => module.BandroSummary),
  ),
  BandroCategory,
  BandroList,
  BandroDetails,
  NewsletterAppeared: screen(() =>
    import('@/newsletter/issues/attempts/NewsletterAppeared').then((module) => module.NewsletterAppeared),
  ),
  NewsletterAppearedDetails: screen(() =>
    import('@/newsletter/issues/attempts/NewsletterAppearedDetails').then((module) => module.NewsletterAppearedDetails),
  ),
  ContactUs,
  Community: CommunityHome,
  SchoolMagazineSummary: screen(() =>
    import('@/newsletter/magazine/SchoolMagazine').then((module) => module.SchoolMagazine),
  ),
  SchoolMagzineConfig: screen(() =>
    import('@/newsletter/magazine/SchoolMagzineConfig').then((module) => module.SchoolMagzineConfig),
  ),
  SavedMagazine: screen(() => import('@/newsletter/magazine/SaveMagazine').then((module) => module.SaveMagazine)),
} satisfies Screens<AccountRoutes>;
