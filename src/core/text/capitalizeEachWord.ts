/** Only first letters change: "aBc  MCQ" becomes "ABc  MCQ". */
export const capitalizeEachWord = (text: string) =>
  text
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
