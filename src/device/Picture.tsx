import { Image, type ImageProps } from 'expo-image';

/**
 * A picture from the web: kept for the next time, and faded in at its place.
 * Most stand beside their title, so a screen reader passes over one without a label.
 */
export const Picture = (props: ImageProps) => <Image accessibilityLabel="" {...props} />;
