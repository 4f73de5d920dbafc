import { StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import type { LinkedProfile } from '@/core/records/profiles';
import { capitalizeEachWord } from '@/core/text/capitalizeEachWord';
import { paddedDate } from '@/core/text/dates';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { CardButton } from '@/ui/CardButton';
import { cardLook } from '@/ui/cardLook';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type LinkedProfileRowProps = {
  entry: LinkedProfile;
  /** A student's has the name, and the time at the institute. */
  isStudent: boolean;
  onSelect: () => void;
  onMakePrimary: () => void;
};

export function LinkedProfileRow({ entry, isStudent, onSelect, onMakePrimary }: LinkedProfileRowProps) {
  const { name, instituteName = '', instituteAttachment, defaultProfile, createTime, leftTime } = entry;
  const institute = capitalizeEachWord(instituteName);

  return (
    <View style={styles.row}>
      <Picture source={instituteAttachment?.attachmentUrl ?? defaultUserProfilePicture} style={styles.avatar} />
      <View style={styles.texts}>
        {isStudent && Boolean(name) && <Text style={styles.name}>{name}</Text>}
        <Text numberOfLines={2} style={styles.institute}>
          {institute}
        </Text>
        {isStudent && (
          <Text style={styles.period}>
            {paddedDate(createTime)} - {leftTime === 0 ? 'Present' : paddedDate(leftTime)}
          </Text>
        )}
      </View>
      {defaultProfile && <Text style={styles.badge}>Primary</Text>}
      {/* Above what it opens, and below the other button. */}
      <CardButton label={isStudent && name ? `${name}, ${institute}` : institute} onPress={onSelect} />
      {!defaultProfile && leftTime === 0 && (
        <Touchable hitSlop={6} onPress={onMakePrimary} style={styles.button}>
          <Text style={styles.buttonText}>Make Primary</Text>
        </Touchable>
      )}
      <View style={styles.mark}>
        <AppIcon name="Next" size={moderateScale(isTablet ? 8 : 14)} color={colors.dimGray} />
      </View>
    </View>
  );
}

const AVATAR = moderateScale(isTablet ? 24 : 40);

const styles = StyleSheet.create({
  row: { ...cardLook, alignItems: 'center', flexDirection: 'row', gap: 10, minHeight: 60, padding: 10 },
  avatar: { borderRadius: AVATAR / 2, height: AVATAR, width: AVATAR },
  texts: { flex: 1, minWidth: 0 },
  name: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.title },
  institute: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description },
  period: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.smallText },
  badge: {
    backgroundColor: colors.lightBlue,
    borderRadius: 10,
    color: colors.darkBlue,
    fontFamily: fonts.medium,
    fontSize: size.smallText,
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 3,
  },
  button: {
    borderColor: colors.buttonColor,
    borderRadius: 14,
    borderWidth: 1,
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: 8,
  },
  // A press on it is one on the card beneath.
  mark: { pointerEvents: 'none' },
  buttonText: { color: colors.buttonColor, fontFamily: fonts.medium, fontSize: size.smallText },
});
