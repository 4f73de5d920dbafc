import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { SkeletonList } from '@/ui/SkeletonList';
import { SkeletonShape } from '@/ui/SkeletonShape';
import { cardFrame, DeckCard } from './DeckCard';
import { PICTURE } from './PictureStrip';
import { useDecks } from './useDecks';

export function Decks() {
  const navigation = useNavigation();
  const { data: decks, failed, reload } = useDecks();

  return (
    <ScreenWithPadding>
      <ProfileHeader title="News Decks" goBack={navigation.goBack} />
      {decks ? (
        <ScrollView contentContainerStyle={styles.list}>
          {decks.map((deck) => (
            <DeckCard key={deck.name} data={deck} />
          ))}
          {decks.length === 0 && <Notice text="There are no decks today." />}
        </ScrollView>
      ) : failed ? (
        <Notice text="The decks could not be loaded." onRetry={reload} />
      ) : (
        <SkeletonList card={<DeckSkeleton />} count={6} style={styles.list} />
      )}
    </ScreenWithPadding>
  );
}

const DeckSkeleton = () => (
  <View style={styles.card}>
    <SkeletonShape {...PICTURE} radius={10} />
    <View style={styles.lines}>
      <SkeletonShape width="60%" height={16} />
      <SkeletonShape width="40%" height={16} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 14, padding: 14 },
  card: { ...cardFrame, gap: 12, padding: 12 },
  lines: { flex: 1, gap: 10, justifyContent: 'center' },
});
