import { StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { cardLook } from '@/ui/cardLook';
import { percentText } from './percentText';

export type Candidate = { photo?: string; name?: string; zentroviaId?: string; percent?: number };

/** Whose answers are shown, and how good they were. */
export const CandidateBand = ({ photo, name, zentroviaId, percent }: Candidate) => (
  <View style={styles.band}>
    <Picture source={photo || defaultUserProfilePicture} style={styles.photo} />
    <View style={styles.texts}>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.fact}>{`Zentrovia ID : ${zentroviaId ?? ''}`}</Text>
      <Text style={styles.fact}>{`% Scored : ${percentText(percent)}`}</Text>
    </View>
  </View>
);

const PHOTO = moderateScale(60);

const styles = StyleSheet.create({
  band: { ...cardLook, alignItems: 'center', flexDirection: 'row', gap: 14, padding: moderateScale(14) },
  photo: { borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
  fact: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
});
