/** A browser needs none, and so loads the gestures only with the carousel. */
export { View as GestureRoot } from 'react-native';
