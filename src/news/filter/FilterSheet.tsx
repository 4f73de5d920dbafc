import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { readerId, type UserDetails } from '@/core/session';
import { useAppDispatch } from '@/core/store';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { FormError } from '@/ui/form/FormField';
import { RoundedButton } from '@/ui/RoundedButton';
import { useTask } from '@/ui/useTask';
import { applyFilter } from './applyFilter';
import { type FilterKind, filterKinds } from './filterKinds';
import { OptionList } from './OptionList';
import { useFilterOptions } from './useFilterOptions';
import { useTicks } from './useTicks';

type FilterSheetProps = { kind: FilterKind; reader: UserDetails; onApplied: () => void };

/** What stands in the bottom sheet of one filter. Ticks that were not applied go with it. */
export function FilterSheet({ kind, reader, onApplied }: FilterSheetProps) {
  const { heading, help } = filterKinds[kind];
  const dispatch = useAppDispatch();
  const { data: options, loading, reload } = useFilterOptions(kind, readerId(reader));
  const ticks = useTicks(options, { hintTime: 2000 });
  const { busy, run, drop } = useTask();
  // A sheet that was opened since is not this one's to close.
  useEffect(() => drop, [drop]);

  const save = (titles: string[]) => run(() => dispatch(applyFilter(kind, titles, reader)), onApplied);

  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.heading}>
          {heading}
        </Text>
        <RoundedButton label="Apply" onPress={() => ticks.apply(save)} busy={busy} style={styles.apply} />
      </View>
      <Text style={styles.help}>{help}</Text>
      <OptionList ticks={ticks} loading={loading} onRetry={reload} round allOrNone={reader.type === 'CANDIDATE'}>
        <FormError>{ticks.hint}</FormError>
      </OptionList>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, gap: 8, paddingHorizontal: moderateScale(20) },
  header: { alignItems: 'center', flexDirection: 'row', gap: 12, justifyContent: 'space-between' },
  heading: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.semibold, fontSize: size.header },
  apply: { backgroundColor: colors.secondaryBlue, flexGrow: 0, minWidth: moderateScale(90) },
  help: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.mediumText },
});
