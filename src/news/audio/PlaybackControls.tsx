import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { audioQueue } from '@/device/audioQueue';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { SpeedSheet } from './SpeedSheet';
import { useQueueState } from './useQueueState';

type PlaybackControlsProps = { isFirst: boolean; isLast: boolean };

export function PlaybackControls({ isFirst, isLast }: PlaybackControlsProps) {
  const playing = useQueueState('playing');
  const rate = useQueueState('rate');
  const [choosing, setChoosing] = useState(false);
  const closeSheet = useCallback(() => setChoosing(false), []);

  useFocusEffect(useCallback(() => closeSheet, [closeSheet]));

  const chooseRate = (chosen: number) => {
    audioQueue.setRate(chosen);
    closeSheet();
  };

  return (
    <View style={styles.row}>
      <View style={styles.side} />
      <SkipButton name="Backward" label="Previous article" dimmed={isFirst} onPress={audioQueue.previous} />
      <Touchable
        accessibilityLabel={playing ? 'Pause' : 'Play'}
        onPress={playing ? audioQueue.pause : audioQueue.play}
        style={styles.play}
      >
        <AppIcon name={playing ? 'Pause' : 'Play'} size={ICON} color={colors.primaryWhite} />
      </Touchable>
      <SkipButton name="Forward" label="Next article" dimmed={isLast} onPress={audioQueue.next} />
      <Touchable
        accessibilityLabel={`Playback speed, ${rate}x`}
        onPress={() => setChoosing(true)}
        style={[styles.side, styles.speed]}
      >
        <AppIcon name="Timer" size={ICON} />
        <Text style={styles.rate}>{rate}x</Text>
      </Touchable>
      <SpeedSheet visible={choosing} rate={rate} onChoose={chooseRate} onClose={closeSheet} />
    </View>
  );
}

type SkipButtonProps = { name: GlyphName; label: string; dimmed: boolean; onPress: () => void };

function SkipButton({ name, label, dimmed, onPress }: SkipButtonProps) {
  return (
    <Touchable accessibilityLabel={label} onPress={onPress} style={styles.skip}>
      <AppIcon name={name} size={ICON} color={dimmed ? colors.borderColor : colors.primaryBlack} />
    </Touchable>
  );
}

const ICON = moderateScale(isLargeScreen ? 16 : 22);
const PLAY = moderateScale(isLargeScreen ? 40 : 60);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 8,
    justifyContent: 'center',
    paddingHorizontal: moderateScale(16),
    paddingVertical: 14,
  },
  side: { flex: 1, minHeight: 44 },
  speed: { alignItems: 'center', flexDirection: 'row', gap: 4, justifyContent: 'flex-end' },
  rate: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.mediumText },
  skip: { alignItems: 'center', height: 48, justifyContent: 'center', width: 48 },
  play: {
    alignItems: 'center',
    backgroundColor: colors.OldPink,
    borderRadius: PLAY / 2,
    height: PLAY,
    justifyContent: 'center',
    width: PLAY,
  },
});
