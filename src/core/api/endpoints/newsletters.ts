import { main, recommend } from './address';

export const newslettersEndpoints = {
  // Newsletter configuration.
  CheckAssemblyConfig: main('/assembly/config/get?instituteId={instituteId}'),
  AssemblyListById: main('/assembly/config/public/list?instituteId={instituteId}&page=0&size=200'),
  AssemblyCreate: main('/assembly/config/public/create'),
  AssemblyEdit: main('/assembly/config/public/update'),
  UpdateNewsLetterConfig: main('/assembly/config/update/newsletter'),
  GetArticleByNewsId: main('/assembly/config/get-by-id?configurationId={id}'),
  SuggestedDailyArticle: main('/daily-news/recommended/data'),
  GetAssemblyNewsByClass: main('/institute-class/assembly-news?instituteId={instituteId}&studentClass={studentClass}'),
  AssociateEmailList: main('/institute/associated-emails?instituteId={instituteId}'),
  CreateTemplate: main('/default-news-letter/create'),
  GetDefaultTemplate: main('/default-news-letter/get?instituteId={instituteId}'),

  // Issued newsletters, Q&A, birthday wishes and flash cards.
  GetDailyNewsList: main(
    '/daily-news/list?instituteId={instituteId}&userId={userId}&fromDate={fromDate}&toDate={toDate}&studentClass={studentClass}&page=0&size=200',
  ),
  GetDailyNews: main('/daily-news/related/articles?slug={1}'),
  DownloadNewsletter: main('/daily-news/download?slug={1}'),
  GetQNA: main('/daily-news/get/qna/data?slug={slug}&userId={userId}'),
  SubmitQNA: main('/entity/submit/save'),
  GetQnaAppearedList: main(
    '/entity/submit/list?instituteId={instituteId}&assemblyNewsId={assemblyNewsId}&studentClass={studentClass}&username={username}&page=0&size=100',
  ),
  GetNewsletterAppearedDetails: main('/daily-news/questions?entityId={entityId}&userId={userId}'),
  BirthDayList: main(
    '/birthday-wish/list?instituteId={instituteId}&studentClass={studentClass}&startTime={startTime}&endTime={endTime}',
  ),
  GetFlashCards: main('/backend/flash-cards/enable-list?title={searchText}&toDate={toDate}&fromDate={fromDate}'),

  // School magazine.
  GetSchoolMagazineSummary: recommend('/magazine/get-school-magazine?instituteId={1}'),
  GetSchoolMagzineList: main('/magazine/config/list?instituteId={instituteId}&page={page}&size={size}'),
  CreateSchoolMagzine: main('/magazine/config/create'),
  UpdateMagzineStatusChange: main('/magazine/config/update-status'),
  CheckMagazineApplicableStatus: main(
    '/magazine/config/is-magazine-applicable?instituteId={instituteId}&userId={userId}',
  ),
  GetSavedMagazineList: main(
    '/backend/post/saved-magazine-data?instituteId={instituteId}&userId={userId}&page={page}&size={size}&additionalDataRequired={additionalDataRequired}&studentClass={studentClass}',
  ),
  AddPostInMagzine: main('/magazine/post/add'),

  // The app, promotions and public pages.
  CheckVersion: main('/app/version/get'),
  GetAuthPromotionData: main('/promotion/get_for_user/?userId={userId}&screenName={screenName}'),
  GetUnAuthPromotionData: main('/backend/promotion/unauth/get_for_user/?userId={userId}&screenName={screenName}'),
  FaqCategory: main('/faq_category/category-with-active-question'),
  SendCallbackMessage: main('/request/callback/create'),
  ContactUs: main('/contactus/create'),
};
