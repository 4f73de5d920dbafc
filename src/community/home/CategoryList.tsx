import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { CommunityInfo } from '@/core/records/posts';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Notice } from '@/ui/Notice';
import { Touchable } from '@/ui/Touchable';
import { CategoryCard } from './CategoryCard';
import { CategorySkeleton } from './CategorySkeleton';
import type { useCategories } from './useCategories';

type CategoryListProps = {
  categories: ReturnType<typeof useCategories>;
  /** Nothing stands for every community. */
  onOpen: (item?: CommunityInfo) => void;
  /** Scrolls with the list. */
  header?: ReactNode;
  countsMembers?: boolean;
};

/** The communities, with a way to all of them at once. */
export function CategoryList({
  categories: { data, failed, reload },
  onOpen,
  header,
  countsMembers = true,
}: CategoryListProps) {
  return (
    <ScrollView style={styles.page}>
      {header}
      <View style={styles.list}>
        {data && (
          <Touchable onPress={() => onOpen()} style={styles.all}>
            <Text style={styles.label}>All</Text>
            <AppIcon name="Next" size={moderateScale(isTablet ? 15 : 20)} color={colors.primaryBlack} />
          </Touchable>
        )}
        {data?.map(
          ({ data: info, ...category }, index) =>
            info && (
              <CategoryCard
                key={category.communityCategory}
                category={{ ...category, data: info }}
                // The first place is that of "All".
                position={index + 1}
                countsMembers={countsMembers}
                onPress={() => onOpen(info)}
              />
            ),
        )}
        {!data && !failed && <CategorySkeleton />}
        {failed && <Notice text="The communities could not be loaded." onRetry={reload} />}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#F9F9F9' },
  list: { gap: moderateScale(12), padding: moderateScale(12) },
  all: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderColor: colors.lowGrey,
    borderRadius: 10,
    borderWidth: 1,
    flexDirection: 'row',
    height: moderateScale(isTablet ? 40 : 50),
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(16),
  },
  label: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
});
