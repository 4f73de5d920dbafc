import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size, verticalScale } from '@/core/theme';
import { hideSnackbar, useNotice } from './showSnackbar';

/** Stands once in the app and draws what `showSnackbar` is given. */
export function SnackbarHost() {
  const notice = useNotice();

  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout(hideSnackbar, notice.duration);
    return () => clearTimeout(timer);
  }, [notice]);

  return (
    <View pointerEvents="none" style={styles.place}>
      {notice && (
        <Text role={notice.isFailure ? 'alert' : 'status'} style={[styles.notice, notice.isFailure && styles.failure]}>
          {notice.text}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Above the tabs.
  place: { bottom: verticalScale(75), left: moderateScale(16), position: 'absolute', right: moderateScale(16) },
  notice: {
    backgroundColor: '#1E7B45',
    borderRadius: 8,
    color: colors.primaryWhite,
    fontFamily: fonts.medium,
    fontSize: size.title,
    overflow: 'hidden',
    padding: 14,
  },
  failure: { backgroundColor: colors.deleteBtn },
});
