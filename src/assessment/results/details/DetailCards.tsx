/*
 * Lays out a loaded assessment from top to bottom: whom it is for, a card for each question, then
 * the schedule and the marks. Dates and durations are turned into pairs of label and value here,
 * so FactsCard need not know what they mean. Which question is open is the one state kept; editing
 * and viewing an answer are passed on to the parent.
 */
import { useState } from 'react';
import { plainDate } from '@/core/text/dates';
import { startOf } from '../../startOf';
import type { AssessmentDetail, Explanation } from '../records';
import { ClassesCard } from './ClassesCard';
import { durationText, timeText } from './detailTexts';
import { FactsCard } from './FactsCard';
import { QuestionCard } from './QuestionCard';

type DetailCardsProps = {
  detail: AssessmentDetail;
  fromNews: boolean;
  onEdit?: () => void;
  onViewAnswer: (question: Explanation) => void;
};

/** All there is to know about an assessment. One question at a time is open. */
export function DetailCards({ detail, fromNews, onEdit, onViewAnswer }: DetailCardsProps) {
  // Holds an id and not a flag in each card, so opening a second question closes the first.
  // Pressing the open one sets it back to undefined.
  const [opened, setOpened] = useState<string>();
  const { questionResponseList: questions = [], endDate, startTime, durationHours } = detail;
  // Without a marks configuration the right answer keeps its row with no value, and the other two
  // rows are left out.
  const { correctAnswer, wrongAnswer, wrongAnswerConfiguration, skippedAnswer, skippedAnswerConfiguration } =
    detail.marksConfiguration ?? {};

  return (
    <>
      <ClassesCard detail={detail} fromNews={fromNews} onEdit={onEdit} />
      {questions.map((question, place) => (
        <QuestionCard
          key={question.id}
          question={question}
          number={place + 1}
          open={question.id === opened}
          onToggle={() => setOpened(question.id === opened ? undefined : question.id)}
          onViewAnswer={() => onViewAnswer(question)}
        />
      ))}
      <FactsCard
        title="Schedule Assessment"
        facts={[
          ['Start Date', plainDate(startOf(detail))],
          ['End Date', plainDate(endDate)],
          ['Start Time', timeText(startTime)],
          ['Duration', durationText(durationHours)],
        ]}
      />
      <FactsCard
        title="Marks Configuration"
        facts={[
          ['Right Answer Mark', correctAnswer],
          ...(wrongAnswerConfiguration ? [['Wrong Answer Mark', wrongAnswer] as const] : []),
          ...(skippedAnswerConfiguration ? [['Skipped Answer Mark', skippedAnswer] as const] : []),
        ]}
      />
    </>
  );
}
