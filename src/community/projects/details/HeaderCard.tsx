import { StyleSheet, Text, View } from 'react-native';
import { defaultProjectCover } from '@/core/constants';
import type { Project } from '@/core/records/projects';
import { formatStringRegex } from '@/core/text/wording';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { cardLook } from '@/ui/cardLook';
import { TabRow } from '@/ui/TabRow';
import { ProjectFacts } from '../ProjectFacts';

const tabs = { about: 'About', contribution: 'Contribution' };

export type ProjectTab = keyof typeof tabs;

type HeaderCardProps = { project: Project; activeTab: ProjectTab; changeTab: (tab: ProjectTab) => void };

/** What a project is, above the tabs of its page. */
export const HeaderCard = ({ project, activeTab, changeTab }: HeaderCardProps) => (
  <View style={styles.card}>
    <Picture source={project.attachmentUrl || defaultProjectCover} contentFit="cover" style={styles.cover} />
    <ProjectFacts project={project} longClass />
    <Text role="heading" style={styles.title}>
      {formatStringRegex(project.title)}
    </Text>
    <TabRow tabs={tabs} active={activeTab} onChange={changeTab} />
  </View>
);

const styles = StyleSheet.create({
  card: { ...cardLook, gap: moderateScale(12), overflow: 'hidden', padding: 0 },
  cover: { height: moderateScale(120), width: '100%' },
  title: {
    color: colors.primaryBlack,
    fontFamily: fonts.semibold,
    fontSize: size.header,
    marginTop: moderateScale(-8),
    paddingHorizontal: moderateScale(14),
    textAlign: 'center',
  },
});
