import { StyleSheet } from 'react-native';
import { isTablet, moderateScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

export const SheetClose = ({ onPress }: { onPress: () => void }) => (
  <Touchable accessibilityLabel="Close" hitSlop={8} onPress={onPress} style={styles.button}>
    <AppIcon name="Close_Bold" size={moderateScale(isTablet ? 10 : 14)} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', height: 36, justifyContent: 'center', width: 36 },
});
