/*
 * Stacks five titled sections of sample cards under a coloured header and matching pills. The
 * cards come from `SampleCards`, and some groups of them are used more than once.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { colors } from '@/core/theme';
import { CardRow } from '../home/CardRow';
import { Section } from '../home/Section';
import { SampleArticles, SampleAuthors, SamplePublishers } from './SampleCards';
import { SampleHeader } from './SampleHeader';
import { SamplePills } from './SamplePills';

/**
 * Stands in as the handler for each section's `onSeeAll`, so calling it has no effect.
 */
const nothing = () => {};

/**
 * `SampleArticles` and `SamplePublishers` bring their own `CardRow`, while `SampleAuthors` does
 * not and has to be wrapped in one here.
 */
export function ForYouList() {
  return (
    <ScrollView style={styles.screen}>
      <SampleHeader title="For You" color={colors.hellGreen} />
      <SamplePills color={colors.hellGreen} />
      <Section title="Featured Today" onSeeAll={nothing}>
        <SampleArticles />
      </Section>
      <Section title="Your Publication Mix" onSeeAll={nothing}>
        <SamplePublishers />
      </Section>
      <Section title="Your Recent Reads" onSeeAll={nothing}>
        <SampleArticles />
      </Section>
      <Section title="Your Author Mix" onSeeAll={nothing}>
        <CardRow>
          <SampleAuthors />
        </CardRow>
      </Section>
      <Section title="Recommended Reads" onSeeAll={nothing}>
        <SampleArticles />
      </Section>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.primaryWhite },
});
