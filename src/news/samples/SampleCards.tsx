/*
 * Supplies the sample screens with groups of article, publisher and author cards built from
 * constants. Articles and publishers are wrapped in `Drawing`, which shuts out touch, keyboard and
 * screen readers. Author cards are not wrapped, so they stay pressable and open the author page.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { defaultProductLogo } from '@/core/constants';
import { NewsCards } from '../articles/NewsCards';
import { CARD_GAP, CardRow } from '../home/CardRow';
import { NewsPublication } from '../publishers/NewsPublication';
import { NewsAuthor } from './NewsAuthor';

const NUMBERS = [1, 2, 3, 4];

/**
 * The ids are strings '1' to '3' and serve as keys; the whole array is also passed to each card as
 * the list it belongs to.
 */
const articles = [1, 2, 3].map((number) => ({
  _id: String(number),
  category: 'FEATURED',
  header: 'The headline of an article',
  summary: 'Its first lines tell what the article is about.',
  name: 'a publisher',
  imageUrl: defaultProductLogo,
}));

export const SampleArticles = () => (
  <CardRow>
    <Drawing>
      {articles.map((item) => (
        <NewsCards key={item._id} item={item} newsData={articles} page="home" signedIn={false} />
      ))}
    </Drawing>
  </CardRow>
);

export const SamplePublishers = () => (
  <CardRow>
    <Drawing>
      {NUMBERS.map((number) => (
        <NewsPublication key={number} item={{ title: `Publisher ${number}`, imageUrl: defaultProductLogo }} />
      ))}
    </Drawing>
  </CardRow>
);

/**
 * The numbers serve only as keys, since the four cards are alike. The result is a bare array, so
 * its parent has to arrange it.
 */
export const SampleAuthors = () => NUMBERS.map((number) => <NewsAuthor key={number} />);

/** Keeps a browser's keyboard out; the toolkit's types lack it. */
const unreachable: object = { inert: true };

/** Nothing real stands behind these cards, so they take no press. */
const Drawing = ({ children }: { children: ReactNode }) => (
  <View
    {...unreachable}
    aria-hidden
    importantForAccessibility="no-hide-descendants"
    pointerEvents="none"
    style={styles.drawing}
  >
    {children}
  </View>
);

/**
 * `CardRow` gets `Drawing` as its single child, so the space between the cards has to be set here.
 */
const styles = StyleSheet.create({
  drawing: { flexDirection: 'row', gap: CARD_GAP },
});
