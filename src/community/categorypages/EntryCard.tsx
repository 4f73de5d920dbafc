import { useNavigation } from '@react-navigation/native';
import { ForumCard } from '../cards/ForumCard';
import { PostSummaryCard } from '../cards/PostSummaryCard';
import { BandroListItem } from '../projects/BandroListItem';
import type { Entry } from './contents';

/** Leads to a post, forum or project. */
export function EntryCard({ entry, userId }: { entry: Entry; userId: string | undefined }) {
  const navigation = useNavigation();

  if (entry.entityType === 'POST') {
    const { slug } = entry;
    const open = () => slug && navigation.navigate('FeedDetails', { slug, murmo: false });
    return <PostSummaryCard post={entry} onOpen={open} unknownText="Unsupported post type" />;
  }
  return entry.entityType === 'FORUM' ? (
    <ForumCard forum={entry} onPress={() => navigation.navigate('ForumView', { item: entry, murmo: false })} />
  ) : (
    <BandroListItem item={entry} requestingUserId={userId} />
  );
}
