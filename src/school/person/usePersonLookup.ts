import { useEffect, useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { findUserByEmail } from './api';
import { knownDetails, type PersonValues } from './personRules';

type PersonForm = { values: PersonValues; change: (part: Pick<PersonValues, 'known'>) => void };

/** How long nothing may have been typed. */
const TYPING_PAUSE = 500;

/**
 * Fills in whom the form's e-mail address belongs to, while it is typed.
 * Gives a function that asks again for the same address.
 * An emptied field keeps the person found before: mount the form anew at each opening.
 */
export function usePersonLookup({ values, change }: PersonForm) {
  const wanted = values.email.trim().toLowerCase();
  const [address, setAddress] = useState('');

  useEffect(() => {
    if (!wanted) return;
    const timer = setTimeout(() => setAddress(wanted), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [wanted]);

  const { data, reload } = useLoad(['userByEmail', address], () => findUserByEmail(address), {
    enabled: address !== '',
  });
  // A person is only ever shown beside their own address.
  const person = (!wanted || wanted === address) && data ? data : null;
  useEffect(() => change({ known: knownDetails(person) }), [person, change]);

  return reload;
}
