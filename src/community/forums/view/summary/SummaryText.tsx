import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import type { GeneratedSummary } from '../../api';

export const SummaryText = ({ summary }: { summary: GeneratedSummary }) => (
  <View style={styles.summary}>
    <Text style={styles.title}>{summary.title}</Text>
    <Text style={styles.text}>{summary.description}</Text>
    {summary.commentSummary.map(({ userName, content }, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: another summary brings other comments
      <View key={position} style={styles.comment}>
        <AppIcon name="Individual" size={moderateScale(isTablet ? 12 : 20)} color={colors.OldPink} />
        <View style={styles.words}>
          <Text style={styles.name}>{userName}</Text>
          <Text style={styles.text}>{content}</Text>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  summary: { gap: 12, paddingVertical: 10 },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.title },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description },
  comment: { backgroundColor: colors.lavenderGray, borderRadius: 10, flexDirection: 'row', gap: 12, padding: 12 },
  words: { flex: 1, gap: 4, minWidth: 0 },
  name: { color: colors.primaryBlack, fontFamily: fonts.bold, fontSize: size.description },
});
