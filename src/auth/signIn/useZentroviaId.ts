import { useCallback, useRef, useState } from 'react';
import { fetchZentroviaIdByCandidateId } from '../api';

/**
 * The product-wide id of a student, looked up by the one that the school knows.
 * `onAnswer` gets what is wrong with that one, or the empty text; it hears of the newest lookup only.
 */
export function useZentroviaId(instituteId: string, onAnswer: (error: string) => void) {
  const [zentRoviaId, setZentRoviaId] = useState('');
  const newest = useRef(0);

  return {
    zentRoviaId,
    /** Gives what it found; a lookup that failed leaves the id that is `known`. */
    async lookUp(candidateId: string, known = '') {
      const lookup = ++newest.current;
      const reply = candidateId ? await fetchZentroviaIdByCandidateId({ candidateId, instituteId }) : undefined;
      const isFound = reply?.status === '200 OK';
      const isUnknown = reply?.status === '404 NOT_FOUND';
      let found = isUnknown ? '' : known;
      if (isFound) found = reply.body ?? '';
      if (lookup !== newest.current) return found;
      setZentRoviaId(found);
      if (isFound) onAnswer('');
      if (isUnknown) onAnswer('Please enter valid candidate id');
      return found;
    },
    /** For another candidate. A lookup that still runs changes nothing any more. */
    forget: useCallback(() => {
      newest.current++;
      setZentRoviaId('');
    }, []),
  };
}
