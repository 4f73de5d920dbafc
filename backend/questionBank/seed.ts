/*
 * Fills an empty bank with data that looks used. Questions come first, from the library, from
 * teachers and as copies that teachers took over; tries and downloads follow, because they are
 * chosen from what the bank then shows to each reader. Rights, levels, answers and dates come from
 * positions in the data and not from chance, so each start gives the same picture, with dates
 * counted back from now.
 */
import { createCandidates } from '../assessments/candidates';
import { uploadHandouts } from '../assessments/handouts';
import { libraryQuestions, mixOptions } from '../assessments/library';
import type { Members } from '../community/members';
import { accounts } from '../data/accounts';
import { adopted, fetched, practised, written } from '../data/questionBank';
import { schoolClasses } from '../data/school/subjects';
import type { Files } from '../files';
import type { People } from '../people';
import { refuse } from '../replies';
import type { Boards } from '../school/boards';
import type { Faculty } from '../school/faculty';
import { findSubject } from '../school/fields';
import { type Bank, type BankQuestion, levels } from './bank';
import { topicsOf } from './filters';

const DAY = 24 * 60 * 60 * 1000;

type Sources = { people: People; members: Members; faculty: Faculty; boards: Boards; files: Files };

/** From easy to hard. Some teachers leave the level out. */
const levelAt = (index: number, count: number) => levels[Math.floor((index * levels.length) / count)] ?? null;

/**
 * A question gets every class whose offers hold its subject with its topic as a chapter; with no
 * such class it stays in the bank but openTo shows it to nobody. Levels repeat in fours: EASY,
 * EASY, MEDIUM, HARD.
 */
function fromLibrary(boards: Boards, attachmentFor: ReturnType<typeof uploadHandouts>): BankQuestion[] {
  const offers = schoolClasses.flatMap((studentClass) => boards.offersFor('board-national', studentClass));
  return libraryQuestions.map(({ id, questionText, options, correctOption, comment, subject, topic }, index) => ({
    id,
    questionText,
    options: options.map(({ question }) => question),
    correctOption,
    comment,
    classNames: offers
      .filter((offer) => offer.subject.name === subject && boards.chaptersOf(offer).some(({ name }) => name === topic))
      .map(({ studentClass }) => studentClass),
    subjectName: subject,
    topicName: topic,
    questionBankLevel: levelAt(index % 4, 4),
    isGlobalVisible: true,
    createTime: Date.UTC(2026, 5, 1),
    attachment: attachmentFor(questionText),
  }));
}

function fromTeachers(faculty: Faculty, now: number): BankQuestion[] {
  return written.flatMap(({ by, studentClass, subject, chapters }, place) => {
    const { userId, instituteId, visibilityPermissions } = faculty.find(`user-${by}`);
    // The chapters' keys are the topic names. The second question of each chapter (index 1) stays
    // private even if its teacher may publish.
    return Object.entries(chapters).flatMap(([topicName, lines], chapter) =>
      lines.map((line, index) => {
        // A line holds the question, the right option and then the wrong ones, split by ' | '.
        // mixOptions gives the options in a new order along with the place of the right one. The
        // id is built from positions, so moving a line in the data changes ids.
        const [questionText = '', right = '', ...wrong] = line.split(' | ');
        return {
          id: `bank-${place + 1}-${chapter + 1}-${index + 1}`,
          questionText,
          ...mixOptions(right, wrong, place + chapter + index),
          classNames: [studentClass],
          subjectName: findSubject(`subject-${subject}`).name,
          topicName,
          questionBankLevel: levelAt(index, lines.length),
          isGlobalVisible: visibilityPermissions.includes('GLOBAL') && index !== 1,
          createTime: now - (70 + ((place * 11 + chapter * 17) % 90)) * DAY,
          instituteId,
          facultyId: userId,
        };
      }),
    );
  });
}

/** Fills the bank: the questions, who has practised, and what was downloaded. */
export function seed(bank: Bank, { people, members, faculty, boards, files }: Sources) {
  const now = Date.now();
  const library = fromLibrary(boards, uploadHandouts(files));
  bank.questions.push(...library, ...fromTeachers(faculty, now));
  // Copies must be added after their originals: both share a key in openTo, where the later one
  // wins, and so the copy stands in for the original in its class.
  for (const { by, studentClass, topic } of adopted) {
    const { userId, instituteId } = faculty.find(`user-${by}`);
    const taken = library.filter(({ topicName }) => topicName === topic);
    bank.questions.push(
      ...taken.map((question) => ({
        ...question,
        id: `${question.id}-${by}`,
        referenceId: question.id,
        classNames: [studentClass],
        isGlobalVisible: false,
        createTime: now - 66 * DAY,
        instituteId,
        facultyId: userId,
      })),
    );
  }

  type Reader = { userId: string; instituteId?: string; studentClass?: string };
  // The place decides the result and the time. Of places 0 to 9, seven are right, and 1, 4 and 7
  // are wrong. A wrong answer is the option after the right one, going round: with four options, 4
  // becomes 1. Times go back 1 to 60 days, and a minute more for each place keeps places 0 and 60
  // apart.
  function practise(reader: Reader, { id, classNames, correctOption, options }: BankQuestion, place: number) {
    const { userId, instituteId, studentClass } = reader;
    const isRight = (place * 7) % 10 < 7;
    bank.tries.push({
      id: `try-${userId}-${id}`,
      questionId: id,
      userId,
      instituteId,
      className: classNames.find((each) => each === studentClass) ?? classNames[0] ?? '',
      answer: isRight ? correctOption : (correctOption % options.length) + 1,
      time: now - (1 + (place % 60)) * DAY - place * 60_000,
    });
  }
  for (const [userId, count] of Object.entries(practised)) {
    const member = members.find(userId) ?? refuse(500, `Nobody is called ${userId}`);
    const { studentClass } = member;
    const open = bank.openTo(member).filter(({ classNames }) => !studentClass || classNames.includes(studentClass));
    // Spreads the tries over the whole list: 100 open questions and a count of 30 give a step of
    // 3, so 0, 3, 6 and on to 87. The count must not exceed the list, or the step is 0.
    const step = Math.floor(open.length / count);
    for (let index = 0; index < count; index += 1) {
      const question = open[index * step];
      if (question) practise(member, question, index);
    }
  }
  const { others } = createCandidates(people);
  // Copies taken over by the school's teachers are among its own questions too. The number of
  // classmates runs 0, 5, 10, 3, 8 and so on, never above 11, so some questions have no tries from
  // them.
  for (const [place, question] of bank.ownOf(accounts.institute.user.id).entries()) {
    const classmates = others.filter(({ studentClass = '' }) => question.classNames.includes(studentClass));
    const few = classmates.slice(0, (place * 5) % 12);
    for (const [index, classmate] of few.entries()) practise(classmate, question, place + index);
  }

  for (const [index, { by, studentClass, topics, questions, daysAgo }] of fetched.entries()) {
    const userId = `user-${by}`;
    const { instituteId } = members.find(userId) ?? {};
    if (!instituteId) refuse(500, `${by} is at no school`);
    // Chosen from what the school can see, as in a real download, so the ids stay ones that
    // bank.find knows.
    const chosen = bank
      .openTo({ instituteId })
      .filter(({ classNames, topicName }) => classNames.includes(studentClass) && topics.includes(topicName))
      .slice(0, questions);
    // Added at the end, so the history shows these in the order of the data, behind whatever is
    // downloaded later. Every second file, from the first on, has the answers.
    bank.downloads.push({
      id: `download-${index + 1}`,
      userId,
      instituteId,
      createTime: now - daysAgo * DAY,
      className: [studentClass],
      subject: chosen[0]?.subjectName ?? '',
      topic: topicsOf(chosen),
      questionIds: chosen.map(({ id }) => id),
      withAnswers: index % 2 === 0,
    });
  }
}
