/** A figure as people read it, with two decimals at most: 66.67, 12.5 and 50. */
export const rounded = (figure: number) => Math.round(figure * 100) / 100;
