/** "01" and "10". */
export const formatNumber = (number: number) => String(number).padStart(2, '0');
