import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isLargeScreen, moderateScale, size, verticalScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { SkeletonShape } from '@/ui/SkeletonShape';
import { Touchable } from '@/ui/Touchable';

type SectionProps = {
  title: string;
  /** Opens the whole of what the section begins. */
  onSeeAll?: () => void;
  children: ReactNode;
};

/** A part of the news home. */
export function Section({ title, onSeeAll, children }: SectionProps) {
  const { t } = useTranslation();

  return (
    <View>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {onSeeAll && (
          <Touchable
            accessibilityLabel={`${t('seeAll')}: ${title}`}
            hitSlop={10}
            onPress={onSeeAll}
            style={styles.link}
          >
            <Text style={styles.linkText}>{t('seeAll')}</Text>
            <AppIcon name="Next" size={size.title} color={colors.primarySky} />
          </Touchable>
        )}
      </View>
      {children}
    </View>
  );
}

/** Keeps the place of a section that is still to be decided on. */
export function SectionSkeleton({ children }: { children: ReactNode }) {
  return (
    <View>
      <View style={[styles.heading, styles.skeleton]}>
        <SkeletonShape width="40%" height={size.header} />
      </View>
      {children}
    </View>
  );
}

export const SIDE_SPACE = moderateScale(isLargeScreen ? 18 : 24);

const styles = StyleSheet.create({
  heading: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: SIDE_SPACE,
    marginTop: verticalScale(22),
  },
  // As high as a line of the title.
  skeleton: { height: size.header * 1.5 },
  title: {
    color: colors.primaryBlack,
    flexShrink: 1,
    fontFamily: fonts.semibold,
    fontSize: size.header,
    textTransform: 'capitalize',
  },
  link: { alignItems: 'center', flexDirection: 'row', gap: 4 },
  linkText: {
    color: colors.primarySky,
    fontFamily: fonts.semibold,
    fontSize: size.title,
    textTransform: 'uppercase',
  },
});
