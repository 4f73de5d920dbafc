import { loadAsync } from 'expo-font';

/** Phones find the fonts in the app itself after a build; this serves the development client and the browser. */
export const loadFonts = () =>
  loadAsync({
    'Poppins-Regular': require('../../assets/fonts/Poppins-Regular.ttf'),
    'Poppins-Bold': require('../../assets/fonts/Poppins-Bold.ttf'),
    'Poppins-Medium': require('../../assets/fonts/Poppins-Medium.ttf'),
    'Poppins-SemiBold': require('../../assets/fonts/Poppins-SemiBold.ttf'),
    'Poppins-Italic': require('../../assets/fonts/Poppins-Italic.ttf'),
    zentrovia: require('../../assets/fonts/zentrovia.ttf'),
  });
