import { useFocusEffect } from '@react-navigation/native';
import { replaceEqualDeep } from '@tanstack/react-query';
import { useCallback, useState } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { readSession, type Session } from './readers';

/** Who is signed in, read anew at each visit of the screen; nothing until it is known. */
export function useSession() {
  const [session, setSession] = useState<Session>();

  useFocusEffect(
    useCallback(() => {
      let left = false;
      readSession().then(
        // The same record while nothing has changed, or whatever depends on it would be loaded twice.
        (found) => left || setSession((known) => replaceEqualDeep(known, found)),
        (problem) => console.warn('Session not read:', describeFailure(problem)),
      );
      return () => {
        left = true;
      };
    }, []),
  );

  return session;
}
