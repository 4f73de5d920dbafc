import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { QuestionLevel } from '@/core/records/questions';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Popover } from '@/ui/popover/Popover';
import { Touchable } from '@/ui/Touchable';

type LevelFieldProps = { level: QuestionLevel | null; onChange: (level: QuestionLevel) => void };

const levels: { value: QuestionLevel; label: string }[] = [
  { value: 'EASY', label: 'Easy' },
  { value: 'MEDIUM', label: 'Medium' },
  { value: 'HARD', label: 'Hard' },
];

const LABEL = 'Question Level';
const HINT = 'Provisional Question Level';

/** How hard the author takes a question to be. */
export function LevelField({ level, onChange }: LevelFieldProps) {
  const anchor = useRef<View>(null);
  const [isHintOpen, setHintOpen] = useState(false);

  return (
    <View style={styles.field}>
      <View ref={anchor} style={styles.row}>
        <Text style={styles.label}>{LABEL}</Text>
        <Touchable accessibilityLabel={HINT} hitSlop={12} onPress={() => setHintOpen(true)}>
          <AppIcon name="Tool-Tip_Stroke" size={moderateScale(16)} color={colors.OldPink} />
        </Touchable>
      </View>
      <ChoiceField
        label={LABEL}
        hideLabel
        placeholder="Select Difficulty"
        choices={levels}
        selected={levels.find(({ value }) => value === level) ?? null}
        onSelect={(choice) => {
          const chosen = levels.find(({ value }) => value === choice.value);
          if (chosen) onChange(chosen.value);
        }}
      />
      <Popover visible={isHintOpen} label={HINT} anchor={anchor} onClose={() => setHintOpen(false)}>
        <View style={styles.hint}>
          <Text style={styles.title}>{HINT}</Text>
          <Text style={styles.text}>
            The question level you’ve selected is provisional. Our algorithm will review it, and the level may be
            adjusted after further analysis.
          </Text>
        </View>
      </Popover>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 4, width: '100%' },
  row: { alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row', gap: 8, marginLeft: 6 },
  label: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.title },
  hint: { gap: 4, padding: 8, width: moderateScale(240) },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.title },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description },
});
