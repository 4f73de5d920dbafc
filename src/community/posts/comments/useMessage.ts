import { useSyncExternalStore } from 'react';
import { drafts } from '@/ui/form/drafts';

type Message = { text: string; sending: boolean };

const empty: Message = { text: '', sending: false };

/**
 * A message that is being written at some place. It is there again in whichever field is next opened for that place: the
 * field is gone while its sheet is closed or another dialog covers it.
 */
export function useMessage(place: string) {
  const read = () => drafts.read<Message>(place) ?? empty;
  const change = (part: Partial<Message>) => {
    const message = { ...read(), ...part };
    if (message.text || message.sending) drafts.keep(place, message);
    else drafts.forget(place);
  };
  const message = useSyncExternalStore(drafts.subscribe, read);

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
