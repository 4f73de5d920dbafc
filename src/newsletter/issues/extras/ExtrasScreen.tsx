/*
 * Loads an issue's entry by its slug and shows the cards that the caller makes from it. The caller
 * only supplies a title and `cardsOf`; waiting, failure with a retry, and the empty case are
 * handled here for all kinds of extras.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { useOverflow } from '@/ui/useOverflow';
import { Waiting } from '@/ui/Waiting';
import type { QnaEntry } from '../records';
import { useEntry } from '../useEntry';

/**
 * The title is also used in lower case within the failure notice, so it has to read well in the
 * middle of a sentence.
 */
type ExtrasScreenProps = {
  title: string;
  /** Of the issue. */
  slug: string | undefined;
  /** One card for each entry. */
  cardsOf: (entry: QnaEntry) => ReactNode[];
};

/** Shows one kind of what an issue has besides its articles. */
export function ExtrasScreen({ title, slug, cardsOf }: ExtrasScreenProps) {
  const navigation = useNavigation();
  const { entry, failed, reload } = useEntry(slug);
  const { props } = useOverflow();
  // An undefined entry means that nothing has arrived yet and shows the waiting sign. A null entry
  // counts as arrived and, like an empty list of cards, gives the notice about no records.
  const cards = entry ? cardsOf(entry) : [];

  return (
    <ScreenWithPadding>
      <ProfileHeader title={title} goBack={navigation.goBack} />
      <ScrollView {...props} contentContainerStyle={styles.content}>
        {failed && <Notice text={`The ${title.toLowerCase()} could not be loaded.`} onRetry={reload} />}
        {entry === undefined && !failed && <Waiting />}
        {entry !== undefined && cards.length === 0 && <Notice text="There are no records to display" />}
        {cards}
      </ScrollView>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(16), padding: moderateScale(16) },
});
