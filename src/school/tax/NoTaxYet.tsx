import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { SmallButton } from '@/ui/SmallButton';

/** Stands in for the form until the school begins it. */
export const NoTaxYet = ({ onStart }: { onStart: () => void }) => (
  <View style={styles.place}>
    <AppIcon name="Tax" size={moderateScale(56)} color={colors.OldPink} />
    <Text style={styles.text}>Update your tax information here</Text>
    <SmallButton glyph="Edit" label="Update" onPress={onStart} />
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', flex: 1, gap: 20, justifyContent: 'center' },
  text: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title, textAlign: 'center' },
});
