import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import type { LinkedInstituteProfile } from '@/quiz/records';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Overlay } from '@/ui/Overlay';
import { Touchable } from '@/ui/Touchable';

type PlayQuizAsModalProps = {
  visible: boolean;
  onClose: () => void;
  options?: readonly LinkedInstituteProfile[];
  /** Closing afterwards is left to the owner. */
  onSelect: (profile: LinkedInstituteProfile) => void;
};

/** Asks as which of the linked students the daily quiz is played. */
export function PlayQuizAsModal({ visible, onClose, options = [], onSelect }: PlayQuizAsModalProps) {
  return (
    <Overlay visible={visible} label="Play Quiz In" onDismiss={onClose} onPressOutside={onClose} backdrop="#00000066">
      <View style={styles.card}>
        <View style={styles.header}>
          <Text accessibilityRole="header" style={styles.title}>
            Play Quiz In
          </Text>
          <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={onClose} style={styles.close}>
            <AppIcon name="Close_Bold" size={moderateScale(isTablet ? 8 : 12)} color="#333" />
          </Pressable>
        </View>
        <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
          {options.map((profile, index) => (
            <Touchable
              key={profile.id}
              accessibilityLabel={[profile.name, profile.instituteName].filter(Boolean).join(', ')}
              onPress={() => onSelect(profile)}
              style={[styles.row, index > 0 && styles.line]}
            >
              <Picture source={profile.imageUrl || defaultUserProfilePicture} style={styles.avatar} />
              <View style={styles.texts}>
                {profile.name && <Text style={styles.name}>{profile.name}</Text>}
                <Text style={profile.name ? styles.school : styles.name}>{profile.instituteName}</Text>
              </View>
            </Touchable>
          ))}
        </ScrollView>
      </View>
    </Overlay>
  );
}

const AVATAR = moderateScale(isTablet ? 20 : 30);
const MARGIN = moderateScale(20);

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.primaryWhite,
    borderRadius: moderateScale(15),
    boxShadow: '0 4px 12px #00000033',
    left: isTablet ? '15%' : '5%',
    maxHeight: '55%',
    overflow: 'hidden',
    position: 'absolute',
    right: isTablet ? '15%' : '5%',
    top: isTablet ? '25%' : '35%',
  },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: MARGIN,
    paddingTop: 16,
  },
  title: { color: colors.OldPink, fontFamily: fonts.bold, fontSize: size.title },
  close: { margin: -12, padding: 12 },
  list: { flexGrow: 0 },
  rows: { paddingBottom: 20, paddingTop: 8 },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 12,
    marginLeft: MARGIN,
    paddingRight: MARGIN,
    paddingVertical: 10,
  },
  line: { borderTopColor: '#ECECEF', borderTopWidth: 1 },
  avatar: { backgroundColor: colors.lavenderGray, borderRadius: AVATAR / 2, height: AVATAR, width: AVATAR },
  texts: { flex: 1 },
  name: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  school: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
});
