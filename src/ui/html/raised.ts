const plain = '0123456789+-=()n';
const forms = { sup: '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁼⁽⁾ⁿ', sub: '₀₁₂₃₄₅₆₇₈₉₊₋₌₍₎ₙ' };

/** The tags that raise or lower a text. */
export type Raise = keyof typeof forms;

export const isRaise = (tag: string): tag is Raise => Object.hasOwn(forms, tag);

/** Or "10³" would read "103". Signs that have no such form stay as they are. */
export const raised = (text: string, tag: Raise) =>
  text.replace(/[0-9+\-=()n]/g, (sign) => forms[tag].charAt(plain.indexOf(sign)));
