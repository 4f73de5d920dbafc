import { useState } from 'react';
import type { NewsletterConfig } from './records';

/** What is open over the list of newsletters. */
export function useEditors(profileCompleted: boolean) {
  const [open, setOpen] = useState<'new' | 'layout' | 'gate'>();
  const [isBegun, setBegun] = useState(false);
  const [edited, setEdited] = useState<NewsletterConfig>();

  return {
    open,
    /** A new newsletter is kept, as far as it was entered, until it was sent or cancelled. */
    isBegun,
    edited,
    edit: setEdited,
    show(what: 'new' | 'layout') {
      setOpen(profileCompleted ? what : 'gate');
      if (profileCompleted && what === 'new') setBegun(true);
    },
    close: () => setOpen(undefined),
    closeEdited: () => setEdited(undefined),
    closeNew() {
      setOpen(undefined);
      setBegun(false);
    },
  };
}
