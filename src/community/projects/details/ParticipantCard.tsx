import { StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import type { Participant } from '@/core/records/projects';
import { studentClassLevel } from '@/core/text/classes';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';

type ParticipantCardProps = {
  participant: Participant;
  /** The open community has no classes. */
  hideClass: boolean;
};

export const ParticipantCard = ({ participant, hideClass }: ParticipantCardProps) => (
  <View style={styles.card}>
    <Picture source={participant.profileImage || defaultUserProfilePicture} style={styles.photo} />
    <Text numberOfLines={2} style={styles.name}>
      {participant.username}
    </Text>
    {!hideClass && <Text style={styles.studentClass}>{studentClassLevel(participant.studentClass)}</Text>}
  </View>
);

const PHOTO = moderateScale(50);

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 4, width: moderateScale(90) },
  photo: { borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  name: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description, textAlign: 'center' },
  studentClass: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.smallText },
});
