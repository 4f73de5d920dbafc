import type { Project } from '@/core/records/projects';
import { useSession } from '@/core/session/useSession';
import { ContributionEditor } from './ContributionEditor';

export type CreatePostProps = {
  project: Project;
  visible: boolean;
  onClose: () => void;
  /** Closed after a contribution was created. */
  onPosted: () => void;
};

/** The page on which a contribution to a project is written. What was begun is still there at the next opening. */
export function CreatePost(props: CreatePostProps) {
  const session = useSession();
  return session && <ContributionEditor session={session} {...props} />;
}
