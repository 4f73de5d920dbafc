import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type SearchRowProps = {
  text: string;
  onPick: (text: string) => void;
  onRemove?: (text: string) => void;
};

/** A text to search for. */
export function SearchRow({ text, onPick, onRemove }: SearchRowProps) {
  return (
    <View style={styles.row}>
      <Touchable onPress={() => onPick(text)} style={styles.entry}>
        <Text numberOfLines={2} style={styles.text}>
          {text}
        </Text>
      </Touchable>
      {onRemove && (
        <Touchable accessibilityLabel={`Remove ${text}`} onPress={() => onRemove(text)} style={styles.remove}>
          <AppIcon name="Close" size={moderateScale(isLargeScreen ? 8 : 12)} color={colors.primaryGrey} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderBottomColor: colors.lavenderGray,
    borderBottomWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  entry: { justifyContent: 'center', minHeight: 44, paddingVertical: 8, width: '80%' },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
  remove: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
});
