import { colors, fonts, size } from '@/core/theme';

type TimeListProps = {
  /** What a screen reader calls it. */
  label: string;
  /** Each with the time that it leads to. */
  choices: { label: string; value: string }[];
  /** The label of the one that is chosen; an empty one while there is no time. */
  chosen: string;
  onChoose: (time: string) => void;
};

/** One part of a time, as the browser's own list. */
export const TimeList = ({ label, choices, chosen, onChoose }: TimeListProps) => (
  <select
    aria-label={label}
    value={chosen}
    onChange={({ target }) => {
      const choice = choices.find((each) => each.label === target.value);
      if (choice) onChoose(choice.value);
    }}
    style={{
      appearance: 'none',
      background: colors.lavenderGray,
      border: 0,
      borderRadius: 8,
      color: colors.primaryBlack,
      cursor: 'pointer',
      fontFamily: fonts.regular,
      fontSize: size.title,
      height: 32,
      minWidth: 44,
      textAlign: 'center',
      textAlignLast: 'center',
    }}
  >
    {/* A time that has passed meanwhile still shows, and cannot be chosen again. */}
    {!choices.some((choice) => choice.label === chosen) && (
      <option value={chosen} disabled>
        {chosen || '– –'}
      </option>
    )}
    {choices.map((choice) => (
      <option key={choice.label}>{choice.label}</option>
    ))}
  </select>
);
