import type { Hono } from 'hono';
import { flashCards } from '../data/flashCards';
import { fileOf, writeDocument } from '../documents';
import { refuse, success } from '../replies';

const FILM = '/images/community/boat-race.mp4';

const slugOf = (title: string) => title.toLowerCase().replace(/\W+/g, '-').replace(/^-|-$/g, '');

/** What is worth remembering, in a few words and pictures: open to everybody. */
export function addFlashCards(app: Hono) {
  const cards = flashCards.map(({ title, age, picture, facts, hasFilm }) => {
    const slug = slugOf(title);
    const date = new Date();
    date.setDate(date.getDate() - age);
    const page = (number: number) => ({
      id: `${slug}-${number}`,
      attachmentType: 'IMAGE',
      attachmentUrl: `/images/flash-cards/${slug}/${number}.jpg`,
    });
    return {
      id: `flash-card-${slug}`,
      title,
      slug,
      date: date.setHours(9, 0, 0, 0),
      thumbnail: { id: `${slug}-cover`, attachmentType: 'IMAGE', attachmentUrl: `/images/${picture}.webp` },
      attachmentList: facts.map((_, index) => page(index + 1)),
      videoAttachment: hasFilm ? { id: `${slug}-film`, attachmentType: 'VIDEO', attachmentUrl: FILM } : undefined,
    };
  });

  app.get('/backend/flash-cards/enable-list', (context) => {
    const { title = '', fromDate, toDate } = context.req.query();
    const [from, to] = [Number(fromDate) || 0, Number(toDate) || Number.POSITIVE_INFINITY];
    const words = title.trim().toLowerCase();
    const content = cards.filter(
      (card) => card.title.toLowerCase().includes(words) && card.date >= from && card.date <= to,
    );
    return context.json(success({ content, totalElements: content.length }));
  });

  const drawn = new Map<string, Promise<Uint8Array<ArrayBuffer>>>();

  app.get('/images/flash-cards/:slug/:page', async (context) => {
    const { slug, page } = context.req.param();
    const card = flashCards.find(({ title }) => slugOf(title) === slug) ?? refuse(404, 'No such flash card');
    const number = Number(page.replace('.jpg', ''));
    const fact = card.facts[number - 1] ?? refuse(404, 'No such page');
    const drawing =
      drawn.get(`${slug}/${number}`) ??
      writeDocument('flashCards/page.mjs', {
        ...card,
        picture: fileOf(`images/${card.picture}.webp`),
        fact,
        place: `${number} / ${card.facts.length}`,
      });
    drawn.set(`${slug}/${number}`, drawing);
    return context.body(await drawing, 200, { 'Content-Type': 'image/jpeg', 'Cache-Control': 'max-age=3600' });
  });
}
