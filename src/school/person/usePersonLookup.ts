import { useEffect } from 'react';
import { useUserLookup } from '../useUserLookup';
import { knownDetails, type PersonValues } from './personRules';

type PersonForm = { values: PersonValues; change: (part: Pick<PersonValues, 'known'>) => void };

/**
 * Fills in whom the form's e-mail address belongs to, while it is typed.
 * Gives a function that asks again for the same address. Mount the form anew at each opening.
 */
export function usePersonLookup({ values, change }: PersonForm) {
  const { person, lookAgain } = useUserLookup(values.email);
  useEffect(() => change({ known: knownDetails(person) }), [person, change]);
  return lookAgain;
}
