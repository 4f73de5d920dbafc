import { StyleSheet, Text, View } from 'react-native';
import type { Project } from '@/core/records/projects';
import { colors, fonts, isTablet, moderateScale, normalize, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { AppIcon } from '@/ui/icons/AppIcon';
import { DocumentLinks } from './DocumentLinks';

/** How much has been contributed to a project, and where the rest of its work lies. */
export const ContributionSummary = ({ project: { totalContribution, documents } }: { project: Project }) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <View style={styles.disc}>
        <AppIcon name="CSR" size={moderateScale(isTablet ? 16 : 24)} color={colors.primaryWhite} />
      </View>
      <Text style={styles.count}>{totalContribution ?? 0}</Text>
    </View>
    <Text style={styles.label}>Contributions</Text>
    <DocumentLinks documents={documents} />
  </View>
);

const DISC = moderateScale(isTablet ? 32 : 48);

const styles = StyleSheet.create({
  card: { ...cardLook, alignItems: 'center', gap: 6, padding: moderateScale(14) },
  row: { alignItems: 'center', flexDirection: 'row', gap: moderateScale(12) },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.OldPink,
    borderRadius: DISC / 2,
    height: DISC,
    justifyContent: 'center',
    width: DISC,
  },
  count: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: normalize(30) },
  label: { color: colors.dimGray, fontFamily: fonts.medium, fontSize: size.title },
});
