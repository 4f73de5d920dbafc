import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { retryMissing } from '@/core/api/retryMissing';
import { useLoad } from '@/core/api/useLoad';
import type { Session } from '@/core/session/readers';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { resetSelections, setClasses } from '@/core/store/selections';
import { getQuestionBankSubjectByClass } from '../api';
import { getMcqFilterList, getQuestionBankFilter, getQuestionBankTopicByClass } from './api';
import { startClasses, toggledKeepingOne } from './practiceRules';
import type { PracticeReader } from './records';

const none: readonly string[] = [];
const keepLast = true;

/** What is ticked in the filters; everything until somebody unticks something. */
type Ticks = { subjects?: readonly string[]; topics?: readonly string[] };

/** The questions of the chosen class, subjects and topics. Each choice begins with all that the one before it leaves. */
export function usePracticeFilter(session: Session | undefined, reader: PracticeReader) {
  const dispatch = useAppDispatch();
  const { classes: picked, facultyId } = useAppSelector(({ selections }) => selections);
  const [ticks, setTicks] = useState<Ticks>({});
  const enabled = reader.userId !== undefined;

  const classes = useLoad(['practice classes', reader], () => getQuestionBankFilter(reader.userId), { enabled });
  const offered = classes.data ?? none;
  const chosenClasses = picked.length > 0 ? picked : startClasses(session?.user, offered);
  const className = chosenClasses.length === offered.length ? 'ALL' : chosenClasses.join(',');

  const subjects = useLoad(
    ['practice subjects', reader, className],
    () => getQuestionBankSubjectByClass({ ...reader, className }),
    { enabled: classes.data !== undefined, keepLast },
  );
  const chosenSubjects = ticks.subjects ?? ((!subjects.outdated && subjects.data) || none);

  const topics = useLoad(
    ['practice topics', reader, className, chosenSubjects],
    () => getQuestionBankTopicByClass({ ...reader, className, subject: chosenSubjects }),
    { enabled: chosenSubjects.length > 0, keepLast },
  );
  const chosenTopics = ticks.topics ?? ((!topics.outdated && topics.data) || none);

  const questions = useLoad(
    ['practice questions', reader, className, chosenSubjects, chosenTopics, facultyId],
    () => getMcqFilterList({ ...reader, className, subject: chosenSubjects, topic: chosenTopics, facultyId }),
    { enabled: chosenSubjects.length > 0 && chosenTopics.length > 0, keepLast },
  );

  const reset = useCallback(() => {
    setTicks({});
    dispatch(resetSelections());
  }, [dispatch]);
  useFocusEffect(reset);

  const loads = [classes, subjects, topics, questions];
  const waiting = !session || loads.some(({ loading, outdated, data }) => loading && (outdated || !data));
  const isFound = chosenSubjects.length > 0 && chosenTopics.length > 0;

  return {
    questions: isFound || waiting ? questions.data : undefined,
    waiting,
    retry: retryMissing(loads),
    reset() {
      reset();
      void classes.reload();
    },
    // Names are missing until they are known.
    classes: {
      names: classes.data,
      chosen: chosenClasses,
      choose(name: string) {
        setTicks({});
        dispatch(setClasses([name]));
      },
    },
    subjects: {
      names: subjects.data,
      chosen: subjects.outdated ? none : chosenSubjects,
      outdated: subjects.outdated,
      toggle: (name: string) => setTicks({ subjects: toggledKeepingOne(subjects.data ?? none, chosenSubjects, name) }),
    },
    topics: {
      // Without a subject there is none.
      names: subjects.data?.length ? topics.data : subjects.data,
      chosen: chosenTopics,
      outdated: topics.outdated,
      toggle: (name: string) =>
        setTicks({ ...ticks, topics: toggledKeepingOne(topics.data ?? none, chosenTopics, name) }),
    },
  };
}
