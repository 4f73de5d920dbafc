import { useState } from 'react';

/** Which parts of a panel are folded out; each for itself, and also after the panel was closed. */
export function useSections() {
  const [unfolded, setUnfolded] = useState(['Topics']);

  return (title: string) => {
    const open = unfolded.includes(title);
    return {
      title,
      open,
      onToggle: () => setUnfolded(open ? unfolded.filter((each) => each !== title) : [...unfolded, title]),
    };
  };
}

export type SectionOf = ReturnType<typeof useSections>;
