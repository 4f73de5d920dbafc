import { useState } from 'react';
import { colors } from '@/core/theme';
import type { SeekBarProps } from './SeekBar';

/** The browser's own control, which the keyboard moves as well. */
export function SeekBar({ label, value, max, disabled = false, onSeek }: SeekBarProps) {
  const [dragged, setDragged] = useState<number>();

  const letGo = () => {
    if (dragged === undefined) return;
    onSeek(dragged);
    setDragged(undefined);
  };

  return (
    <input
      type="range"
      aria-label={label}
      min={0}
      max={max}
      step="any"
      value={dragged ?? value}
      disabled={disabled}
      onChange={({ target }) => setDragged(Number(target.value))}
      onPointerUp={letGo}
      onKeyUp={letGo}
      onBlur={letGo}
      style={{ accentColor: colors.primaryWhite, flex: 1, height: 44, margin: 0, minWidth: 0 }}
    />
  );
}
