import { useState } from 'react';
import { View } from 'react-native';
import type { DatePickerProps } from './DatePicker';

/** Stands for a date that does not exist, as 31 April, or is not complete. */
const NO_DATE = 'Invalid Date';

/**
 * The browser's own date field lies over what the app draws. It comes to the front while it has the focus, since a day
 * can also be typed into it. What is typed may lie outside the bounds; only its form can tell the user.
 */
export function DatePicker({ label, day, earliest, latest, disabled, onPick, style, children }: DatePickerProps) {
  const stored = day === NO_DATE ? '' : day;
  /** While the field is edited: what stands in it now, and what did at first. */
  const [edited, setEdited] = useState<{ typed: string; before: string }>();

  return (
    <View style={style}>
      {children}
      <input
        type="date"
        aria-label={label}
        disabled={disabled}
        value={edited?.typed ?? stored}
        min={earliest}
        max={latest}
        onFocus={() => setEdited({ typed: stored, before: day })}
        onBlur={() => setEdited(undefined)}
        onClick={({ currentTarget }) => {
          // Not every browser opens the calendar for a press beside its sign, and some pages may not open it at all.
          try {
            currentTarget.showPicker();
          } catch {}
        }}
        onKeyUp={(event) => {
          // Closes the calendar, not the screen.
          if (event.key === 'Escape') event.stopPropagation();
        }}
        onChange={({ target }) => {
          const { before } = edited ?? { before: day };
          setEdited({ typed: target.value, before });
          // An emptied field takes nothing away.
          onPick(target.value || (target.validity.badInput ? NO_DATE : before));
        }}
        style={{
          background: 'white',
          border: 0,
          borderRadius: 'inherit',
          boxSizing: 'border-box',
          cursor: disabled ? 'auto' : 'pointer',
          font: 'inherit',
          height: '100%',
          inset: 0,
          opacity: edited ? 1 : 0,
          padding: '0 16px',
          position: 'absolute',
          width: '100%',
        }}
      />
    </View>
  );
}
