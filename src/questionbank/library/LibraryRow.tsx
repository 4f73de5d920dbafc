import { StyleSheet, Text } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { pressOnSpace } from '@/ui/form/pressOnSpace';
import { TickBox } from '@/ui/form/TickBox';
import { Touchable } from '@/ui/Touchable';

type LibraryRowProps = { text: string; isTicked: boolean; isLocked: boolean; onToggle: () => void };

export const LibraryRow = ({ text, isTicked, isLocked, onToggle }: LibraryRowProps) => (
  <Touchable
    accessibilityRole="checkbox"
    accessibilityLabel={text}
    aria-checked={isTicked}
    disabled={isLocked}
    onPress={onToggle}
    {...(!isLocked && pressOnSpace(onToggle))}
    style={[styles.row, isLocked && styles.locked]}
  >
    <TickBox checked={isTicked} />
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    ...cardLook,
    alignItems: 'center',
    flexDirection: 'row',
    gap: 12,
    marginBottom: moderateScale(10),
    minHeight: 48,
    padding: moderateScale(12),
  },
  locked: { opacity: 0.4 },
  text: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.regular, fontSize: size.title, minWidth: 0 },
});
