import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { pause } from '@/core/pause';
import { postingContact } from '@/core/session/communityIds';
import type { PostPermission } from '@/core/session/posting';
import { useSession } from '@/core/session/useSession';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Logo } from '@/ui/Logo';
import { Touchable } from '@/ui/Touchable';
import { getProjectPermissionCheck } from './api';
import { hasOptions } from './authorRules';
import { PostEditor } from './PostEditor';
import { type PostOption, PostOptionsModal } from './PostOptionsModal';

type PostPopupProps = {
  murmo: boolean;
  /** In which roles the user may post. */
  permission: PostPermission;
  /** The feed has something new to load. */
  onPosted: () => void;
};

/** The card above a feed that opens the composer. */
export function PostPopup({ murmo, permission, onPosted }: PostPopupProps) {
  const navigation = useNavigation();
  const session = useSession();
  const contact = session && postingContact(session);
  const { data: projects } = useLoad(
    ['project permission', contact],
    async () => (contact ? getProjectPermissionCheck(contact) : {}),
    { enabled: contact !== undefined },
  );
  const [open, setOpen] = useState<'options' | 'editor'>();
  const close = () => setOpen(undefined);

  async function choose(option: PostOption) {
    close();
    await pause(100);
    if (option === 'POST') setOpen('editor');
    else navigation.navigate('OpenFromWeb');
  }

  return (
    <View style={styles.card}>
      <Logo small style={styles.logo} />
      <Touchable
        onPress={() => setOpen(hasOptions(permission, projects, session?.user?.type) ? 'options' : 'editor')}
        style={styles.write}
      >
        <Text style={styles.text}>Post something new!</Text>
      </Touchable>
      <Touchable onPress={() => navigation.navigate('OpenFromWeb')} style={styles.article}>
        <AppIcon name="News" size={20} color={colors.OldPink} />
        <Text style={styles.label}>Article</Text>
      </Touchable>
      <PostOptionsModal
        visible={open === 'options'}
        permission={permission}
        projectPermission={projects}
        userKind={session?.user?.type}
        onOptionPress={choose}
        onClose={close}
      />
      {session && open === 'editor' && (
        <PostEditor
          session={session}
          murmo={murmo}
          onClose={close}
          onPosted={() => {
            close();
            onPosted();
          }}
          onView={async (slug) => {
            close();
            await pause(500);
            navigation.navigate('FeedDetails', { slug, murmo: true });
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderRadius: moderateScale(14),
    flexDirection: 'row',
    gap: moderateScale(10),
    padding: moderateScale(10),
  },
  logo: { height: moderateScale(30), width: moderateScale(30) },
  write: {
    backgroundColor: colors.backgroundColor,
    borderRadius: moderateScale(20),
    flex: 1,
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: moderateScale(14),
  },
  text: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title },
  article: { alignItems: 'center', gap: 4, justifyContent: 'center', minHeight: 44, minWidth: 44 },
  label: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.smallText },
});
