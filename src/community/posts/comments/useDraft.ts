import { useState } from 'react';
import { queryClient } from '@/core/api/queryClient';

// The client forgets data that no screen loads after some minutes, even while somebody is writing.
queryClient.setQueryDefaults(['draft'], { gcTime: Number.POSITIVE_INFINITY });

const read = (key: string[]) => queryClient.getQueryData<string>(key) ?? '';

/**
 * A text that is being written at some place. It outlasts its field, which is gone while the field's sheet is closed
 * or another dialog covers it, and ends with the session.
 */
export function useDraft(place: string) {
  const key = ['draft', place];
  const [text, setText] = useState(() => read(key));

  const write = (next: string) => {
    queryClient.setQueryData(key, next);
    setText(next);
  };

  return {
    text,
    write,
    /** Empties the field, unless the user has already gone on writing. */
    clear(sent: string) {
      if (read(key).trim() === sent.trim()) write('');
    },
  };
}
