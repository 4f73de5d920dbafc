import { useFocusEffect } from '@react-navigation/native';
import { replaceEqualDeep } from '@tanstack/react-query';
import { useCallback, useRef, useState } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { readSession, type Session } from './readers';

const nothing = () => {};

/**
 * Who is signed in, read anew at each visit of the screen; nothing until it is known.
 * `onVisit` loads what the screen shows: it is told who is there now, never who was there at the visit before.
 */
export function useSession(onVisit: (session: Session) => void = nothing) {
  const [session, setSession] = useState<Session>();
  const load = useRef(onVisit);
  load.current = onVisit;

  useFocusEffect(
    useCallback(() => {
      let left = false;
      readSession().then(
        (found) => {
          if (left) return;
          // The same record while nothing has changed, or whatever depends on it would be loaded twice.
          setSession((known) => replaceEqualDeep(known, found));
          load.current(found);
        },
        (problem) => console.warn('Session not read:', describeFailure(problem)),
      );
      return () => {
        left = true;
      };
    }, []),
  );

  return session;
}
