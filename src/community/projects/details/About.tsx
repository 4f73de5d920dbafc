import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { HtmlBody } from '@/ui/html/HtmlBody';
import { ContributionSummary } from '../contributions/ContributionSummary';
import { PerticipentSection } from './PerticipentSection';
import { SectionTitle } from './SectionTitle';

/** What a project is about, who takes part, and what has come of it. */
export const About = (props: Parameters<typeof PerticipentSection>[0]) => (
  <>
    <PerticipentSection {...props} />
    <ContributionSummary project={props.project} />
    <View style={styles.card}>
      <SectionTitle title="Description" />
      <HtmlBody html={props.project.description} />
    </View>
  </>
);

const styles = StyleSheet.create({
  card: { ...cardLook, gap: moderateScale(12), padding: moderateScale(14) },
});
