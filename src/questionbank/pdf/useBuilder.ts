import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Apis } from '@/core/api/endpoints';
import type { Session } from '@/core/session';
import { bankUserId, downloadsInstituteId } from '@/core/session/questionBankIds';
import { saveFile } from '@/ui/files/saveFile';
import { useTask } from '@/ui/useTask';
import { getDownloadQuestionOptionsList } from './api';
import { numberError, pdfName } from './choices';
import type { Offer } from './offer';
import { useBankChoices } from './useBankChoices';

const nothing = { className: '', subjectId: '', topicIds: [] as string[] };

/** Finds questions, and makes a file of those that are chosen. */
export function useBuilder(session: Session | undefined) {
  const navigation = useNavigation();
  const [chosen, setChosen] = useState(nothing);
  const [number, setNumber] = useState('');
  const [offer, setOffer] = useState<Offer>();
  const [withAnswers, setWithAnswers] = useState(false);
  const [message, setMessage] = useState('');
  const { busy, run } = useTask(setMessage, { quietOnceLeft: true });
  const choices = useBankChoices(session, chosen.className, chosen.subjectId);

  const subject = choices.subjects.choices?.find(({ value }) => value === chosen.subjectId)?.label ?? '';
  const topics = (choices.topics.choices ?? []).filter(({ value }) => chosen.topicIds.includes(value));
  const request = {
    userId: session && bankUserId(session),
    instituteId: session && downloadsInstituteId(session),
    className: chosen.className,
    subject,
  };
  const topicNames = topics.map(({ label }) => label);

  return {
    choices,
    chosen,
    /** Other questions are meant from now on, and how many has to be said anew. */
    choose(change: Partial<typeof nothing>) {
      setChosen({ ...chosen, ...change });
      setOffer(undefined);
      setNumber('');
    },
    number,
    setNumber: (text: string) => setNumber(text.replace(/[^0-9]/g, '')),
    canApply: subject !== '' && topics.length > 0 && number !== '' && numberError(number) === '',
    apply() {
      Keyboard.dismiss();
      setOffer(undefined);
      run(
        () => getDownloadQuestionOptionsList({ ...request, topicName: topicNames, userType: session?.user?.type }),
        ({ questions, count }) => {
          if (count === 0) return;
          if (count < Number(number))
            return setMessage(`You only have ${count} questions available to download. Please adjust your selection.`);
          setOffer({ questions, count: Number(number), selected: [], topTicked: false });
        },
      );
    },
    offer,
    setOffer,
    withAnswers,
    setWithAnswers,
    download() {
      const address = Apis.DownloadQuestionBankLibrary({
        ...request,
        topic: topicNames,
        answerRequired: withAnswers,
        questionsIds: offer?.selected,
      });
      run(
        () => saveFile(address, pdfName(chosen.className), { asUser: true }),
        (outcome) => {
          if (outcome === 'opened') navigation.goBack();
        },
      );
    },
    busy,
    message,
    setMessage,
  };
}

export type Builder = ReturnType<typeof useBuilder>;
