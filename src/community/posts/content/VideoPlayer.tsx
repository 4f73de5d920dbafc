import { View } from 'react-native';
import { contentStyles } from './contentStyles';
import { PostText } from './PostText';
import { VideoStage } from './VideoStage';
import { VideoStill } from './VideoStill';

type VideoPlayerProps = {
  address: string | undefined;
  /** The address of its still picture. */
  still: string | undefined;
  text?: string;
  /** It plays here, at once; elsewhere only its still picture is shown. */
  playable?: boolean;
  /** On a still picture: the sign that it is a video. */
  playSign?: boolean;
  /** For small cards. */
  compact?: boolean;
};

export const VideoPlayer = ({
  address,
  still,
  text,
  playable = false,
  playSign = true,
  compact = false,
}: VideoPlayerProps) => (
  <View style={contentStyles.block}>
    {playable && address ? (
      <VideoStage address={address} still={still} compact={compact} />
    ) : (
      <VideoStill still={still} playSign={playSign} compact={compact} />
    )}
    <PostText text={text} compact={compact} />
  </View>
);
