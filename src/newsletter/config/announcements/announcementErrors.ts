import type { Announcement } from '../records';

const LONGEST_TITLE = 25;
const LONGEST_MESSAGE = 140;

function textError(text: string, longest: number, missing: string) {
  if (!text) return missing;
  return text.trim().length > longest ? `Max ${longest} characters are allowed!` : '';
}

export const announcementErrors = ({ title, message }: Announcement) => ({
  title: textError(title, LONGEST_TITLE, "The 'Special Announcement' title is missing. Please add a title to proceed."),
  message: textError(
    message,
    LONGEST_MESSAGE,
    "The message box for your 'Special Announcement' is empty. Please add a message to proceed.",
  ),
});
