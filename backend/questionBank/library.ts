/*
 * Offers questions that teachers can take over, and tells whether a school has the library at all.
 * The offer is narrowed in steps: first by who may see a question and where it will be used, then
 * by class, subject and topic, and only then cut to a page.
 */
import type { Hono } from 'hono';
import { accounts } from '../data/accounts';
import { answer, paged } from '../news/replies';
import { required } from '../requests';
import type { Schools } from '../school/schools';
import type { Sessions } from '../sessions';
import type { Bank, BankQuestion } from './bank';
import { fitting, isAsked } from './filters';

/** The forms take every file that comes with a question for a picture. */
const pictureOf = ({ attachment }: BankQuestion) => (attachment?.attachmentType === 'IMAGE' ? attachment : undefined);

const show = (question: BankQuestion) => ({
  questionId: question.id,
  questionText: question.questionText,
  options: question.options,
  correctOption: question.correctOption,
  comment: question.comment,
  attachment: pictureOf(question),
  createTime: question.createTime,
  isGlobalVisible: question.isGlobalVisible,
  questionBankLevel: question.questionBankLevel,
  topicName: question.topicName,
  isSuggestion: true,
});

/** Ready-made questions, which teachers put into their assessments and question banks. */
export function addLibrary(app: Hono, bank: Bank, schools: Schools, { signedIn }: Sessions) {
  // Answers true for a single school, the one of the institute account.
  app.get('/recommend/questionbank/get-institute-adoption-status', signedIn, (context) => {
    const school = schools.find(context.req.query('instituteId'));
    return answer(context, school === accounts.institute.user.id);
  });

  app.get('/recommend/questionbank/get-question-bank-library-suggestion', signedIn, (context) => {
    const school = schools.find(context.req.query('instituteId'));
    required(context.req.query('subject'), 'subject');
    // A bank takes nothing from its own school; an assessment may.
    const isForBank = context.req.query('pageType') === 'QUESTION_BANK';
    // Copies, which carry a referenceId, are left out, so a question is not offered again beside
    // its original. For a bank, a question must be global and from elsewhere; for an assessment, a
    // private one of the own school will do too.
    const offered = bank.questions.filter(({ isGlobalVisible, instituteId, referenceId }) => {
      const isOwn = instituteId === school;
      return !referenceId && (isForBank ? isGlobalVisible && !isOwn : isGlobalVisible || isOwn);
    });
    // Pages are cut after this filter, so each page but the last is full.
    const found = fitting(context, offered).filter(({ topicName }) => isAsked(context, 'topicName', topicName));
    return answer(context, paged(context, found).map(show));
  });
}
