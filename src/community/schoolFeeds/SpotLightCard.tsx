import { StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import type { Post } from '@/core/records/posts';
import { convertToClass } from '@/core/text/classes';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { CardButton } from '@/ui/CardButton';
import { cardLook } from '@/ui/cardLook';
import { gradient } from '@/ui/gradient';
import { AppIcon } from '@/ui/icons/AppIcon';
import { ContentPicture } from '../posts/content/ContentPicture';
import { VideoStill } from '../posts/content/VideoStill';

/** A student's picture, class and school. */
export function SpotLightCard({ post, onOpen }: { post: Post; onOpen: () => void }) {
  const { attachmentIds, studentClass, thumbnail } = post;
  const instituteName = post.instituteName || 'N/A';
  const isVideo = post.attachmentType === 'VIDEO';
  const level = studentClass && `Class : ${convertToClass(studentClass)}`;

  return (
    <View role="article" style={styles.card}>
      {isVideo ? (
        <VideoStill still={thumbnail} playSign compact />
      ) : (
        <ContentPicture address={attachmentIds[0]?.attachmentUrl || defaultUserProfilePicture} style={styles.picture} />
      )}
      <View style={styles.institute}>
        <AppIcon name="Institution" size={moderateScale(isTablet ? 10 : 16)} color={colors.buttonColor} />
        <Text numberOfLines={1} style={styles.name}>
          {instituteName}
        </Text>
      </View>
      {level && (
        <View style={styles.badge}>
          <Text style={styles.level}>{level}</Text>
        </View>
      )}
      {/* The still picture of a video takes its presses itself. */}
      <View style={[styles.button, isVideo && styles.belowVideo]}>
        <CardButton label={[level, instituteName].filter(Boolean).join(', ')} onPress={onOpen} />
      </View>
    </View>
  );
}

const MEDIA = moderateScale(150);

const styles = StyleSheet.create({
  card: { ...cardLook, borderColor: colors.lavenderGray, borderWidth: 1, overflow: 'hidden' },
  picture: { height: MEDIA },
  institute: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 8,
    height: moderateScale(56),
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingTop: 10,
  },
  name: { color: colors.primaryBlack, flexShrink: 1, fontFamily: fonts.medium, fontSize: size.description },
  badge: {
    ...gradient('linear-gradient(135deg, #41d4ce, #045baa)'),
    borderRadius: 20,
    bottom: moderateScale(45),
    left: moderateScale(15),
    paddingHorizontal: 14,
    paddingVertical: 4,
    position: 'absolute',
  },
  level: { color: colors.primaryWhite, fontFamily: fonts.semibold, fontSize: size.description },
  button: StyleSheet.absoluteFill,
  belowVideo: { top: MEDIA },
});
