import { StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import type { FacultyPerson } from '@/core/navigation/routes';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';

/** Whose history it is. */
export const MemberHead = ({ member }: { member: FacultyPerson }) => (
  <View style={styles.head}>
    <Picture source={member.attachment?.attachmentUrl || defaultUserProfilePicture} style={styles.photo} />
    <Text accessibilityRole="header" style={styles.name}>
      {member.firstName} {member.lastName}
    </Text>
    <Text style={styles.text}>{member.email}</Text>
    <Text style={styles.text}>{member.subjectsList.map(({ name }) => name).join(', ')}</Text>
  </View>
);

const PHOTO = moderateScale(80);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 4, paddingBottom: moderateScale(16) },
  photo: { borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  name: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header, textAlign: 'center' },
  text: {
    color: colors.dimGray,
    fontFamily: fonts.regular,
    fontSize: size.title,
    maxWidth: '100%',
    textAlign: 'center',
  },
});
