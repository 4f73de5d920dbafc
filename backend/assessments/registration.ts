import type { Attachment } from '../files';
import { refuse } from '../replies';
import { recordIn, textIn } from '../values';
import type { Registration } from './assessment';

/** Finds an uploaded file by the id that a form has sent. */
export type FindFile = (id: unknown) => Attachment | undefined;

/** What a school offers unless an assessment says otherwise. */
export const defaultRegistration: Registration = {
  autoRegistration: false,
  email: true,
  studentClass: false,
  viewResultTocandidate: true,
  candidateAutoRemoval: false,
  promotionAllowed: false,
  title: '',
  description: '',
  candidatePrefix: '',
};

const slugOf = (title: string, id: string) =>
  `${title
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')}-${id.slice(-4)}`;

/** Candidates of other schools register themselves, when the assessment lets them. */
export function readRegistration(value: unknown, id: string, findFile: FindFile) {
  const sent = recordIn(value);
  const className = recordIn(sent.className);
  const registration: Registration = {
    autoRegistration: sent.autoRegistration === true,
    email: sent.email === true,
    studentClass: sent.studentClass === true,
    viewResultTocandidate: sent.viewResultTocandidate === true,
    candidateAutoRemoval: sent.candidateAutoRemoval === true,
    promotionAllowed: sent.promotionAllowed === true,
    title: textIn(sent.title),
    description: textIn(sent.description),
    candidatePrefix: textIn(sent.candidatePrefix),
    className: className.value ? { label: textIn(className.label), value: textIn(className.value) } : undefined,
    bannerAttachment: findFile(sent.bannerAttachmentId),
    attachment: findFile(sent.attachmentId),
  };
  if (!registration.autoRegistration) return registration;
  return { ...registration, slug: textIn(sent.slug) || slugOf(registration.title, id) };
}

/** A draft may still lack what the page of an assessment shows. */
export function checkRegistration({
  autoRegistration,
  title,
  description,
  candidatePrefix,
  bannerAttachment,
}: Registration) {
  if (autoRegistration && !(title && description && candidatePrefix && bannerAttachment)) {
    refuse(400, 'Direct registration needs a title, a prefix, a description and a banner');
  }
}
