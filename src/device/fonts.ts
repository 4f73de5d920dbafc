import { loadAsync } from 'expo-font';

/** A built app finds the fonts in itself; this serves the development client. */
export const loadFonts = () =>
  loadAsync({
    'Poppins-Regular': require('../../assets/fonts/Poppins-Regular.ttf'),
    'Poppins-Bold': require('../../assets/fonts/Poppins-Bold.ttf'),
    'Poppins-Medium': require('../../assets/fonts/Poppins-Medium.ttf'),
    'Poppins-SemiBold': require('../../assets/fonts/Poppins-SemiBold.ttf'),
    'Poppins-Italic': require('../../assets/fonts/Poppins-Italic.ttf'),
    zentrovia: require('../../assets/fonts/zentrovia.ttf'),
  });
