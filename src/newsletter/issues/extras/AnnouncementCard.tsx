/*
 * Lays out an announcement as a picture, its texts and a tilted icon, on a card with a coloured
 * strip along the left edge. Strip and icon are positioned absolutely and take no room in the row,
 * so the sizes below have to keep them clear of the rest.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { cardLook } from '@/ui/cardLook';
import type { Announcement } from '../../config/records';

/**
 * The strip comes first among the children because later ones are painted over it; moved further
 * down, it would cover part of the picture.
 */
export const AnnouncementCard = ({ announcement }: { announcement: Announcement }) => (
  <View role="article" aria-label={announcement.title} style={styles.card}>
    <View style={styles.strip} />
    <Picture source={announcement.attachmentUrl} contentFit="cover" style={styles.picture} />
    <View style={styles.texts}>
      <Text style={styles.title}>{announcement.title}</Text>
      <Text style={styles.message}>{announcement.message}</Text>
    </View>
    <Image source={require('../../../../assets/images/ic_announcement_ico.png')} style={styles.icon} />
  </View>
);

/**
 * The other measures derive from these two. With 96 unscaled, the strip is 57.6 wide and ends
 * behind the picture, which starts at the padding of 12 and reaches to 108.
 */
const PICTURE = moderateScale(96);
const ICON = moderateScale(36);

const styles = StyleSheet.create({
  card: {
    ...cardLook,
    alignItems: 'center',
    flexDirection: 'row',
    gap: moderateScale(12),
    minHeight: PICTURE + moderateScale(32),
    overflow: 'hidden',
    padding: moderateScale(12),
  },
  strip: {
    backgroundColor: colors.OldPink,
    bottom: 0,
    left: 0,
    position: 'absolute',
    top: 0,
    width: PICTURE * 0.6,
  },
  picture: {
    backgroundColor: colors.lavenderGray,
    borderColor: colors.Highlight,
    borderRadius: 8,
    borderWidth: 5,
    height: PICTURE,
    width: PICTURE,
  },
  // Clear of the icon.
  texts: { flex: 1, gap: 4, paddingBottom: ICON * 0.8 },
  title: { color: colors.primaryBlack, fontFamily: fonts.bold, fontSize: size.header },
  message: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title },
  icon: {
    bottom: 8,
    height: ICON,
    position: 'absolute',
    right: 8,
    transform: [{ rotate: '-55deg' }],
    width: ICON,
  },
});
