import { useState } from 'react';
import { View } from 'react-native';
import type { DatePickerProps } from './DatePicker';

/**
 * The browser's own date field lies over what the app draws. It comes to the front while it has the focus, since a day
 * can also be typed into it.
 */
export function DatePicker({ label, day, earliest, latest, disabled, onPick, style, children }: DatePickerProps) {
  /** What stands in the field while it is edited; a year is outside the bounds until its last digit. */
  const [typed, setTyped] = useState<string>();
  const editing = typed !== undefined;

  return (
    <View style={style}>
      {children}
      <input
        type="date"
        aria-label={label}
        disabled={disabled}
        value={typed ?? day}
        min={earliest}
        max={latest}
        onFocus={() => setTyped(day)}
        onBlur={() => setTyped(undefined)}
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
          setTyped(target.value);
          if (target.value && target.validity.valid) onPick(target.value);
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
          opacity: editing ? 1 : 0,
          padding: '0 16px',
          position: 'absolute',
          width: '100%',
        }}
      />
    </View>
  );
}
