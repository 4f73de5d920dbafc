import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { RoundedButton } from './RoundedButton';

export type NoticeProps = {
  text: string;
  /** Offers to try again. */
  onRetry?: () => void;
};

/** Stands where a list would, and says why there is none. */
export function Notice({ text, onRetry }: NoticeProps) {
  return (
    <View style={styles.notice}>
      <Text style={styles.text}>{text}</Text>
      {onRetry && <RoundedButton label="Try again" onPress={onRetry} outlined style={styles.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 16, padding: moderateScale(30) },
  text: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.title, textAlign: 'center' },
  button: { flexGrow: 0 },
});
