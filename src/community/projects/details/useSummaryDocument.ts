import type { Project } from '@/core/records/projects';
import { saveFile } from '@/ui/files/saveFile';
import { useTask } from '@/ui/useTask';
import { getSummarizeProject } from '../api';

/** Has a project put together as a document, which is then saved and opened. */
export function useSummaryDocument({ projectId, title = '' }: Project) {
  const { busy, run } = useTask(undefined, { failed: 'The document could not be made.' });
  const open = () =>
    run(
      () => getSummarizeProject(projectId),
      async (address) => {
        await saveFile(address, `Zentrovia_${title}.pdf`);
      },
    );
  return { busy, open };
}
