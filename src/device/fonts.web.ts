/** On nearly every screen. The page itself has asked for them already: see metro.config.js. */
const main = {
  'Poppins-Regular': require('../../assets/web-fonts/Poppins-Regular.woff2'),
  'Poppins-Bold': require('../../assets/web-fonts/Poppins-Bold.woff2'),
  'Poppins-Medium': require('../../assets/web-fonts/Poppins-Medium.woff2'),
  'Poppins-SemiBold': require('../../assets/web-fonts/Poppins-SemiBold.woff2'),
  zentrovia: require('../../assets/web-fonts/zentrovia.woff2'),
};

// A browser fetches these when it has to draw a letter in them.
const italic = { 'Poppins-Italic': require('../../assets/web-fonts/Poppins-Italic.woff2') };
const hindi = {
  'Poppins-Regular': require('../../assets/web-fonts/Poppins-Regular-Hindi.woff2'),
  'Poppins-Bold': require('../../assets/web-fonts/Poppins-Bold-Hindi.woff2'),
  'Poppins-Medium': require('../../assets/web-fonts/Poppins-Medium-Hindi.woff2'),
  'Poppins-SemiBold': require('../../assets/web-fonts/Poppins-SemiBold-Hindi.woff2'),
  'Poppins-Italic': require('../../assets/web-fonts/Poppins-Italic-Hindi.woff2'),
};

const addFonts = (files: Record<string, string>, unicodeRange?: string) =>
  Object.entries(files).map(([family, file]) => {
    const font = new FontFace(family, `url(${file})`, { display: 'swap', unicodeRange });
    document.fonts.add(font);
    return font;
  });

export async function loadFonts() {
  const mainFonts = addFonts(main);
  addFonts(italic);
  addFonts(hindi, 'U+0900-097F, U+A8E0-A8FF, U+200C-200D, U+25CC');
  await Promise.all(mainFonts.map((font) => font.load()));
}
