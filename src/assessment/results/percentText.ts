/** "66.67%"; nothing scored is "0%". */
export const percentText = (percent: number | undefined) => (percent ? `${percent.toFixed(2)}%` : '0%');
