import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { abbreviatedFromNow } from '@/core/text/ages';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { AuthorPhoto } from './AuthorPhoto';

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
    <AuthorPhoto photo={photo} diameter={PHOTO} ring={PHOTO + moderateScale(10)} />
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

const styles = StyleSheet.create({
  texts: { flex: 1, minWidth: 0 },
  name: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
  time: { alignItems: 'center', flexDirection: 'row', gap: 5 },
  age: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.description },
});
