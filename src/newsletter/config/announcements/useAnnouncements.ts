import { useState } from 'react';
import { isSame } from '@/core/isSame';
import type { Announcement } from '../records';

type Draft = Announcement & {
  isOpen: boolean;
  /** Of the announcement that is changed; null for a new one. */
  place: number | null;
};

const noDraft: Draft = { isOpen: false, place: null, title: '', message: '', attachmentUrl: null };

export type Announcements = ReturnType<typeof useAnnouncements>;

/** The announcements of a newsletter, and the one that is being written. */
export function useAnnouncements(announcements: Announcement[], onChange: (announcements: Announcement[]) => void) {
  const [draft, setDraft] = useState(noDraft);
  const draftOf = (place: number): Draft => ({ ...noDraft, ...announcements[place], isOpen: true, place });
  const opened = draft.place === null ? { ...noDraft, isOpen: true } : draftOf(draft.place);

  return {
    draft,
    /** Something of it is there, and not added yet. */
    isBegun: draft.isOpen && !isSame(opened, draft),
    edit: (part: Partial<Announcement>) => setDraft((current) => ({ ...current, ...part })),
    /** Opens the editor for a new one, or closes it; what was typed stays. */
    toggle: () => setDraft({ ...draft, isOpen: !draft.isOpen, place: null }),
    open: (place: number) => setDraft(draftOf(place)),
    remove: (place: number) => onChange(announcements.filter((_, index) => index !== place)),
    close: () => setDraft(noDraft),
    add() {
      const { isOpen, place, ...announcement } = draft;
      onChange(place === null ? [...announcements, announcement] : announcements.with(place, announcement));
      setDraft(noDraft);
    },
  };
}
