/*
 * Lets a school or its teachers pick questions, turns the pick into a PDF and keeps a record of
 * it. A client first lists what fits, then sends the chosen ids back, and these are checked
 * against the same open questions and filters before anything is written. The record holds ids and
 * not the file, so a later view or download looks the questions up in the bank again and builds
 * its answer anew.
 */
import { randomUUID } from 'node:crypto';
import type { Context, Hono } from 'hono';
import { writePaper } from '../assessments/download';
import { isGiven, pageOf } from '../community/lists';
import { classes, type Members } from '../community/members';
import { answer, paged } from '../news/replies';
import { refuse, success } from '../replies';
import { required } from '../requests';
import type { Sessions } from '../sessions';
import type { Bank, Download } from './bank';
import { fitting, isAsked, topicsOf } from './filters';

/** Questions as a PDF, and the list of the PDFs of before. */
export function addDownloads(app: Hono, bank: Bank, members: Members, { signedIn }: Sessions) {
  // Spreading the member with the checked instituteId tells the type checker that the school is
  // there, so callers need no test of their own.
  function staff(context: Context) {
    const member = members.actor(context, context.req.query('userId'));
    const { instituteId } = member;
    const isStaff = ['FACULTY', 'INSTITUTE'].includes(member.type);
    return isStaff && instituteId ? { ...member, instituteId } : refuse(403, 'This is for schools and their teachers');
  }

  app.get('/recommend/questionbank/get-download-question-options-list', signedIn, (context) => {
    // A class, subject or topic that the query leaves out shuts nothing out, as isAsked lets
    // everything through then.
    const found = fitting(context, bank.openTo(staff(context))).filter(({ topicName }) =>
      isAsked(context, 'topicName', topicName),
    );
    // The count is of all that fit, not of the page, so a client can tell how many pages there
    // are.
    const shown = found.map(({ id, createTime, questionText }) => ({ _id: id, createTime, questionText }));
    return answer(context, paged(context, shown), { count: found.length });
  });

  async function sendPdf(context: Context, { instituteId, className, subject, topic, ...download }: Download) {
    const [studentClass = ''] = className;
    // Options are counted from 1 in the bank and from 0 on the paper: a correctOption of 2 goes
    // out as 1.
    const data = await writePaper({
      title: `${subject}, class ${classes.indexOf(studentClass) + 1}`,
      school: members.find(instituteId)?.name ?? '',
      facts: [topic.join(', '), `${download.questionIds.length} questions`],
      questions: download.questionIds.map(bank.find).map(({ questionText, options, correctOption, comment }) => ({
        text: questionText,
        options,
        correct: correctOption - 1,
        comment,
      })),
      withAnswers: download.withAnswers,
    });
    return context.body(data, 200, {
      'Content-Type': 'application/pdf',
      'Content-Disposition': `attachment; filename="QB_${studentClass}.pdf"`,
    });
  }

  app.get('/questionBank/download', signedIn, async (context) => {
    const { userId, instituteId } = staff(context);
    const { className, subject, questionsIds, answerRequired } = context.req.query();
    // The Set drops repeated ids but keeps the order of the first mention, which becomes the order
    // in the PDF. As the limit is tested afterwards, one id sent twice counts as one and is
    // refused.
    const ids = [...new Set(required(questionsIds, 'questionsIds').split(',').filter(isGiven))];
    if (ids.length < 2 || ids.length > 20) refuse(400, 'A file holds 2 to 20 questions');
    required(className, 'className');
    required(subject, 'subject');
    const offered = fitting(context, bank.openTo({ instituteId })).filter(({ topicName }) =>
      isAsked(context, 'topic', topicName),
    );
    // Looking in the offered list and not in the whole bank keeps out another school's private
    // questions, and ids that miss the class, subject or topic asked for.
    const chosen = ids.map((id) => offered.find((each) => each.id === id) ?? refuse(400, 'A question does not fit'));
    const download: Download = {
      id: randomUUID(),
      userId,
      instituteId,
      createTime: Date.now(),
      className: [required(className, 'className')],
      subject: required(subject, 'subject'),
      topic: topicsOf(chosen),
      questionIds: ids,
      withAnswers: answerRequired === 'true',
    };
    const reply = await sendPdf(context, download);
    // Recorded only once the PDF is written, so a failure leaves no entry. Putting it in front
    // keeps new downloads ahead of older ones.
    bank.downloads.unshift(download);
    return reply;
  });

  app.get('/questionBank/history', signedIn, (context) =>
    context.json(
      success(pageOf(context, bank.downloadsOf(staff(context)), ({ withAnswers: _, ...download }) => download)),
    ),
  );

  /** One of the files that the account that signed in may see. */
  function known(context: Context) {
    const id = required(context.req.query('id'), 'id');
    // An account may act as several members, so their downloads are joined. Somebody else's id
    // ends in the same 404 as an unknown one.
    const own = members.actorsOf(context).flatMap(bank.downloadsOf);
    return own.find((each) => each.id === id) ?? refuse(404, 'No such download');
  }

  app.get('/questionBank/history/view', signedIn, (context) => {
    const questions = known(context).questionIds.map(bank.find);
    const data = questions.map(({ questionText, options, correctOption }) => ({
      questionText,
      options,
      correctOption,
    }));
    return context.json(success({ data }));
  });

  app.get('/questionBank/history/download', signedIn, (context) => sendPdf(context, known(context)));
}
