import { StyleSheet, View } from 'react-native';
import type { UserDetails } from '@/core/session';
import { moderateScale } from '@/core/theme';
import { ViewedAs } from '@/ui/ViewedAs';

/** In which role, and at which institute, somebody is here. The institute itself has no role. */
function viewerOf({ type, adminId, id, name, instituteName }: UserDetails) {
  if (type !== 'INSTITUTE') return { role: type, name: instituteName };
  return { role: adminId && id ? 'Admin' : undefined, name };
}

/** Says above a list of the own institute who is looking at it; nothing while that is not known. */
export const Viewer = ({ user }: { user: UserDetails | null | undefined }) =>
  user && (
    <View style={styles.line}>
      <ViewedAs {...viewerOf(user)} />
    </View>
  );

const styles = StyleSheet.create({
  line: { paddingHorizontal: moderateScale(12), paddingTop: moderateScale(12) },
});
