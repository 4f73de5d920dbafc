import { TextField } from '@/ui/form/TextField';
import type { TextState } from '@/ui/form/useForm';

/** The title of a post's document. */
export const DocumentTitleField = (title: TextState) => (
  <TextField required label="Add document title" placeholder="Add document title here..." {...title} />
);
