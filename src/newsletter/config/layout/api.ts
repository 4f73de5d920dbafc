import { ask } from '@/core/api/ask';
import { readRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { nullIfGone } from '@/core/api/refusal';
import type { NewsletterTemplate, StoredTemplate } from './template';

const NOT_FOUND = 404;

const loadTemplate = ask(
  (instituteId: string) => ({ url: Apis.GetDefaultTemplate({ instituteId }), credentials: true }),
  (contents) => readRecord<StoredTemplate>(contents),
  ({ statusCode, error }) => statusCode === NOT_FOUND || (statusCode === 200 && !error),
);

/** How a school's newsletters look; null while it has not decided. */
export const getDefaultTemplate = (instituteId: string) => loadTemplate(instituteId).catch(nullIfGone);

export const postTemplate = ask((template: NewsletterTemplate & { instituteId: string }) => ({
  method: 'POST',
  url: Apis.CreateTemplate,
  success: 201,
  body: template,
  credentials: true,
}));
