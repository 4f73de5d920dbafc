/** Around the whole page: beneath the page's own scroll view, a phone would break off sideways swipes. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
