import { lazy, Suspense } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { CARD_HEIGHT } from './SlideCard';

const notLoaded = () => ({ default: () => <Text style={styles.notLoaded}>Our solutions could not be loaded.</Text> });

// Ten times the code of the whole page, and further down: a browser gets it when the page stands.
const SolutionsCarousel = lazy(() =>
  import('./SolutionsCarousel').then((module) => ({ default: module.SolutionsCarousel }), notLoaded),
);

/** Keeps the carousel's place until it is there. */
export function Solutions() {
  return (
    <View style={styles.section}>
      <Suspense>
        <SolutionsCarousel />
      </Suspense>
    </View>
  );
}

const CONTROLS_HEIGHT = 44;

const styles = StyleSheet.create({
  section: { marginBottom: moderateScale(24), marginTop: moderateScale(32), minHeight: CARD_HEIGHT + CONTROLS_HEIGHT },
  notLoaded: {
    color: colors.dimGray,
    fontFamily: fonts.regular,
    fontSize: size.title,
    textAlign: 'center',
  },
});
