import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

const TIME_IN_FULL = 5000;

/** Starts the daily quiz; shrinks to its glyph once it has been seen. */
export function QuizButton({ onQuizPress }: { onQuizPress: () => void }) {
  const [collapsed, setCollapsed] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setCollapsed(true), TIME_IN_FULL);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Touchable
      accessibilityLabel={collapsed ? 'View quiz articles' : undefined}
      onPress={onQuizPress}
      style={styles.button}
    >
      <View style={styles.disc}>
        <AppIcon name="View" size={isTablet ? moderateScale(collapsed ? 12 : 14) : 18} color={colors.primaryWhite} />
      </View>
      {!collapsed && (
        <View>
          <Text style={styles.upperLine}>View Quiz</Text>
          <Text style={styles.lowerLine}>Articles</Text>
        </View>
      )}
    </Touchable>
  );
}

const DISC = moderateScale(isTablet ? 25 : 40);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: colors.OldPink,
    borderBottomLeftRadius: moderateScale(60),
    borderTopLeftRadius: moderateScale(60),
    bottom: moderateScale(50),
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 8,
    paddingVertical: 6,
    position: 'absolute',
    right: 0,
  },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.Highlight,
    borderRadius: DISC / 2,
    height: DISC,
    justifyContent: 'center',
    width: DISC,
  },
  upperLine: {
    color: colors.Highlight,
    fontFamily: fonts.regular,
    fontSize: moderateScale(isTablet ? 10 : 14),
    textTransform: 'uppercase',
  },
  lowerLine: {
    color: colors.primaryWhite,
    fontFamily: fonts.bold,
    fontSize: moderateScale(isTablet ? 14 : 18),
    lineHeight: moderateScale(isTablet ? 17 : 22),
    textTransform: 'uppercase',
  },
});
