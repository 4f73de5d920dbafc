/*
 * Draws an author's page from fixed sample data: photo, name and position on top, then a row of
 * articles and a row of publishers. It takes no parameters, so it looks the same whichever author
 * card led here.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { sampleAuthor } from './NewsAuthor';
import { SampleArticles, SamplePublishers } from './SampleCards';
import { SampleHeader } from './SampleHeader';

/**
 * The name appears twice, once as the heading and once after "CEO, " in the line below.
 */
export function AuthorDetail() {
  return (
    <ScrollView style={styles.screen}>
      <SampleHeader />
      <View style={styles.author}>
        <Picture source={sampleAuthor.photo} style={styles.photo} />
        <Text accessibilityRole="header" style={styles.name}>
          {sampleAuthor.name}
        </Text>
        <Text style={styles.position}>CEO, {sampleAuthor.name}</Text>
      </View>
      <SampleArticles />
      <SamplePublishers />
    </ScrollView>
  );
}

/**
 * Height, width and twice the corner radius all come from this value, which is what keeps the
 * photo round.
 */
const PHOTO = moderateScale(110);

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.primaryWhite },
  author: { alignItems: 'center', paddingBottom: 16 },
  photo: { backgroundColor: colors.lavenderGray, borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  name: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: moderateScale(22), marginTop: 10 },
  position: { color: colors.primaryGrey, fontFamily: fonts.italic, fontSize: size.title },
});
