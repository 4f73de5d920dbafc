import type { CategoryKey, TopicKey } from './categories';
import type { Written } from './written';

export type ProjectText = {
  community: CategoryKey;
  topic: TopicKey;
  title: string;
  brief: string;
  /** HTML; the brief where there is none. */
  body?: string;
  /** The picture, under /images. */
  picture: string;
  /** A school, or a country in the open community. */
  at: { school: string } | { country: string };
  studentClass: string;
  /** Running, if none is given. A completed one waits for its approver. */
  state?: 'draft' | 'running' | 'completed' | 'approved';
  /** People by their user ids, without "user-". */
  creator: string;
  approver?: string;
  /** Students of the school, if none are given. */
  team?: string[];
  session?: string;
  documents?: { type: string; link: string }[];
  contributions: Written[];
};
