import { randomUUID } from 'node:crypto';
import type { Member } from '../community/members';
import type { Attachment } from '../files';
import { refuse } from '../replies';

export const levels = ['EASY', 'MEDIUM', 'HARD'] as const;
export type Level = (typeof levels)[number];

export type BankQuestion = {
  id: string;
  questionText: string;
  options: string[];
  /** The place of the right option, from 1 on. */
  correctOption: number;
  /** One for a teacher's question; one of the platform suits every class that has its topic. */
  classNames: string[];
  subjectName: string;
  topicName: string;
  questionBankLevel: Level | null;
  isGlobalVisible: boolean;
  createTime: number;
  comment?: string;
  attachment?: Attachment;
  /** None of the platform's own questions. */
  instituteId?: string;
  /** The user id of the teacher who wrote it. */
  facultyId?: string;
  /** The question of the library that it was taken from. */
  referenceId?: string;
};

/** One try at a question in practice. */
export type Try = {
  id: string;
  questionId: string;
  userId: string;
  /** The school of the reader, if there is one. */
  instituteId?: string;
  className: string;
  answer: number;
  time: number;
};

/** A file of questions that somebody has fetched. */
export type Download = {
  id: string;
  userId: string;
  instituteId: string;
  createTime: number;
  className: string[];
  subject: string;
  topic: string[];
  questionIds: string[];
  withAnswers: boolean;
};

export type Bank = ReturnType<typeof createBank>;

/** The questions of the platform and of all teachers, who has practised with them, and what was downloaded. */
export function createBank() {
  const questions: BankQuestion[] = [];
  const tries: Try[] = [];
  const downloads: Download[] = [];
  const find = (id: string) => questions.find((each) => each.id === id) ?? refuse(404, 'No such question');

  return {
    questions,
    tries,
    downloads,
    find,
    /** A school can see what all its people have fetched, a teacher only the own files. */
    downloadsOf: ({ userId, type, instituteId }: Member) =>
      downloads.filter((each) => (type === 'INSTITUTE' ? each.instituteId === instituteId : each.userId === userId)),
    ownOf: (school: string) => questions.filter(({ instituteId }) => instituteId === school),
    /** What somebody can practise and print: what everybody may see, and what the own school keeps to itself. */
    openTo({ instituteId }: Pick<Member, 'instituteId'>) {
      const open = questions.filter(
        (each) => each.isGlobalVisible || (instituteId !== undefined && each.instituteId === instituteId),
      );
      // What a teacher has taken from the library for a class stands there in place of the original, once.
      const taken = new Map(
        open.flatMap((each) => each.classNames.map((name) => [`${each.referenceId ?? each.id} ${name}`, each.id])),
      );
      return open.flatMap((each) => {
        const classNames = each.classNames.filter(
          (name) => taken.get(`${each.referenceId ?? each.id} ${name}`) === each.id,
        );
        return classNames.length > 0 ? { ...each, classNames } : [];
      });
    },
    /** The newest try at each question counts. */
    lastTriesOf(userId: string) {
      const own = tries.filter((each) => each.userId === userId);
      return [...new Map(own.map((each) => [each.questionId, each])).values()];
    },
    add: (question: Omit<BankQuestion, 'id'>) => questions.push({ ...question, id: randomUUID() }),
  };
}
