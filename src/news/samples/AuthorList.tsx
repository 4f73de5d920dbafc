/*
 * Shows the same sample authors twice, first in a card row and then in a wrapping grid, under a
 * header and pills that share one colour.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { HorizontalLine } from '@/ui/HorizontalLine';
import { CardRow } from '../home/CardRow';
import { Section, SIDE_SPACE } from '../home/Section';
import { SampleAuthors } from './SampleCards';
import { SampleHeader } from './SampleHeader';
import { SamplePills } from './SamplePills';

/**
 * `SampleAuthors` yields bare cards without a container, so the parent decides their layout:
 * `CardRow` in the first section, the `grid` style in the second.
 */
export function AuthorList() {
  return (
    <ScrollView style={styles.screen}>
      <SampleHeader title="Authors" color={colors.secondaryBlue} />
      <SamplePills color={colors.secondaryBlue} />
      <Section title="Your Top Authors">
        <CardRow>
          <SampleAuthors />
        </CardRow>
      </Section>
      <HorizontalLine />
      <Section title="All Authors">
        <View style={styles.grid}>
          <SampleAuthors />
        </View>
      </Section>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.primaryWhite },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingHorizontal: SIDE_SPACE, paddingVertical: 12 },
});
