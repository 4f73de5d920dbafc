import { settings } from '@/core/settings';
import { main, recommend } from './address';

export const newsEndpoints = {
  // News lists, reading and saving.
  MLRecomendedNews: recommend('/recommended/news/?userId={userId}&page={page}&size={size}'),
  MLGetFeturedNews: recommend('/users/trending/?userId={userId}&page={page}&size={size}'),
  MLLatestNews: recommend('/users/latest/?userId={userId}&page={page}&size={size}'),
  MLRecentReads: recommend('/users/recent-reads/?userId={userId}&page={page}&size={size}'),
  MLGetNewsBySlug: recommend('/users/get-article-by-slug?userId={userId}&slug={slug}'),
  MLUpdateViewData: recommend('/users/article-view/'),
  MLGetSavedItem: recommend('/users/user-bookmark-details?userId={userId}&page={page}&size={size}'),
  MLPostSaveItem: recommend('/users/user-bookmark/'),
  MLGetSavedPublication: recommend('/users/user-saved-publication/?userId={userId}&page={page}&size={size}'),

  // Publishers, categories and filters.
  MLGetPublication: recommend('/recommended/publication-category/?userId={userId}&eventType={eventType}'),
  MLGetPublicationWiseData: recommend(
    '/recommended/publication-wise-news/?publication={publication}&categories={categories}&page={page}&size={size}&userId={userId}',
  ),
  GetPublicationCount: recommend('/recommended/user-filter-count/?userId={1}'),
  MLGetAllCategory: recommend('/recommended/news-category/?userId={userId}'),
  MLGetAllCategory1: recommend('/recommended/quiz-category-list/?userId={userId}'),
  MLGetAllTrendingCategory: recommend('/recommended/trending-category/?userId={userId}'),
  GetCategoryWiseNews: recommend(
    '/recommended/get-category-wise-news/?userId={userId}&category={category}&publishers={publishers}&page=0&size=100',
  ),
  MLUpdateFilterData: recommend('/users/apply-filter/'),
  SetInitializeUserFilter: recommend('/recommended/user-initialize-filter/'),
  PostCategoryFilter: recommend('/users/category-filter'),

  // Search and reports.
  MLRecomendedSearch: recommend('/recommended/search/?description={description}&page={page}&size={size}'),
  MLSuggestedSearch: recommend('/recommended/suggested-tag/?description={description}&page={page}&size={size}'),
  /** The reader's recent searches; empty where the service offers none. */
  MLGetTopic: settings.RECENT_SEARCH_URL,
  MLPostTopic: recommend('/users/recent-search/'),
  ReportArticle: recommend('/users/user-report-abuse'),

  // Daily news quiz.
  GetReadAndUnreadQuizListByUser: recommend('/users/attempt-quiz'),
  SubmitSelectedQuiz: recommend('/users/start-quiz'),
  SubmitUserAttamtedQuizData: recommend('/users/quiz-submission'),
  GetReviewQuizList: recommend('/users/review?sessionId={sessionId}'),
  CheckQuizEligibility: recommend('/users/quiz-eligibilty?userId={userId}&date={date}'),
  GetCustomizeQuizEligibility: recommend('/users/quiz-customization-user-status'),
  ResetCustomValue: recommend('/recommended/user-initialize-quiz-category/?userId={userId}'),

  // Decks and audio.
  GetDeckCards: recommend('/users/news-deck-category'),
  GetDeckCardsList: recommend('/users/news-deck-category-details'),
  DeckEligibilty: recommend('/users/deck-eligibilty?userId={userId}&eventType={eventType}'),
  CheckAudioEligibiliry: recommend('/recommended/check-audio-eligibilty/?userId={1}'),
  AudioUpdate: recommend('/recommended/audio-update/'),
  CategoryWiseNewsAudio: recommend('/recommended/category-wise-news-audio/?userId={userId}&category={category}'),
  LatestNewsAudio: recommend('/recommended/app-latest-news-audio/'),
  ListenNewsDisplay: main('/app/get/media'),
};
