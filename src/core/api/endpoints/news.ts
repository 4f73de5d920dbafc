import { main, recommend } from './address';

export const newsEndpoints = {
  // News lists, reading and saving.
  MLRecomendedNews: recommend('/recommended/news/'),
  MLGetFeturedNews: recommend('/users/trending/?userId={userId}&page={page}&size={size}'),
  MLLatestNews: recommend('/users/latest/?userId={userId}&page={page}&size={size}'),
  MLRecentReads: recommend('/users/recent-reads/'),
  MLGetNewsBySlug: recommend('/users/get-article-by-slug'),
  MLUpdateViewData: recommend('/users/article-view/'),
  MLGetSavedItem: recommend('/users/user-bookmark-details'),
  MLPostSaveItem: recommend('/users/user-bookmark/'),
  MLGetSavedPublication: recommend('/users/user-saved-publication/'),

  // Publishers, categories and filters.
  MLGetPublication: recommend('/recommended/publication-category'),
  MLGetPublicationWiseData: recommend('/recommended/publication-wise-news/'),
  GetPublicationCount: recommend('/recommended/user-filter-count/?userId={1}'),
  MLGetAllCategory: recommend('/recommended/news-category'),
  MLGetAllCategory1: recommend('/recommended/quiz-category-list'),
  MLGetAllTrendingCategory: recommend('/recommended/trending-category'),
  GetCategoryWiseNews: recommend(
    '/recommended/get-category-wise-news/?userId={userId}&category={category}&publishers={publishers}&page=0&size=100',
  ),
  MLUpdateFilterData: recommend('/users/apply-filter/'),
  SetInitializeUserFilter: recommend('/recommended/user-initialize-filter/'),
  PostCategoryFilter: recommend('/users/category-filter'),

  // Search and reports.
  MLRecomendedSearch: recommend('/recommended/search/'),
  MLSuggestedSearch: recommend('/recommended/suggested-tag/'),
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
