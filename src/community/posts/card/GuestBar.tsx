import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { colors } from '@/core/theme';
import { ReactionPicker } from '../reactions/ReactionPicker';
import { BarButton } from './BarButton';
import { FooterRow } from './FooterRow';

type GuestBarProps = {
  liked?: boolean;
  /** Whatever only an account can do. */
  onAccountNeeded: () => void;
  onShare: () => void;
  /** Held down, "Like" shows which reactions there are. */
  picksReactions?: boolean;
};

/** The reaction bar for somebody who has not signed in. */
export function GuestBar({ liked = false, onAccountNeeded, onShare, picksReactions = false }: GuestBarProps) {
  const button = useRef<View>(null);
  const [choosing, setChoosing] = useState(false);

  return (
    <FooterRow>
      <BarButton
        ref={button}
        glyph="Like_Stroke"
        label="Like"
        color={liked ? colors.Highlight : undefined}
        delayLongPress={300}
        onLongPress={picksReactions ? () => setChoosing(true) : undefined}
        onPress={onAccountNeeded}
      />
      <BarButton glyph="Comments" label="Comment" onPress={onAccountNeeded} />
      <BarButton glyph="Share_Stroke" label="Share" onPress={onShare} />
      {choosing && <ReactionPicker anchor={button} onPick={onAccountNeeded} onClose={() => setChoosing(false)} />}
    </FooterRow>
  );
}
