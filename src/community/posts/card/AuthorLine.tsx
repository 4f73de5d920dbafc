import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import { abbreviatedFromNow } from '@/core/text/ages';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { AppIcon } from '@/ui/icons/AppIcon';

type AuthorLineProps = {
  name: string | undefined;
  photo: string | undefined;
  createTime: number | string | undefined;
  nameLines?: number;
  /** Marks what everybody can see, inside an institute's own community. */
  isPublic?: boolean;
  /** Stands under the name. */
  children?: ReactNode;
};

/** Who wrote a post or forum, and when. */
export const AuthorLine = ({ name, photo, createTime, nameLines = 1, isPublic, children }: AuthorLineProps) => (
  <>
    <View style={styles.ring}>
      <Picture source={photo || defaultUserProfilePicture} style={styles.photo} />
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={nameLines} style={styles.name}>
        {name || 'Anonymous'}
      </Text>
      {children}
      <View style={styles.time}>
        {Boolean(createTime) && (
          <AppIcon name="Time" size={moderateScale(isTablet ? 6 : 10)} color={colors.primaryGrey} />
        )}
        <Text style={styles.age}>{abbreviatedFromNow(createTime)}</Text>
        {isPublic && <AppIcon name="Web_Stroke" size={moderateScale(isTablet ? 7 : 12)} color={colors.primaryGrey} />}
      </View>
    </View>
  </>
);

const PHOTO = moderateScale(isTablet ? 30 : 50);
const RING = PHOTO + moderateScale(10);

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    borderColor: colors.Highlight,
    borderRadius: RING / 2,
    borderStyle: 'dashed',
    borderWidth: 1,
    height: RING,
    justifyContent: 'center',
    width: RING,
  },
  photo: { borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  texts: { flex: 1, minWidth: 0 },
  name: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
  time: { alignItems: 'center', flexDirection: 'row', gap: 5 },
  age: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.description },
});
