/*
 * Draws the sample posts as cards, each with the same author lines, a body that SampleBody picks
 * by the post's type, and a row of Like, Comment and Share. One flag, held above the cards, opens
 * a single comments sheet that they share. Pressing Comment on a card sets the flag, and the
 * sheet's onClose clears it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { BottomSheet } from '@/ui/BottomSheet';
import { cardLook } from '@/ui/cardLook';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { PostCommentSection } from './PostCommentSection';
import { SampleBody } from './SampleBody';
import { sampleComment, samplePosts } from './samples';

export function Feeds() {
  // A boolean is enough because the sheet shows the same sample comment whichever card was
  // pressed. Comments that differ by post would need the post's id here instead.
  const [commented, setCommented] = useState(false);

  return (
    <View style={styles.list}>
      {samplePosts.map((post) => (
        <View key={post.id} style={styles.card}>
          <View style={styles.header}>
            <View style={styles.frame}>
              <Picture source={defaultUserProfilePicture} style={styles.photo} />
            </View>
            <View style={styles.texts}>
              <Text style={styles.title}>Unverified Ins</Text>
              <Text style={styles.text}>
                posted in the group <Text style={styles.group}>Alumni Updates</Text>
              </Text>
              <Text style={styles.text}>3d ago</Text>
            </View>
          </View>
          <SampleBody post={post} />
          <View style={styles.footer}>
            <Action glyph="Like_Stroke" label="Like" />
            <Touchable accessibilityLabel="Comment" onPress={() => setCommented(true)}>
              <Action glyph="Comments" label="Comment" />
            </Touchable>
            <Action glyph="Share_Stroke" label="Share" />
          </View>
        </View>
      ))}
      <BottomSheet visible={commented} title="Comments" height={moderateScale(400)} onClose={() => setCommented(false)}>
        <PostCommentSection comments={[sampleComment]} />
      </BottomSheet>
    </View>
  );
}

/**
 * Only draws a glyph and its label and takes no press itself, so the Comment action gets its press
 * from the Touchable around it.
 */
const Action = ({ glyph, label }: { glyph: GlyphName; label: string }) => (
  <View style={styles.action}>
    <AppIcon name={glyph} size={moderateScale(16)} color={colors.dimGray} />
    <Text style={styles.text}>{label}</Text>
  </View>
);

const PHOTO = moderateScale(50);
/**
 * The dashed ring is wider than the photo, which is centred in it. Before scaling, 60 less a
 * border of 1 on both sides leaves 58, so a photo of 50 has a gap of 4 all round.
 */
const FRAME = moderateScale(60);

/**
 * Must come after PHOTO and FRAME, whose values are read as soon as the module runs.
 */
const styles = StyleSheet.create({
  list: { gap: 14, padding: 10, paddingBottom: moderateScale(400) },
  card: { ...cardLook, gap: 12, padding: 12 },
  header: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  frame: {
    alignItems: 'center',
    borderColor: colors.silver,
    borderRadius: FRAME / 2,
    borderStyle: 'dashed',
    borderWidth: 1,
    height: FRAME,
    justifyContent: 'center',
    width: FRAME,
  },
  photo: { borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  texts: { flex: 1 },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
  text: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  group: { fontFamily: fonts.bold },
  footer: {
    borderTopColor: colors.lavenderGray,
    borderTopWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-around',
    paddingTop: 8,
  },
  action: { alignItems: 'center', flexDirection: 'row', gap: 6, minHeight: 36 },
});
