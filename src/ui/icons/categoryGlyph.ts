/** A news category's glyph has the category's name, but for one. */
export const categoryGlyph = (title: string) => (title === 'Health' ? 'health' : title);
