/*
 * Draws one newsletter as a PDF from plain data. The sheet helper supplies the document and the
 * functions for text and page breaks; this code adds the coloured band, the logo and the sections,
 * from top to bottom. The parts share the cursor document.y: text moves it on, while pictures are
 * placed by coordinates and need it set by hand.
 */
import { readPicture } from '../pictures.mjs';
import { createSheet, GREY, MARGIN } from '../sheet.mjs';

const PICTURE = 112;

/** Dark letters on a light colour, and white ones on a dark one. */
function inkOn(colour) {
  const [red, green, blue] = [1, 3, 5].map((start) => Number.parseInt(colour.slice(start, start + 2), 16));
  // The weights follow how bright each primary looks to the eye. For #045BAA the sum is 4 * 0.3 +
  // 91 * 0.59 + 170 * 0.11, about 74, so the letters are white.
  return red * 0.3 + green * 0.59 + blue * 0.11 > 165 ? '#1d2b3a' : '#ffffff';
}

/** A newsletter as a PDF, in the colour that the school has chosen. */
export async function writeNewsletter({
  school,
  days,
  layout,
  articles,
  announcements,
  birthdays,
  birthdayWishesMessage,
}) {
  const { colour, title, signature, message, logo } = layout;
  const name = title || 'Newsletter';
  const { document, say, keepTogether, finish } = createSheet(`${name}, ${days}`);
  const { width } = document.page;
  const ink = inkOn(colour);
  // Light colours cannot be read on white paper.
  const accent = ink === '#ffffff' ? colour : '#1d2b3a';

  const head = (text) => {
    // Room is asked for before document.y is read, because a page break would move it and leave
    // the bar away from its text.
    keepTogether(80);
    document.y += 12;
    document.rect(MARGIN, document.y + 4, 4, 16).fill(colour);
    say(text, 'SemiBold', 14, accent, 12);
    document.y += 4;
  };

  document.rect(0, 0, width, 112).fill(colour);
  document.y = 26;
  say(name, 'Bold', 24, ink);
  say(`${school}   |   ${days}`, 'Regular', 11, ink);
  if (logo) {
    const { data } = await readPicture(logo, 300);
    document
      .save()
      .circle(width - MARGIN - 32, 56, 34)
      .fill('#ffffff');
    // The clip would cut off everything drawn later, so it lies between save and restore. With
    // radius 31 inside a disc of 34, the logo keeps a white rim of 3.
    document.circle(width - MARGIN - 32, 56, 31).clip();
    document.image(data, width - MARGIN - 63, 25, { cover: [62, 62], align: 'center', valign: 'center' }).restore();
  }
  // Continues below the band, which ends at 112, however far the title lines have moved the
  // cursor.
  document.y = 130;
  if (message) say(message, 'Regular', 11, GREY);

  if (announcements.length > 0) head('Special announcements');
  for (const { title: headline, message: text } of announcements) {
    keepTogether(50);
    say(headline, 'SemiBold', 12);
    say(text, 'Regular', 11);
    document.y += 6;
  }

  head('In the news');
  for (const { header, summary, about, picture } of articles) {
    const { data } = await readPicture(picture, 500);
    keepTogether(130);
    // Taken after keepTogether, so picture and text start from the same place on the same page.
    const top = document.y + 4;
    document.save().roundedRect(MARGIN, top, PICTURE, 78, 6).clip();
    document.image(data, MARGIN, top, { cover: [PICTURE, 78], align: 'center', valign: 'center' }).restore();
    document.y = top - 2;
    say(about, 'SemiBold', 8, accent, PICTURE + 14);
    say(header, 'SemiBold', 12, undefined, PICTURE + 14);
    say(summary, 'Regular', 10, GREY, PICTURE + 14);
    // The next article starts below whichever is lower, the text or the picture of height 78, so a
    // short summary does not let it run into the picture.
    document.y = Math.max(document.y, top + 78) + 12;
  }

  if (birthdays.length > 0) {
    head('Happy birthday!');
    say(birthdays.join(', '), 'SemiBold', 12);
    if (birthdayWishesMessage) say(birthdayWishesMessage, 'Regular', 11);
  }
  if (signature) {
    keepTogether(40);
    document.y += 14;
    say(signature, 'SemiBold', 11, accent);
  }
  return finish();
}
