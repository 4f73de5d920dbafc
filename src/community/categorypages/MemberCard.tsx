import { StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { cardLook } from '@/ui/cardLook';
import type { CommunityMember } from './api';

export type MemberLook = 'admin' | 'mentor' | 'member';

export const MemberCard = ({ member, look }: { member: CommunityMember; look: MemberLook }) => (
  <View style={[styles.card, cards[look]]}>
    <Picture
      source={member.imageUrl || defaultUserProfilePicture}
      contentFit="cover"
      style={look === 'mentor' ? styles.portrait : styles.photo}
    />
    <Text numberOfLines={2} style={styles.name}>
      {member.userName || 'Anonymous'}
    </Text>
  </View>
);

const PHOTO = moderateScale(76);

const cards = StyleSheet.create({
  admin: { height: moderateScale(160), width: moderateScale(160) },
  mentor: { height: moderateScale(205), width: moderateScale(160) },
  member: { height: moderateScale(140), width: moderateScale(140) },
});

const styles = StyleSheet.create({
  card: { ...cardLook, alignItems: 'center', gap: 8, justifyContent: 'center', padding: 10 },
  photo: { borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  portrait: { alignSelf: 'stretch', borderRadius: 8, flex: 1 },
  name: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description, textAlign: 'center' },
});
