import { useEffect, useSyncExternalStore } from 'react';
import { keepPage } from '@/device/keepPage';
import { drafts } from '@/ui/form/drafts';

type Message = { text: string; sending: boolean };

const empty: Message = { text: '', sending: false };

/**
 * A message that is being written at some place. It is there again in whichever field is next opened for that place: the
 * field is gone while its sheet is closed or another dialog covers it.
 */
export function useMessage(place: string) {
  const read = () => drafts.read<Message>(place) ?? empty;
  const change = (part: Partial<Message>) => drafts.keep(place, { ...read(), ...part });
  const message = useSyncExternalStore(drafts.subscribe, read);

  // The draft is there after a visit elsewhere, but not after a reload.
  const isBegun = message.text.trim() !== '';
  useEffect(() => (isBegun ? keepPage() : undefined), [isBegun]);

  return {
    ...message,
    write: (text: string) => change({ text }),
    /** Gives false when the message was not taken; then it stays in the field, as it does when `task` fails. */
    async send(task: (text: string) => Promise<boolean>) {
      const { text } = read();
      change({ sending: true });
      try {
        const taken = await task(text);
        // The user may have gone on writing.
        if (taken && read().text.trim() === text.trim()) change({ text: '' });
        return taken;
      } finally {
        change({ sending: false });
      }
    },
  };
}
