/** Only a browser's page can be left by accident. */
export const keepPage = () => () => {};
