import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { pressOnSpace } from '@/ui/form/pressOnSpace';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type TickRowProps = { label: string; ticked: boolean; onPress: () => void };

/** One of several things that can be chosen together. */
export const TickRow = ({ label, ticked, onPress }: TickRowProps) => (
  <Touchable
    accessibilityRole="checkbox"
    accessibilityLabel={label}
    aria-checked={ticked}
    onPress={onPress}
    {...pressOnSpace(onPress)}
    style={styles.row}
  >
    <View style={[styles.box, ticked && styles.ticked]}>
      {ticked && <AppIcon name="Logo-Tick" size={12} color={colors.primaryWhite} />}
    </View>
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, minHeight: 44, paddingVertical: 6 },
  box: {
    alignItems: 'center',
    borderColor: colors.OldPink,
    borderRadius: 4,
    borderWidth: 1.5,
    height: 20,
    justifyContent: 'center',
    width: 20,
  },
  ticked: { backgroundColor: colors.OldPink },
  label: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.regular, fontSize: size.title },
});
