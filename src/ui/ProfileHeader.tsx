import { useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { usePageTitle } from '@/core/navigation/usePageTitle';
import { colors, fonts, isLargeScreen, moderateScale } from '@/core/theme';
import { BACK_BUTTON_SIZE, BackButton } from './BackButton';
import { AppIcon } from './icons/AppIcon';
import { leaveScreen } from './leaving/unsavedWork';

type ProfileHeaderProps = {
  title: string;
  goBack?: () => void;
  /** Leaves a blank, so that the title stays centred. */
  hideBackButton?: boolean;
  menu?: boolean;
  onDashBtnPress?: () => void;
};

export function titleSize(title: string, large = isLargeScreen) {
  if (large) return moderateScale(12);
  if (title === 'Your quiz will be based on') return moderateScale(16);
  return moderateScale(title.includes('Newsletter of') ? 14 : 20);
}

/** The row at the top of a screen. Its buttons ask before they leave unsaved work. */
export function ProfileHeader({ title, goBack, hideBackButton, menu, onDashBtnPress }: ProfileHeaderProps) {
  usePageTitle(title);
  const { key } = useRoute();
  const leaveBy = (exit?: () => void) => exit && (() => leaveScreen(key, exit));
  return (
    <View style={styles.header}>
      {hideBackButton ? (
        <View style={styles.circle} />
      ) : (
        // A running quiz is left by its own buttons only.
        <BackButton onPress={leaveBy(goBack)} disabled={title === 'Quiz in Progress'} />
      )}
      <Text accessibilityRole={title ? 'header' : undefined} style={[styles.title, { fontSize: titleSize(title) }]}>
        {title}
      </Text>
      {menu ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Menu"
          onPress={leaveBy(onDashBtnPress)}
          style={[styles.circle, styles.menu]}
        >
          <AppIcon name="Menu_Stroke" size={moderateScale(isLargeScreen ? 14 : 20)} color={colors.primaryWhite} />
        </Pressable>
      ) : (
        <View style={styles.circle} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderBottomColor: colors.lavenderGray,
    borderBottomWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 10,
  },
  circle: {
    alignItems: 'center',
    borderRadius: BACK_BUTTON_SIZE / 2,
    height: BACK_BUTTON_SIZE,
    justifyContent: 'center',
    width: BACK_BUTTON_SIZE,
  },
  menu: { backgroundColor: '#00000066' },
  title: {
    color: colors.OldPink,
    flex: 1,
    fontFamily: fonts.semibold,
    // Breaks a long word in a browser.
    minWidth: 0,
    paddingHorizontal: '4%',
    textAlign: 'center',
  },
});
