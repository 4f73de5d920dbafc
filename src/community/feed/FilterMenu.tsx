import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { PopoverMenu } from '@/ui/popover/PopoverMenu';
import { Touchable } from '@/ui/Touchable';
import { FilterPicker } from './FilterPicker';
import type { FeedFilter } from './filters';

type FilterMenuProps = { filter: FeedFilter | undefined; onFilter: (filter: FeedFilter | undefined) => void };

/** Narrows the feed to chosen classes or schools. */
export function FilterMenu({ filter, onFilter }: FilterMenuProps) {
  const [choosing, setChoosing] = useState(false);

  const choose = (type: FeedFilter['type']) => {
    // The filter of the other kind is given up at once.
    if (filter?.type !== type) onFilter({ type, values: [] });
    setChoosing(true);
  };

  return (
    <>
      <PopoverMenu
        label="Filter the posts"
        actions={[
          { label: 'ALL', onPress: () => onFilter(undefined) },
          { label: 'Class', onPress: () => choose('studentClass') },
          { label: 'School', onPress: () => choose('institute') },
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
      {filter && (
        <FilterPicker
          visible={choosing}
          filter={filter}
          onClose={() => setChoosing(false)}
          onConfirm={(values) => {
            setChoosing(false);
            onFilter({ ...filter, values });
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', height: 44, justifyContent: 'center', width: 52 },
});
