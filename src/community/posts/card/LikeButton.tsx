import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { colors } from '@/core/theme';
import { ReactionPicker } from '../reactions/ReactionPicker';
import type { ReactionControl } from '../reactions/useReaction';
import { BarButton } from './BarButton';

type LikeButtonProps = {
  reaction: Pick<ReactionControl, 'liked' | 'react' | 'takeBack'>;
  /** Comes before each press, and tells the user why when it gives false. */
  mayReact: () => boolean;
};

/** Reacts, or takes the reaction back; held down, it lets the user choose another one. */
export function LikeButton({ reaction: { liked, react, takeBack }, mayReact }: LikeButtonProps) {
  const button = useRef<View>(null);
  const [choosing, setChoosing] = useState(false);
  const choose = () => setChoosing(true);

  return (
    <>
      <BarButton
        ref={button}
        glyph="Like_Stroke"
        label={liked ? 'Take the reaction back' : 'Like'}
        color={liked ? colors.Highlight : undefined}
        delayLongPress={300}
        onLongPress={() => mayReact() && choose()}
        onPress={() => mayReact() && (liked ? takeBack() : choose())}
      />
      {choosing && <ReactionPicker anchor={button} onPick={react} onClose={() => setChoosing(false)} />}
    </>
  );
}
