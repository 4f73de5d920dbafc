/** How a school's newsletters look on paper. */
export type NewsletterTemplate = {
  /** From "1" on, a place in `themeColors`; "0" is none. */
  color: string;
  title: string;
  signature: string;
  message: string;
  logo: string | null;
  /** It is in use. */
  start: boolean;
};

export type StoredTemplate = Partial<Omit<NewsletterTemplate, 'color'>> & { color?: string | number };

export const themeColors = [
  '#AD072B',
  '#5563F8',
  '#FE7608',
  '#00A666',
  '#EF3E36',
  '#FFDE00',
  '#23338A',
  '#078F3D',
  '#F15B2A',
  '#6ED9EB',
  '#EBB320',
  '#045EAA',
  '#503592',
  '#147B80',
  '#161270',
];

const NO_COLOR = '0';

export const hasColor = ({ color }: NewsletterTemplate) => color !== NO_COLOR;

export function templateOf(stored: StoredTemplate | null): NewsletterTemplate {
  const { color, title = '', signature = '', message = '', logo = null, start = false } = stored ?? {};
  return { color: String(color || NO_COLOR), title, signature, message, logo, start };
}

const LONGEST_LINE = 60;
const LONGEST_MESSAGE = 200;

const lengthError = (text: string, longest: number) =>
  text.length > longest ? `Max ${longest} characters are allowed!` : '';

/** The texts are looked at once there is a colour. */
export function templateErrors(template: NewsletterTemplate) {
  if (!hasColor(template)) return { color: "Please select a template before clicking 'Add'" };
  return {
    title: lengthError(template.title, LONGEST_LINE),
    signature: lengthError(template.signature, LONGEST_LINE),
    message: lengthError(template.message, LONGEST_MESSAGE),
  };
}
