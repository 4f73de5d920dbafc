import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { CustomBottomSheet } from '@/ui/CustomBottomSheet';
import { Notice } from '@/ui/Notice';
import { SheetClose } from '../SheetClose';
import { SummaryFeedback } from './SummaryFeedback';
import { SummaryText } from './SummaryText';
import type { SummaryControl } from './useGeneratedSummary';

type SummarySheetProps = { visible: boolean; control: SummaryControl; onClose: () => void };

export function SummarySheet({ visible, control, onClose }: SummarySheetProps) {
  const { summary, asks, failure, generating, generate, rate, notRated } = control;

  return (
    <CustomBottomSheet
      visible={visible}
      onClose={onClose}
      title="Summary"
      header={
        !generating && (
          <View style={styles.header}>
            <Text accessibilityRole="header" style={styles.title}>
              Forum is About
            </Text>
            <SheetClose onPress={onClose} />
          </View>
        )
      }
    >
      {generating ? (
        <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors.OldPink} style={styles.waiting} />
      ) : (
        <>
          {/* Above the last summary, which may be longer than the sheet. */}
          {failure !== '' && <Notice text={failure} onRetry={generate} />}
          {summary && <SummaryText summary={summary} />}
          {summary && asks && <SummaryFeedback onRate={rate} failure={notRated} />}
        </>
      )}
    </CustomBottomSheet>
  );
}

const styles = StyleSheet.create({
  waiting: { flexGrow: 1, minHeight: moderateScale(100) },
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  title: {
    color: colors.primaryBlack,
    fontFamily: fonts.semibold,
    fontSize: size.header,
    textDecorationLine: 'underline',
  },
});
