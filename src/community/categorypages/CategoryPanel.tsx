import { useNavigation } from '@react-navigation/native';
import { readerId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { Notice } from '@/ui/Notice';
import { PanelFrame } from '../panel/PanelFrame';
import { PostSection } from '../panel/PostSection';
import { TopicSection } from '../panel/TopicSection';
import { useTopRatedPosts } from '../posts/useTopRatedPosts';

type CategoryPanelProps = {
  murmo: boolean;
  topic: string;
  onTopic: (topic: string) => void;
};

/** The choice of a topic, and the best posts of the whole community. */
export function CategoryPanel({ murmo, topic, onTopic }: CategoryPanelProps) {
  const navigation = useNavigation();
  const session = useSession();
  const userId = session && readerId(session.user);
  const topRated = useTopRatedPosts(userId, { enabled: session?.signedIn === true });

  return (
    <PanelFrame label="category" onOpen={() => session?.signedIn && topRated.reload()}>
      {({ section, close }) => (
        <>
          <TopicSection section={section} close={close} topic={topic} onTopic={onTopic} />
          <PostSection
            title="Top Rated Posts"
            section={section}
            posts={topRated.data ?? []}
            moreFrom={6}
            onOpen={({ slug }) => {
              close();
              if (slug) navigation.navigate('FeedDetails', { slug });
            }}
            onMore={(title) => {
              close();
              navigation.navigate('ViewMore', { title, murmo });
            }}
          />
          {topRated.failed && <Notice text="The top rated posts could not be loaded." onRetry={topRated.reload} />}
        </>
      )}
    </PanelFrame>
  );
}
