/*
 * Builds the subjects and chapters that each board offers to each class, and serves them.
 * `createBoards` fills two lists in memory, offers and chapters, tied together by `offerId`, and
 * returns the functions that search them. The routes in `addBoards` go through these functions,
 * and a chapter added there can be found by `findChapter` straight away.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { boards as boardData } from '../data/regions';
import { schoolClasses, subjectData } from '../data/school/subjects';
import { refuse, reply, success } from '../replies';
import { readFields, required } from '../requests';
import type { Sessions } from '../sessions';
import type { Schools } from './schools';

export type Subject = { id: string; name: string };
/** A subject as a board offers it to one class. */
type Offer = { id: string; boardId: string; studentClass: string; subject: Subject };
/**
 * `offerId` ties it to one board, class and subject at once, so equal names under different offers
 * are separate chapters.
 */
type Chapter = { id: string; name: string; offerId: string };

export type Boards = ReturnType<typeof createBoards>;

/**
 * Keeps the order of `subjectData`, because `createBoards` picks a subject by its index there.
 */
export const subjects: Subject[] = subjectData.map(({ key, name }) => ({ id: `subject-${key}`, name }));

/** The chapters change with classes 6, 9 and 11. */
const stageOf = (studentClass: string) =>
  ['SIX', 'NINE', 'ELEVEN'].filter((first) => schoolClasses.indexOf(studentClass) >= schoolClasses.indexOf(first))
    .length;

export function createBoards() {
  const offers: Offer[] = [];
  const chapters: Chapter[] = [];
  for (const { id: boardId } of boardData) {
    for (const studentClass of schoolClasses) {
      for (const [index, { key, missingAt, chapters: stages }] of subjectData.entries()) {
        // Classes before SIX use the first list of chapters, those from SIX the second, from NINE
        // the third and from ELEVEN the fourth.
        const names = stages[stageOf(studentClass)];
        const subject = subjects[index];
        // A subject without chapters at this stage is not offered to the class, nor one that the
        // board lacks.
        if (!names || !subject || missingAt === boardId) continue;
        // The id is built from its parts and so stays the same after a restart as long as the data
        // does: board 'b1', class 'SIX' and key 'art' give 'b1-six-art'.
        const id = `${boardId}-${studentClass.toLowerCase()}-${key}`;
        offers.push({ id, boardId, studentClass, subject });
        // Chapters are numbered from 1: 'Light; Sound' gives ids ending in -1 and -2.
        chapters.push(...names.split('; ').map((name, place) => ({ id: `${id}-${place + 1}`, name, offerId: id })));
      }
    }
  }

  // An unknown board is refused, but a class that the board offers nothing to gives an empty list.
  const offersFor = (boardId: string | undefined, studentClass: string | undefined) => {
    const board = required(boardId, 'boardId');
    const asked = required(studentClass, 'studentClass');
    if (!boardData.some(({ id }) => id === board)) refuse(404, 'No such board');
    return offers.filter((offer) => offer.boardId === board && offer.studentClass === asked);
  };

  return {
    offersFor,
    // The subject's id is required first, so it is the one reported when several values are
    // missing.
    offer(boardId?: string, studentClass?: string, subjectId?: string) {
      const asked = required(subjectId, 'subjectId');
      const found = offersFor(boardId, studentClass).find(({ subject }) => subject.id === asked);
      return found ?? refuse(404, 'The board does not offer this subject to the class');
    },
    findOffer: (id: string) => offers.find((offer) => offer.id === id) ?? refuse(400, 'No such subject of the board'),
    /** With the subject that it belongs to. */
    findChapter(id: string) {
      const chapter = chapters.find((each) => each.id === id) ?? refuse(400, 'No such topic of the board');
      // The chapter is copied, so adding `offer` does not change the stored one. By its type the
      // offer may be undefined, which callers have to allow for.
      return { ...chapter, offer: offers.find((offer) => offer.id === chapter.offerId) };
    },
    chaptersOf: (offer: Offer) => chapters.filter(({ offerId }) => offerId === offer.id),
    // Names have to differ within one offer, without regard to case: 'light' is refused beside
    // 'Light'. Returns the id of the new chapter.
    addChapter(offer: Offer, name: string) {
      const isKnown = chapters.some(
        (each) => each.offerId === offer.id && each.name.toLowerCase() === name.toLowerCase(),
      );
      if (isKnown) refuse(409, 'The subject has a topic of this name already');
      const id = randomUUID();
      chapters.push({ id, name, offerId: offer.id });
      return id;
    },
  };
}

/** What the education boards offer: subjects for each class, with their chapters. */
export function addBoards(app: Hono, boards: Boards, schools: Schools, { signedIn }: Sessions) {
  app.get('/board/class/subject/available_list', signedIn, (context) => {
    const boardId = context.req.query('boardId');
    // Classes for which the board has no subject are left out.
    return context.json(success(schoolClasses.filter((each) => boards.offersFor(boardId, each).length > 0)));
  });

  app.get('/board/class/subject/list', signedIn, (context) => {
    const { boardId, studentClass } = context.req.query();
    const offers = boards.offersFor(boardId, studentClass);
    // `id` names the offer and `subjectId` the subject, which is the same across boards and
    // classes.
    return context.json(
      success(offers.map(({ id, subject }) => ({ id, subjectId: subject.id, subjectName: subject.name }))),
    );
  });

  app.get('/board/class/subject/chapter/list', signedIn, (context) => {
    const { boardId, studentClass, subjectId } = context.req.query();
    const chapters = boards.chaptersOf(boards.offer(boardId, studentClass, subjectId));
    return context.json(success(chapters.map(({ id, name }) => ({ id, name }))));
  });

  app.post('/board/class/subject/chapter/save', signedIn, async (context) => {
    const { boardId, creatorId, name, studentClass, subjectId } = await readFields(context);
    // Called for its check on the creator before anything is looked up or added; the result is not
    // used.
    schools.employer(creatorId, 'creatorId');
    const offer = boards.offer(boardId, studentClass, subjectId);
    // Trimmed before the check, so a name of spaces counts as missing.
    return reply(context, 201, boards.addChapter(offer, required(name?.trim(), 'name')));
  });
}
