import { ask, askForAny } from '@/core/api/ask';
import { contentOf, readPlainList, readRecord, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { type ConfigContent, type FeatureSwitches, readArticles, readConfigs } from './records';

export const getAssemblyListById = askForAny(
  (instituteId: string | undefined) => ({ url: Apis.AssemblyListById({ instituteId }), credentials: true }),
  (contents) => readConfigs(contentOf(contents)),
);

type ConfigRequest = ConfigContent & { instituteId: string };

export const createAssembly = ask((config: ConfigRequest) => ({
  method: 'POST',
  url: Apis.AssemblyCreate,
  body: config,
  credentials: true,
}));

export const editAssembly = ask((config: ConfigRequest & { id: string }) => ({
  method: 'POST',
  url: Apis.AssemblyEdit,
  body: config,
  credentials: true,
}));

/** Starts a newsletter, or stops it. */
export const updateNewsLetterConfig = ask((id: string, startNewsLetter: boolean) => ({
  method: 'POST',
  url: Apis.UpdateNewsLetterConfig,
  success: 202,
  body: { id, startNewsLetter },
  credentials: true,
}));

export const checkAssemblyConfig = ask(
  (instituteId: string) => ({ url: Apis.CheckAssemblyConfig({ instituteId }), credentials: true }),
  (contents) => readRecord<FeatureSwitches>(contents) ?? {},
);

/** The news categories that some classes get. */
export const getAssemblyByClass = askForAny(
  (request: { instituteId: string; studentClass: readonly string[] }) => ({
    url: Apis.GetAssemblyNewsByClass(request),
    credentials: true,
  }),
  readTexts,
);

export const getAssociateEmails = askForAny(
  (instituteId: string) => ({ url: Apis.AssociateEmailList({ instituteId }), credentials: true }),
  (contents) => readTexts(contents).filter((email) => email.trim()),
);

type SuggestionRequest = { categories: string[]; articleCount: string; startTime: number; endTime: number };

export const suggestedDailyArticle = ask(
  (request: SuggestionRequest) => ({
    method: 'POST',
    url: Apis.SuggestedDailyArticle,
    body: request,
    credentials: true,
  }),
  readArticles,
);

/** The articles that a stored newsletter was chosen from. */
export const getArticleByNewsId = ask(
  (id: string) => ({ url: Apis.GetArticleByNewsId({ id }), credentials: true }),
  (contents) => {
    const stored = readRecord<{ customNewsletterData?: { recommendedData?: unknown } }>(contents);
    return readArticles(stored?.customNewsletterData?.recommendedData);
  },
);

export type BirthdayCandidate = { userId: string; username?: string };

type BirthdayRequest = {
  instituteId: string;
  studentClass: readonly string[];
  startTime: number;
  endTime: number;
};

/** The students of some classes who have their birthday in a period. */
export const getBirthDayList = askForAny(
  (request: BirthdayRequest) => ({ url: Apis.BirthDayList(request), credentials: true }),
  (contents) => readPlainList<BirthdayCandidate>(contents, ({ userId }) => userId),
);
