import { StyleSheet, View } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';

type TickBoxProps = {
  checked: boolean;
  /** A round marker in place of the box. */
  round?: boolean;
};

/** Shows whether the row or card around it is ticked; that one takes the press. */
export const TickBox = ({ checked, round = false }: TickBoxProps) => (
  <View style={[styles.box, round && styles.round, checked && (round ? styles.roundTicked : styles.boxTicked)]}>
    {checked && <View style={styles.tick} />}
  </View>
);

const BOX = moderateScale(isTablet ? 14 : 22);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderColor: colors.dimGray,
    borderRadius: 4,
    borderWidth: 1.5,
    height: BOX,
    justifyContent: 'center',
    width: BOX,
  },
  boxTicked: { backgroundColor: colors.OldPink, borderColor: colors.OldPink },
  round: { borderRadius: BOX / 2 },
  roundTicked: { backgroundColor: colors.primarySky, borderColor: colors.primarySky },
  tick: {
    borderBottomWidth: 2,
    borderColor: colors.primaryWhite,
    borderRightWidth: 2,
    height: BOX * 0.5,
    marginTop: -BOX * 0.12,
    transform: [{ rotate: '45deg' }],
    width: BOX * 0.28,
  },
});
