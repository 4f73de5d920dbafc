/** A picture from the web: kept for the next time, and faded in at its place. */
export { Image as Picture } from 'expo-image';
