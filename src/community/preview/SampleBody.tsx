/*
 * Draws the body of a sample post by its type: a line of text, one picture, a video, or a
 * scrolling row of thumbnails.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { SampleVideo } from './SampleVideo';
import type { SamplePost } from './samples';

/** The count on the last picture leaves them out. */
const SHOWN_BESIDE_COUNT = 2;

/**
 * The defaults let a post leave out images or video, as a text post does.
 */
export function SampleBody({ post: { type, images = [], video = '' } }: { post: SamplePost }) {
  if (type === 'text') return <Text style={styles.text}>This is a text-only post.</Text>;
  if (type === 'image') return <Picture source={images[0]} style={styles.picture} />;
  if (type === 'video') return <SampleVideo address={video} />;
  // The type is a plain string, so the compiler cannot rule out other values. They end here, which
  // leaves only 'images' for the code below.
  if (type !== 'images') return <Text style={styles.text}>Unsupported content type.</Text>;
  // Every picture is drawn, and the count lies over the last one when there are more than two.
  // Five pictures put +3 on the fifth, while two show no count. Addresses are the keys, so one
  // post cannot list the same picture twice.
  return (
    <ScrollView horizontal contentContainerStyle={styles.row}>
      {images.map((image, index) => (
        <View key={image}>
          <Picture source={image} style={styles.thumbnail} />
          {index === images.length - 1 && images.length > SHOWN_BESIDE_COUNT && (
            <View style={styles.more}>
              <Text style={styles.count}>+{images.length - SHOWN_BESIDE_COUNT}</Text>
            </View>
          )}
        </View>
      ))}
    </ScrollView>
  );
}

const THUMBNAIL = moderateScale(80);

const styles = StyleSheet.create({
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
  picture: { height: moderateScale(200), width: '100%' },
  row: { gap: 8 },
  thumbnail: { backgroundColor: colors.lavenderGray, borderRadius: 8, height: THUMBNAIL, width: THUMBNAIL },
  more: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: '#00000080',
    borderRadius: 8,
    justifyContent: 'center',
  },
  count: { color: colors.primaryWhite, fontFamily: fonts.semibold, fontSize: size.header },
});
