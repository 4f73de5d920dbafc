/*
 * Shows the results for a title in two tabs, articles and related topics. The title starts from
 * the route and then lives in state; `useSearchResults` turns it into two result sets, and
 * `FoundList` decides between placeholder, failure, empty text and content. Picking a topic
 * replaces the title, so the same screen searches again.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { articleId } from '@/core/records/articles';
import { newsReaderId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { colors, isLargeScreen, moderateScale } from '@/core/theme';
import { fieldBox, fieldText } from '@/ui/form/FormField';
import { AppIcon } from '@/ui/icons/AppIcon';
import { SkeletonList } from '@/ui/SkeletonList';
import { SkeletonShape } from '@/ui/SkeletonShape';
import { TabRow } from '@/ui/TabRow';
import { Touchable } from '@/ui/Touchable';
import { FoundList } from './FoundList';
import { ListItem, PICTURE_SIZE } from './ListItem';
import { TokenItem } from './TokenItem';
import { useSearchResults } from './useSearchResults';

/**
 * The keys are the values of `Tab`, and the texts are the labels. The screen tests only for
 * 'news', so a further key would show the topics until it had a branch of its own.
 */
const tabs = { news: 'IN NEWS', token: 'RELATED TOPICS' };
type Tab = keyof typeof tabs;

/** What was found for a title. */
export function SearchList() {
  const navigation = useNavigation();
  const params = useParams('SearchList');
  // The route's title is read only at the first render; later changes come from `changeTitle`. A
  // missing one counts as an empty text.
  const [title, setTitle] = useState(params.title ?? '');
  const [activeTab, setActiveTab] = useState<Tab>('news');
  const { articles, topics } = useSearchResults(title);
  const session = useSession();
  // Stays empty until there is a session, and is passed on to the topics in that state.
  const userId = session && newsReaderId(session);

  // Topics are picked in the second tab, so the first is brought back to show the news found for
  // the new title.
  const changeTitle = (topic: string) => {
    setTitle(topic);
    setActiveTab('news');
  };

  // The header looks like the search field but is a button leading back. Topics picked here add no
  // navigation step, so one press leaves the screen however many were followed. Each list's key
  // contains the title: a new title mounts a new list, which starts at the top instead of keeping
  // the old scroll position.
  return (
    <View style={styles.screen}>
      <Touchable
        accessibilityLabel={`Change the search for ${title}`}
        onPress={navigation.goBack}
        style={styles.header}
      >
        <AppIcon name="Search" size={moderateScale(isLargeScreen ? 12 : 18)} color={colors.primaryGrey} />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </Touchable>
      <TabRow tabs={tabs} active={activeTab} onChange={setActiveTab} color={colors.Highlight} />
      {activeTab === 'news' ? (
        <FoundList
          key={`news ${title}`}
          found={articles}
          placeholder={<SkeletonList card={<ItemSkeleton />} style={styles.placeholders} />}
          failure="The news could not be loaded."
          nothing={`Nothing was found for “${title}”.`}
        >
          {(items) => items.map((item) => <ListItem key={articleId(item)} item={item} data={items} />)}
        </FoundList>
      ) : (
        <FoundList
          key={`topics ${title}`}
          found={topics}
          placeholder={
            <SkeletonList card={<SkeletonShape width="60%" height={44} radius={22} />} style={styles.placeholders} />
          }
          failure="The related topics could not be loaded."
          nothing={`There are no topics related to “${title}”.`}
        >
          {(items) => (
            <View style={styles.topics}>
              {items.map((topic) => (
                <TokenItem key={topic} item={topic} changeTitle={changeTitle} userId={userId} />
              ))}
            </View>
          )}
        </FoundList>
      )}
    </View>
  );
}

/**
 * Mirrors a `ListItem` with the same picture size, corner radius and gap, so the layout barely
 * shifts when articles replace it. The shorter second bar suggests the end of a headline.
 */
const ItemSkeleton = () => (
  <View style={styles.itemSkeleton}>
    <SkeletonShape width={PICTURE_SIZE} height={PICTURE_SIZE} radius={10} />
    <View style={styles.lines}>
      <SkeletonShape width="100%" height={14} />
      <SkeletonShape width="70%" height={14} />
    </View>
  </View>
);

/**
 * `fieldBox` and `fieldText` are spread first, so the entries after them win; they give the header
 * the look of a form field.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colors.primaryWhite, flex: 1 },
  header: {
    ...fieldBox,
    alignItems: 'center',
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 16,
    marginVertical: moderateScale(12),
    paddingHorizontal: 16,
    width: '87%',
  },
  title: { ...fieldText, flex: 1 },
  placeholders: { padding: 16 },
  itemSkeleton: { flexDirection: 'row', gap: 12 },
  lines: { flex: 1, gap: 10 },
  topics: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 16 },
});
