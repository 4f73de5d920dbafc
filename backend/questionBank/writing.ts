/*
 * Takes a batch of new questions for one topic, checks it and adds it to the bank. The checks run
 * from the author's rights and the chosen place, through the texts of the questions, to the
 * topic's own class and subject. All of them come before the first `bank.add`, so a refused batch
 * leaves nothing behind.
 */
import type { Hono } from 'hono';
import type { Members } from '../community/members';
import type { Files } from '../files';
import { answer } from '../news/replies';
import { readRecord } from '../requests';
import type { Boards } from '../school/boards';
import type { Faculty, FacultyMember } from '../school/faculty';
import type { Sessions } from '../sessions';
import { numberIn, recordIn, recordsIn, textIn, textsIn } from '../values';
import { type Bank, levels } from './bank';

type Sent = Record<string, unknown>;

/** What is wrong with a question, if anything is. */
function problemOf({ questionText, options, correctOption, answerKey }: Sent) {
  // Trimmed and lowercased for comparing only: ' Paris' and 'paris' count as the same option,
  // while the bank gets the texts as they were sent.
  const texts = textsIn(options).map((each) => each.trim().toLowerCase());
  const place = numberIn(correctOption);
  if (typeof questionText !== 'string' || questionText === '') return 'Please enter question';
  if (texts.length < 2) return 'Minimum two options are required';
  if (texts.length > 4) return 'A question has four options at most';
  if (texts.includes('')) return 'Please enter option';
  if (new Set(texts).size < texts.length) return 'Options should be unique';
  // The place counts from 1 and has to agree with the letter: place 2 needs a second option and
  // the key 'B'. Place 0 looks at index -1, finds nothing and is refused.
  if (!texts[place - 1] || 'ABCD'[place - 1] !== answerKey) return 'Please select the correct option';
  return undefined;
}

function problemOfAll(questions: Sent[]) {
  // Spaces and case do not make a question different: 'What is 2 + 2?' and 'what is 2+2?' clash.
  // `String` keeps a missing text from throwing here, and `problemOf` reports it later.
  const texts = questions.map(({ questionText }) => String(questionText).replace(/\s/g, '').toLowerCase());
  if (questions.length === 0) return 'Please add question';
  if (new Set(texts).size < texts.length) return 'Question should be unique';
  // Gives the first problem in the order of the questions, or undefined when all of them pass.
  return questions.map(problemOf).find(Boolean);
}

type Surroundings = { bank: Bank; members: Members; faculty: Faculty; boards: Boards; files: Files };

/** Teachers write questions for one class, subject and topic at a time. */
export function addWriting(app: Hono, { bank, members, faculty, boards, files }: Surroundings, { signedIn }: Sessions) {
  /** An uploaded file, by the address that it was given. */
  const fileAt = (address: unknown) => {
    // '/files/ab12/photo.png' gives 'ab12'. An address of another form gives no id, and the
    // question is then stored without an attachment.
    const [, id] = textIn(address).match(/\/files\/([^/]+)\//) ?? [];
    return id ? files.find(id) : undefined;
  };

  // Gives the first problem with the permission, class, subject or topic. The subject is looked up
  // within the class that was found, so the class has to be checked first.
  function problemOfPlace(sent: Sent, { classSectionSubjectList, questionBankPermissions }: FacultyMember) {
    if (!questionBankPermissions.includes('CREATE')) return 'Your school has not allowed you to create question banks';
    const taught = classSectionSubjectList.find(({ studentClass }) => studentClass === sent.className);
    if (!taught) return 'Please select class';
    if (!taught.subjects.some(({ id }) => id === sent.subjectId)) return 'Please select subject';
    return textIn(sent.topicId) ? undefined : 'Please select a topic';
  }

  app.post('/recommend/questionbank/user-question-bank-create', signedIn, async (context) => {
    const sent = await readRecord(context);
    const author = faculty.find(members.actor(context, textIn(sent.userId)).userId);
    const questions = recordsIn(sent.questionAnsConfig);
    // The questions are looked at only when the place has no problem, so one message goes back at
    // a time.
    const problem = problemOfPlace(sent, author) ?? problemOfAll(questions);
    // The app shows what stands in `data`.
    if (problem) return context.json({ status: 400, data: problem, message: problem }, 400);
    const { name, offer } = boards.findChapter(textIn(sent.topicId));
    // Having a topic is not enough: it could come from a class or subject that the author does not
    // teach. Class and subject were checked against the author's list, and this ties the topic to
    // them.
    if (!offer || offer.studentClass !== sent.className || offer.subject.id !== sent.subjectId) {
      const message = 'This topic belongs to another class or subject';
      return context.json({ status: 400, data: message, message }, 400);
    }
    // One time for the whole batch, so its questions stay together when sorted by age.
    const createTime = Date.now();
    for (const question of questions.map(recordIn)) {
      // Only the comment and the id are taken over from the question referred to. An unknown id
      // leaves both empty and is no error.
      const reference = bank.questions.find(({ id }) => id === question.referenceId);
      bank.add({
        questionText: String(question.questionText),
        options: textsIn(question.options),
        correctOption: numberIn(question.correctOption),
        classNames: [offer.studentClass],
        subjectName: offer.subject.name,
        topicName: name,
        questionBankLevel: levels.find((each) => each === question.questionBankLevel) ?? null,
        isGlobalVisible: question.isGlobalVisible === true && author.visibilityPermissions.includes('GLOBAL'),
        createTime,
        comment: reference?.comment,
        attachment: fileAt(question.attachmentUrl),
        instituteId: author.instituteId,
        facultyId: author.userId,
        referenceId: reference?.id,
      });
    }
    return answer(context, 'Question bank created successfully');
  });
}
