import { StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { FormScroll } from '@/ui/form/FormScroll';
import { Notice } from '@/ui/Notice';
import { Waiting } from '@/ui/Waiting';
import { PostGone } from '../../posts/details/PostGone';
import { ForumPanel } from '../panel/ForumPanel';
import { ForumMenu } from './ForumMenu';
import { ForumTalk } from './ForumTalk';
import { ForumText } from './ForumText';
import { GuestTalk } from './GuestTalk';
import { type ForumOptions, useForum } from './useForum';

/** A forum with its side panel, its text, and what people say about it. */
export function ForumPage({ guest = false, ...options }: ForumOptions) {
  const { forum, listed, failed, reload, ...reader } = useForum({ ...options, guest });
  const waiting = forum === undefined && (guest || !failed);
  // What the list told of it is better than nothing.
  const shown = forum ?? (failed && !guest && listed.title ? listed : undefined);

  return (
    <View style={styles.place}>
      <FormScroll style={styles.content}>
        {waiting && <Waiting centred={!failed} />}
        {failed && <Notice text="The forum could not be loaded." onRetry={reload} />}
        {forum === null && <PostGone what="forum" forVisitors={guest} />}
        {shown && (
          <ForumText
            forum={shown}
            menu={forum && <ForumMenu forum={forum} guest={guest} reporterId={reader.identities?.[0]?.userId} />}
            readerId={reader.userId}
            guest={guest}
          />
        )}
        {forum && (guest ? <GuestTalk forum={forum} /> : <ForumTalk forum={forum} {...reader} onReacted={reload} />)}
      </FormScroll>
      {forum !== null && <ForumPanel guest={guest} murmo={options.murmo} forum={forum ?? listed} />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { backgroundColor: colors.primaryWhite, flex: 1 },
  // The tab that opens the side panel covers none of the text.
  content: { flexGrow: 1, gap: 12, paddingHorizontal: moderateScale(24), paddingVertical: 14 },
});
