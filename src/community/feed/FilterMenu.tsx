import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { PopoverMenu } from '@/ui/popover/PopoverMenu';
import { Touchable } from '@/ui/Touchable';
import { FilterPicker } from './FilterPicker';
import { type FeedFilter, type FilterType, filterKinds } from './filters';

type FilterMenuProps = {
  /** By what the list can be narrowed. */
  kinds?: readonly FilterType[];
  filter: FeedFilter | undefined;
  onFilter: (filter: FeedFilter | undefined) => void;
  /** Another kind replaces the filter in force before anything is ticked. */
  atOnce?: boolean;
};

const feedKinds: readonly FilterType[] = ['studentClass', 'institute'];

/** Narrows a list to chosen classes, schools or countries. */
export function FilterMenu({ kinds = feedKinds, filter, onFilter, atOnce = false }: FilterMenuProps) {
  const [type, setType] = useState<FilterType>();

  const choose = (chosen: FilterType) => {
    if (atOnce && filter?.type !== chosen) onFilter({ type: chosen, values: [] });
    setType(chosen);
  };

  return (
    <>
      <PopoverMenu
        label="Filter the posts"
        actions={[
          { label: 'ALL', onPress: () => onFilter(undefined) },
          ...kinds.map((kind) => ({ label: filterKinds[kind].name, onPress: () => choose(kind) })),
        ]}
        trigger={({ ref, open, expanded }) => (
          <Touchable
            ref={ref}
            accessibilityLabel="Filter the posts"
            aria-expanded={expanded}
            onPress={open}
            style={styles.button}
          >
            <AppIcon
              name="Filters_Fill"
              size={moderateScale(isTablet ? 14 : 20)}
              color={filter?.values.length ? colors.OldPink : colors.dimGray}
            />
          </Touchable>
        )}
      />
      {type && (
        <FilterPicker
          filter={filter?.type === type ? filter : { type, values: [] }}
          onClose={() => setType(undefined)}
          onConfirm={(values) => {
            setType(undefined);
            onFilter({ type, values });
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', height: 44, justifyContent: 'center', width: 52 },
});
