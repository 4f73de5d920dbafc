import dayjs from 'dayjs';
import { contentOf, listIn, readList, readPlainList } from '@/core/api/contents';
import type { CardPage, FlashCard } from '@/core/navigation/routes';

type ListedCard = FlashCard & { videoAttachment?: CardPage };

const readPages = (contents: unknown) => readPlainList<CardPage>(contents, ({ attachmentUrl }) => attachmentUrl);

/** The video is a card's last page; one without any page has its thumbnail to show. */
export const readFlashCards = (contents: unknown): FlashCard[] =>
  readList<ListedCard>(contentOf(contents), ({ id }) => id, ['thumbnail', 'attachmentList', 'videoAttachment']).map(
    ({ videoAttachment, ...card }) => {
      const pages = readPages([...listIn(card.attachmentList), videoAttachment]);
      return { ...card, attachmentList: pages.length > 0 ? pages : readPages([card.thumbnail]) };
    },
  );

/** The backend's days begin at this time of the device's, in milliseconds. */
const DAY_BEGINS = 18_300_000;

/** As "05 Mar, 2026"; empty when there is no date. */
export const cardDate = (date: number | undefined) => (date ? dayjs(date - DAY_BEGINS).format('DD MMM, YYYY') : '');
