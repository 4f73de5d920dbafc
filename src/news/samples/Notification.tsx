/*
 * Shows a sample screen of notifications: a header, a line, and two identical rows made from one
 * fixed text and the sample author's photo.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { HorizontalLine } from '@/ui/HorizontalLine';
import { sampleAuthor } from './NewsAuthor';
import { SampleHeader } from './SampleHeader';

/**
 * Long enough to wrap beside the photo; a row shows at most three lines of it.
 */
const TEXT = 'Notification Lorem Ipsum Dolor SIt amet is just dummy text for the typesetting industry @mention #news';

export function Notification() {
  return (
    <ScrollView style={styles.screen}>
      <SampleHeader title="Notification" glyph="EDIT" />
      <HorizontalLine />
      <NotificationItem />
      <NotificationItem />
    </ScrollView>
  );
}

/**
 * Each item draws the line below itself, and the screen draws the one above the first, so two
 * items stand between three lines.
 */
const NotificationItem = () => (
  <>
    <View style={styles.row}>
      <Picture source={sampleAuthor.photo} style={styles.avatar} />
      <Text numberOfLines={3} style={styles.text}>
        {TEXT}
      </Text>
    </View>
    <HorizontalLine />
  </>
);

const AVATAR = moderateScale(50);

/**
 * `flex: 1` on the text gives it the width the photo leaves, so it wraps instead of running off
 * the row.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colors.primaryWhite },
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, padding: 16 },
  avatar: { backgroundColor: colors.lavenderGray, borderRadius: AVATAR / 2, height: AVATAR, width: AVATAR },
  text: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.regular, fontSize: size.title },
});
