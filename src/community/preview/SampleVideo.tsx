/*
 * Shows a play sign and swaps it for the video stage once pressed.
 */
import { useState } from 'react';
import { Touchable } from '@/ui/Touchable';
import { VideoStage } from '../posts/content/VideoStage';
import { PlaySign, videoStyles } from '../posts/content/VideoStill';

/** Waits to be played. */
export function SampleVideo({ address }: { address: string }) {
  // Never set back to false, so VideoStage mounts at the first press and stays until this
  // component unmounts.
  const [started, setStarted] = useState(false);
  if (started) return <VideoStage address={address} still={undefined} compact={false} />;
  return (
    <Touchable
      accessibilityLabel="Play video"
      onPress={() => setStarted(true)}
      style={[videoStyles.frame, { alignItems: 'center', justifyContent: 'center' }]}
    >
      <PlaySign />
    </Touchable>
  );
}
