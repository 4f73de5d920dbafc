import { StyleSheet, View } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { Overlay } from '@/ui/Overlay';
import { FilterChoices, type FilterChoicesProps } from './FilterChoices';
import { filterKinds } from './filters';

/** Lets the user tick classes, schools or countries. */
export const FilterPicker = (choices: FilterChoicesProps) => (
  <Overlay visible label={filterKinds[choices.filter.type].title} onDismiss={choices.onClose} animation="slide">
    <View style={styles.card}>
      <FilterChoices {...choices} />
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.primaryWhite,
    borderRadius: 20,
    gap: moderateScale(12),
    height: '70%',
    padding: moderateScale(20),
    width: isTablet ? '70%' : '90%',
  },
});
