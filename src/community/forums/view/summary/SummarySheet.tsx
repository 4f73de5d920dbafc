import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { CustomBottomSheet } from '@/ui/CustomBottomSheet';
import { Notice } from '@/ui/Notice';
import { Waiting } from '@/ui/Waiting';
import { SheetClose } from '../SheetClose';
import { SummaryFeedback } from './SummaryFeedback';
import { SummaryText } from './SummaryText';
import type { SummaryControl } from './useGeneratedSummary';

type SummarySheetProps = { visible: boolean; control: SummaryControl; onClose: () => void };

export function SummarySheet({ visible, control, onClose }: SummarySheetProps) {
  const { summary, asks, failure, generating, generate, rate } = control;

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
        <Waiting centred />
      ) : (
        <>
          {/* Above the last summary, which may be longer than the sheet. */}
          {failure !== '' && <Notice text={failure} onRetry={generate} />}
          {summary && <SummaryText summary={summary} />}
          {summary && asks && <SummaryFeedback onRate={rate} />}
        </>
      )}
    </CustomBottomSheet>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  title: {
    color: colors.primaryBlack,
    fontFamily: fonts.semibold,
    fontSize: size.header,
    textDecorationLine: 'underline',
  },
});
