import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { ContentPicture } from './ContentPicture';

type VideoStillProps = {
  still: string | undefined;
  playSign: boolean;
  compact: boolean;
};

/** Stands for a video in a list. A tap takes the sign off the picture until the screen is left. */
export function VideoStill({ still, playSign, compact }: VideoStillProps) {
  const [bare, setBare] = useState(false);
  useFocusEffect(useCallback(() => () => setBare(false), []));

  return (
    <View style={compact ? videoStyles.compactFrame : videoStyles.frame}>
      <ContentPicture address={still} glyph="Play" style={videoStyles.layer} />
      {playSign && !bare && (
        // Nothing for the keyboard or a screen reader: the video plays on the post's own screen.
        <Pressable accessible={false} aria-hidden tabIndex={-1} onPress={() => setBare(true)} style={videoStyles.cover}>
          <PlaySign />
        </Pressable>
      )}
    </View>
  );
}

export const PlaySign = () => (
  <View style={videoStyles.sign}>
    <AppIcon name="Play" size={28} color={colors.primaryWhite} />
  </View>
);

const frame = { backgroundColor: colors.lavenderGray, borderRadius: 10, overflow: 'hidden' } as const;

export const videoStyles = StyleSheet.create({
  frame: { ...frame, height: moderateScale(200) },
  compactFrame: { ...frame, height: moderateScale(150) },
  layer: StyleSheet.absoluteFill,
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  sign: {
    alignItems: 'center',
    backgroundColor: '#00000080',
    borderRadius: 32,
    height: 64,
    justifyContent: 'center',
    width: 64,
  },
});
