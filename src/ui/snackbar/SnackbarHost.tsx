import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size, verticalScale } from '@/core/theme';
import { AboveDialogs } from './AboveDialogs';
import { hideSnackbar, useNotice } from './showSnackbar';

/** Stands once in the app, after its dialogs, and draws what `showSnackbar` is given above them. */
export function SnackbarHost() {
  const notice = useNotice();

  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout(hideSnackbar, notice.duration);
    return () => clearTimeout(timer);
  }, [notice]);

  return (
    <AboveDialogs>
      <View pointerEvents="none" style={styles.place}>
        {notice && (
          <Text
            role={notice.isFailure ? 'alert' : 'status'}
            style={[styles.notice, notice.isFailure && styles.failure]}
          >
            {notice.text}
          </Text>
        )}
      </View>
    </AboveDialogs>
  );
}

const styles = StyleSheet.create({
  place: {
    // Above the tabs.
    bottom: verticalScale(75),
    left: moderateScale(16),
    position: 'absolute',
    right: moderateScale(16),
    // A browser's dialogs have 9999.
    zIndex: 10_000,
  },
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
