import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

/** A few names or numbers at the right of a card's line. */
export const Badges = ({ texts }: { texts: readonly string[] }) => (
  <View style={styles.badges}>
    {texts.map((text) => (
      <Text key={text} style={styles.badge}>
        {text}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  badges: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6, justifyContent: 'flex-end' },
  badge: {
    backgroundColor: colors.lightBlue,
    borderRadius: 12,
    color: colors.primaryBlack,
    fontFamily: fonts.medium,
    fontSize: size.description,
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 3,
  },
});
