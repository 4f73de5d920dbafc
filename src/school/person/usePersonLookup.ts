import { useEffect, useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { useTypingPause } from '@/ui/useTypingPause';
import { findUserByEmail } from './api';
import { knownDetails, type PersonValues } from './personRules';

type PersonForm = { values: PersonValues; change: (part: Pick<PersonValues, 'known'>) => void };

/**
 * Fills in whom the form's e-mail address belongs to, while it is typed.
 * Gives a function that asks again for the same address.
 * An emptied field keeps the person found before: mount the form anew at each opening.
 */
export function usePersonLookup({ values, change }: PersonForm) {
  const wanted = values.email.trim().toLowerCase();
  const [address, setAddress] = useState('');

  useTypingPause(wanted, () => wanted && setAddress(wanted));

  const { data, reload } = useLoad(['userByEmail', address], () => findUserByEmail(address), {
    enabled: address !== '',
  });
  // A person is only ever shown beside their own address.
  const person = (!wanted || wanted === address) && data ? data : null;
  useEffect(() => change({ known: knownDetails(person) }), [person, change]);

  return reload;
}
