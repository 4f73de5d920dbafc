/** What the button that saves an article, or gives it up, is called and shows. */
export const saveControl = (isSaved: boolean | undefined) =>
  isSaved
    ? ({ glyph: 'Saved-Item_Fill', label: 'Remove from saved items' } as const)
    : ({ glyph: 'Saved-Item_Stroke', label: 'Save' } as const);
