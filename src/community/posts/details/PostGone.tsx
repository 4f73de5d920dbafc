import { StyleSheet, View } from 'react-native';
import { openStart } from '@/core/session/openStart';
import { useSession } from '@/core/session/useSession';
import { colors } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { RoundedButton } from '@/ui/RoundedButton';
import { SignInNotice } from '../../SignInNotice';

type PostGoneProps = {
  what?: 'post' | 'forum' | 'project';
  /** Visitors read it too: signing in would not bring it back. */
  forVisitors?: boolean;
};

/** Stands where a post, forum or project would: it was removed, the page was opened without it, or nobody has signed in. */
export function PostGone({ what = 'post', forVisitors = false }: PostGoneProps) {
  const isVisitor = useSession()?.signedIn === false;

  return (
    <View style={styles.content}>
      {isVisitor && !forVisitors ? (
        <SignInNotice what={`this ${what}`} />
      ) : (
        <>
          <Notice text={`There is no ${what} to show here.`} />
          <RoundedButton label="Home" onPress={openStart} style={styles.button} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', backgroundColor: colors.primaryWhite, flexGrow: 1 },
  button: { flexGrow: 0 },
});
