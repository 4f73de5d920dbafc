import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size, verticalModerateScale } from '@/core/theme';
import { showAlert } from '@/ui/alert';
import { BottomSheet } from '@/ui/BottomSheet';
import { FilterButton } from './FilterButton';
import { FilterSheet } from './FilterSheet';
import { type FilterKind, filterKinds } from './filterKinds';
import { useFilterReader } from './useFilterReader';

const kinds = Object.keys(filterKinds) as FilterKind[];

/** The news filters, each with a sheet of its own. */
export function Filter({ onApplied }: { onApplied: () => void }) {
  const { t } = useTranslation();
  const reader = useFilterReader();
  const [open, setOpen] = useState<FilterKind>();

  const press = (kind: FilterKind) => {
    if (reader) setOpen(kind);
    else if (reader === null) showAlert('', 'Please sign in to filter the news.');
  };

  return (
    <>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          {t('filterBy')}
        </Text>
      </View>
      <ScrollView contentContainerStyle={styles.buttons}>
        {kinds.map((kind) => (
          <FilterButton key={kind} kind={kind} reader={reader} onPress={() => press(kind)} />
        ))}
      </ScrollView>
      {reader && open && (
        <BottomSheet
          visible
          title={filterKinds[open].heading}
          height={verticalModerateScale(500)}
          onClose={() => setOpen(undefined)}
        >
          <FilterSheet
            kind={open}
            reader={reader}
            onApplied={() => {
              setOpen(undefined);
              onApplied();
            }}
          />
        </BottomSheet>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', backgroundColor: colors.secondaryBlue, height: 50, justifyContent: 'center' },
  title: { color: colors.primaryWhite, fontFamily: fonts.semibold, fontSize: size.header },
  buttons: {
    columnGap: moderateScale(30),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    paddingVertical: moderateScale(30),
    rowGap: 45,
  },
});
