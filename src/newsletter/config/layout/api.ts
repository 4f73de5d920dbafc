import { ask, askForAny } from '@/core/api/ask';
import { readRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { NewsletterTemplate, StoredTemplate } from './template';

/** How a school's newsletters look; null while it has not decided. */
export const getDefaultTemplate = askForAny(
  (instituteId: string) => ({ url: Apis.GetDefaultTemplate({ instituteId }), credentials: true }),
  (contents) => readRecord<StoredTemplate>(contents),
);

export const postTemplate = ask((template: NewsletterTemplate & { instituteId: string }) => ({
  method: 'POST',
  url: Apis.CreateTemplate,
  success: 201,
  body: template,
  credentials: true,
}));
