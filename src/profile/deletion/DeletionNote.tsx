import { DialogText } from '@/ui/DialogText';

export const DeletionNote = () => (
  <DialogText>⚠️ Note: Deleting your account is permanent and cannot be undone.</DialogText>
);
