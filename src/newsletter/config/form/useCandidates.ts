import { useEffect, useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import type { Choice } from '@/ui/form/ChoiceField';
import { type BirthdayCandidate, getBirthDayList } from '../api';
import { choicesOf } from './choices';
import { periodOf } from './toRequest';
import type { NewsletterValues } from './values';

const candidateChoice = ({ userId, username }: BirthdayCandidate) => ({
  value: userId,
  label: username ?? 'Candidate',
});

/** The students whose birthday falls into the days of a custom newsletter's news. */
export function useCandidates(values: NewsletterValues, instituteId: string) {
  const request = { instituteId, studentClass: values.classes, ...periodOf(values) };
  const candidates = useLoad(['birthday candidates', request], () => getBirthDayList(request));
  const { choices, notice } = choicesOf(candidates, candidateChoice, 'candidates');

  // Who is chosen stays so when other days or classes are, and keeps the name.
  const [met, setMet] = useState<readonly Choice[]>([]);
  const { data } = candidates;
  useEffect(() => {
    if (data) setMet((before) => [...data.map(candidateChoice), ...before]);
  }, [data]);

  return { choices, notice, known: [...met, ...values.candidateIds.map((userId) => candidateChoice({ userId }))] };
}
