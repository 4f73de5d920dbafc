import { StyleSheet, View } from 'react-native';
import { resetTo } from '@/core/navigation/navigationRef';
import { useSession } from '@/core/session/useSession';
import { colors } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { RoundedButton } from '@/ui/RoundedButton';
import { SignInNotice } from '../../SignInNotice';

/** Stands where a post or forum would: it was removed, the page was opened without it, or nobody has signed in. */
export function PostGone({ what = 'post' }: { what?: 'post' | 'forum' }) {
  const isVisitor = useSession()?.signedIn === false;

  return (
    <View style={styles.content}>
      {isVisitor ? (
        <SignInNotice what={`this ${what}`} />
      ) : (
        <>
          <Notice text={`There is no ${what} to show here.`} />
          <RoundedButton label="Home" onPress={() => resetTo('HomeBase')} style={styles.button} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', backgroundColor: colors.primaryWhite, flexGrow: 1 },
  button: { flexGrow: 0 },
});
