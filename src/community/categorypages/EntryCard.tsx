import { useNavigation } from '@react-navigation/native';
import { ForumCard } from '../cards/ForumCard';
import { PostSummaryCard } from '../cards/PostSummaryCard';
import { useOpenForum } from '../forums/useOpenForum';
import { BandroListItem } from '../projects/BandroListItem';
import type { Entry } from './contents';

type EntryCardProps = {
  entry: Entry;
  userId: string | undefined;
  /** Opened by somebody who has not signed in. */
  guest: boolean;
};

/** Leads to a post, forum or project. */
export function EntryCard({ entry, userId, guest }: EntryCardProps) {
  const navigation = useNavigation();
  const openForum = useOpenForum({ guest });

  if (entry.entityType === 'POST') {
    const { slug } = entry;
    const open = () => slug && navigation.navigate('FeedDetails', { slug, murmo: false });
    return <PostSummaryCard post={entry} onOpen={open} unknownText="Unsupported post type" />;
  }
  return entry.entityType === 'FORUM' ? (
    <ForumCard forum={entry} onPress={() => openForum(entry)} />
  ) : (
    <BandroListItem item={entry} requestingUserId={userId} />
  );
}
