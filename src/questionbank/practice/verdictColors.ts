/** Both can be read as texts on white. */
export const verdictColors = { right: '#1E7E34', wrong: '#DC3545' } as const;
