/*
 * Draws three facts about a project side by side: its country or class, its academic year and its
 * age. A project open to all shows the first of its countries, and any other shows its class,
 * shortened unless longClass is set. Each value goes through Fact, which sets a label above it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Project } from '@/core/records/projects';
import { abbreviatedFromNow } from '@/core/text/ages';
import { studentClassLevel } from '@/core/text/classes';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { isOpenToAll } from './isOpenToAll';

type ProjectFactsProps = {
  project: Project;
  /** "Class 5" in place of "5". */
  longClass?: boolean;
};

/** Whose a project is, of which year, and how old. */
export const ProjectFacts = ({ project, longClass = false }: ProjectFactsProps) => (
  <View style={styles.row}>
    {isOpenToAll(project) ? (
      <Fact label="Country">{project.country[0]}</Fact>
    ) : (
      <Fact label="Class">{studentClassLevel(project.studentclass, !longClass)}</Fact>
    )}
    <Fact label="Academic Year">{project.session}</Fact>
    <Fact label={<AppIcon name="Time" size={moderateScale(isTablet ? 6 : 12)} color={colors.primaryGrey} />}>
      {abbreviatedFromNow(project.createTime)}
    </Fact>
  </View>
);

/**
 * React Native allows bare strings only inside Text, so a string label is wrapped, while an
 * element such as the clock icon is drawn as it is.
 */
const Fact = ({ label, children }: { label: ReactNode; children: ReactNode }) => (
  <View style={styles.fact}>
    {typeof label === 'string' ? <Text style={styles.label}>{label}</Text> : label}
    <Text style={styles.value}>{children}</Text>
  </View>
);

/**
 * With flex 1 the three facts get equal widths, however long their values are.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingBottom: 12, paddingHorizontal: 8 },
  fact: { alignItems: 'center', flex: 1, gap: 2, justifyContent: 'space-between' },
  label: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.smallText },
  value: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description, textAlign: 'center' },
});
