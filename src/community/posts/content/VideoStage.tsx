/*
 * Stacks the parts of a playing video in one frame: still picture, video, a surface for taps, the
 * control bar and the play sign. State and handlers come from useVideoStage; the parts here only
 * report to it, and seeking goes straight to the player through the ref.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { formatTime } from '@/core/text/formatTime';
import { colors, fonts, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { SeekBar } from '@/ui/SeekBar';
import { Touchable } from '@/ui/Touchable';
import { ContentPicture } from './ContentPicture';
import { useVideoStage } from './useVideoStage';
import { PlaySign, videoStyles } from './VideoStill';

type VideoStageProps = {
  /**
   * Required here, since VideoPlayer shows the still picture when there is no address.
   */
  address: string;
  still: string | undefined;
  compact: boolean;
};

/** A video that plays in its place, with controls that hide while it does. */
export function VideoStage({ address, still, compact }: VideoStageProps) {
  // Video is a component that may still be missing; the still picture is seen until then. Pausing
  // unmounts the player and does not merely halt it, which is why the seek bar is disabled
  // meanwhile and the ref is read with care.
  const { Video, video, events, paused, play, pause, time, length, controlsShown, toggleControls } = useVideoStage();

  // Later children lie over earlier ones. The bar follows the tap surface so that its buttons get
  // their presses, and the play button comes last to cover everything while paused. The bar then
  // remains in sight but is out of reach for screen readers and the keyboard.
  return (
    <View style={compact ? videoStyles.compactFrame : videoStyles.frame}>
      {/* Stays beneath until the video has its first picture. */}
      <ContentPicture address={still} glyph="Play" style={videoStyles.layer} />
      {!paused && Video && <Video ref={video} address={address} {...events} />}
      {!paused && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Video controls"
          aria-expanded={controlsShown}
          onPress={toggleControls}
          style={videoStyles.cover}
        />
      )}
      {(controlsShown || paused) && (
        <View aria-hidden={paused} style={styles.controls}>
          <Touchable accessibilityLabel="Pause" tabIndex={paused ? -1 : 0} hitSlop={8} onPress={pause}>
            <AppIcon name={paused ? 'Play' : 'Pause'} size={20} color={colors.primaryWhite} />
          </Touchable>
          <Text style={styles.time}>{formatTime(time)}</Text>
          <SeekBar
            label="Position"
            value={time}
            max={length}
            disabled={paused}
            onSeek={(seconds) => video.current?.seek(seconds)}
          />
          <Text style={styles.time}>{formatTime(length)}</Text>
        </View>
      )}
      {paused && (
        <Touchable accessibilityLabel="Play video" onPress={play} style={videoStyles.cover}>
          <PlaySign />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Digits of equal width keep the seek bar from shifting as the time counts up.
 */
const styles = StyleSheet.create({
  controls: {
    alignItems: 'center',
    backgroundColor: '#00000080',
    bottom: 0,
    flexDirection: 'row',
    gap: 10,
    left: 0,
    minHeight: 44,
    paddingHorizontal: 12,
    position: 'absolute',
    right: 0,
  },
  time: {
    color: colors.primaryWhite,
    fontFamily: fonts.regular,
    fontSize: size.mediumText,
    fontVariant: ['tabular-nums'],
  },
});
