import { useParams } from '@/core/navigation/useParams';
import { AnnouncementCard } from './AnnouncementCard';
import { ExtrasScreen } from './ExtrasScreen';

/** What the school tells its readers in an issue. */
export function SpecialAnnouncement() {
  const { slug } = useParams('SpecialAnnouncement');
  return (
    <ExtrasScreen
      title="Special Announcement"
      slug={slug}
      cardsOf={({ announcements }) =>
        announcements.map((announcement, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two may read alike, and none ever moves
          <AnnouncementCard key={place} announcement={announcement} />
        ))
      }
    />
  );
}
