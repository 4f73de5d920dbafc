/*
 * Serves questions for practice, marks the answers and reports how a reader has done. The filter
 * routes narrow the choice from class to subject, topic and teacher, and the question list then
 * applies the same filters without giving the right option away. An answer is added to the bank's
 * tries, and score, count and history are worked out from those on each request, with only the
 * last try at a question counting.
 */
import { randomUUID } from 'node:crypto';
import type { Context, Hono } from 'hono';
import { isGiven } from '../community/lists';
import type { Member, Members } from '../community/members';
import { answer, paged } from '../news/replies';
import { refuse } from '../replies';
import { readFields, required } from '../requests';
import type { Sessions } from '../sessions';
import type { Bank, BankQuestion } from './bank';
import { classesOf, fitting, isAsked, isClassAsked, subjectsOf, topicsOf } from './filters';

/**
 * What a right answer is worth at each level.
 */
const points = { EASY: 1, MEDIUM: 2, HARD: 3 };

/** Questions to practise with, each answered by itself. */
export function addPractice(app: Hono, bank: Bank, members: Members, { signedIn }: Sessions) {
  const reader = (context: Context) => members.actor(context, context.req.query('userId'));
  /** A school asks about its own questions, everybody else about what they can practise. */
  const questionsFor = (member: Member) =>
    member.type === 'INSTITUTE' && member.instituteId ? bank.ownOf(member.instituteId) : bank.openTo(member);

  app.get('/recommend/questionbank/mcq-filter', signedIn, (context) =>
    answer(context, [{ className: classesOf(bank.openTo(reader(context))) }]),
  );

  app.get('/recommend/questionbank/get-subjects-by-class', signedIn, (context) =>
    answer(context, subjectsOf(questionsFor(reader(context)).filter((each) => isClassAsked(context, each)))),
  );

  // The subject is read from the field 'subjects' here, while the question list below reads
  // 'subject'.
  app.get('/recommend/questionbank/get-topics-by-subjects', signedIn, (context) =>
    answer(context, topicsOf(fitting(context, questionsFor(reader(context)), 'subjects'))),
  );

  app.get('/recommend/questionbank/get-faculties-by_class', signedIn, (context) => {
    const open = bank.openTo(reader(context)).filter((each) => isClassAsked(context, each));
    const search = context.req.query('search');
    // Questions of the platform have no facultyId, and an id may belong to no member. Both become
    // an empty list, which flatMap drops, and the Set names each teacher once.
    const teachers = [...new Set(open.flatMap(({ facultyId }) => facultyId ?? []))]
      .flatMap((id) => members.find(id) ?? [])
      .filter(({ name }) => !isGiven(search) || name.toLowerCase().includes(search.toLowerCase()));
    return answer(
      context,
      paged(context, teachers).map(({ userId, name, instituteId, profileImage }) => ({
        userId,
        userName: name,
        instituteName: members.find(instituteId)?.name,
        attachmentUrl: profileImage,
      })),
    );
  });

  /** The class that a question is practised for: one that was asked for, the reader's own if it can be. */
  function classFor(context: Context, { classNames }: BankQuestion, { studentClass = '' }: Member) {
    // A question may suit several classes. For one of SEVEN and EIGHT with both asked for, a
    // reader in EIGHT gets EIGHT, and a reader in neither gets SEVEN, the first.
    const asked = classNames.filter((each) => isAsked(context, 'className', each));
    return asked.includes(studentClass) ? studentClass : asked[0];
  }

  app.get('/recommend/questionbank/get-mcq-data', signedIn, (context) => {
    const member = reader(context);
    // A question without a teacher counts as '', so it stays in when all teachers are asked for
    // and drops out when one is named.
    const found = fitting(context, bank.openTo(member)).filter(
      ({ topicName, facultyId = '' }) =>
        isAsked(context, 'topic', topicName) && isAsked(context, 'facultyId', facultyId),
    );
    return answer(
      context,
      paged(context, found).map((question) => ({
        id: question.id,
        questionId: question.id,
        questionText: question.questionText,
        options: question.options,
        className: classFor(context, question, member),
        subjectName: question.subjectName,
        topicName: question.topicName,
        questionBankLevel: question.questionBankLevel,
        questionInstituteRefId: question.instituteId ?? null,
      })),
    );
  });

  app.post('/recommend/questionbank/mcq-answer', signedIn, async (context) => {
    const { userId, questionId, className, userSelectAnswer } = await readFields(context);
    const member = members.actor(context, userId);
    const question = bank.find(required(questionId, 'questionId'));
    // The id comes from the client and find searches the whole bank, so the right to see the
    // question is checked here again.
    const isOpen = question.isGlobalVisible || question.instituteId === member.instituteId;
    if (!isOpen) refuse(403, 'This question is for another school');
    const chosen = Number(required(userSelectAnswer, 'userSelectAnswer'));
    // Options count from 1. With three of them, 1 to 3 pass, while 0, 4 or a word that is no
    // number finds nothing in the list and is refused.
    if (!question.options[chosen - 1]) refuse(400, 'No such option');
    // The class must be one that the question is for, since the history later filters by the class
    // kept with the try.
    const known = question.classNames.find((each) => each === className) ?? refuse(400, 'No such class');
    // Tries are only added, never replaced. lastTriesOf lets a later one win by its place in the
    // list, so new ones must go to the end.
    bank.tries.push({
      id: randomUUID(),
      questionId: question.id,
      userId: member.userId,
      instituteId: member.instituteId,
      className: known,
      answer: chosen,
      time: Date.now(),
    });
    const { correctOption } = question;
    return answer(context, chosen === correctOption ? 'Correct Answer' : 'Wrong Answer', { answer: correctOption });
  });

  // A question has to stay in the bank as long as a try points to it: find refuses an unknown id,
  // and the whole score or history would fail with it.
  const answeredBy = ({ userId }: Member) =>
    bank.lastTriesOf(userId).map((attempt) => ({ attempt, question: bank.find(attempt.questionId) }));

  app.get('/recommend/questionbank/get-mcq-score', signedIn, (context) => {
    const answered = answeredBy(reader(context));
    const right = answered.filter(({ attempt, question }) => attempt.answer === question.correctOption);
    // A question without a level counts as EASY. Right answers at EASY, HARD and no level give 1 +
    // 3 + 1 = 5; wrong ones take nothing away.
    const scores = right.map(({ question }) => points[question.questionBankLevel ?? 'EASY']);
    return answer(context, [
      {
        totalAttempted: answered.length,
        totalCorrect: right.length,
        wrong: answered.length - right.length,
        totalScore: scores.reduce((sum, score) => sum + score, 0),
      },
    ]);
  });

  app.get('/recommend/questionbank/get-user-attampted-questions-count', signedIn, (context) =>
    answer(context, answeredBy(reader(context)).length),
  );

  app.get('/recommend/questionbank/get-user-attampted-questions-list', signedIn, (context) => {
    // Sorting is needed because the Map in lastTriesOf leaves a question at the place of its first
    // try, even when a newer one has taken over the value.
    const answered = answeredBy(reader(context)).sort((one, other) => other.attempt.time - one.attempt.time);
    // Taken before the filter below, so the choices of class and subject stay complete whichever
    // of them is asked for.
    const pairs = answered.map(({ attempt, question }) => ({
      className: attempt.className,
      subject: question.subjectName,
    }));
    const found = answered.filter(
      ({ attempt, question }) =>
        isAsked(context, 'className', attempt.className) && isAsked(context, 'subjectName', question.subjectName),
    );
    // The text key makes equal pairs one; as objects, two pairs with the same content would still
    // count as different.
    return answer(context, [
      {
        filter_data: [...new Map(pairs.map((pair) => [`${pair.className} ${pair.subject}`, pair])).values()],
        attempt_questions: paged(context, found).map(({ attempt, question }) => ({
          _id: attempt.id,
          questionText: question.questionText,
          options: question.options,
          userSelectedAnswer: attempt.answer,
          correctOption: question.correctOption,
          createTime: attempt.time,
          attachment: question.attachment?.attachmentUrl,
        })),
      },
    ]);
  });
}
