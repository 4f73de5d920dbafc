import { StyleSheet, Text } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';

/** The project that a post was shared in, and the way back to it. */
export const SharedIn = ({ project, onPress }: { project: string; onPress: () => void }) => (
  <Text style={styles.line}>
    Shared in{' '}
    <Text accessibilityRole="button" onPress={onPress} style={styles.project}>
      {project}
    </Text>
  </Text>
);

const styles = StyleSheet.create({
  line: {
    color: colors.primaryGrey,
    fontFamily: fonts.regular,
    fontSize: size.description,
    paddingLeft: moderateScale(isTablet ? 50 : 70),
  },
  project: { color: colors.OldPink, fontFamily: fonts.medium, textDecorationLine: 'underline' },
});
