import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { CustomBottomSheet } from '@/ui/CustomBottomSheet';
import { FormError } from '@/ui/form/FormField';
import { Notice } from '@/ui/Notice';
import { SheetClose } from '../SheetClose';
import { SummaryFeedback } from './SummaryFeedback';
import { SummaryText } from './SummaryText';
import type { ForumSummaryControl } from './useForumSummary';

type SummarySheetProps = { visible: boolean; control: ForumSummaryControl; onClose: () => void };

export function SummarySheet({ visible, control, onClose }: SummarySheetProps) {
  const { summary, asks, failure, generating, generate, rate } = control;

  return (
    <CustomBottomSheet visible={visible} onClose={onClose} title="Summary">
      {generating ? (
        <ActivityIndicator size="large" color={colors.OldPink} style={styles.waiting} />
      ) : (
        <>
          <View style={styles.header}>
            <Text accessibilityRole="header" style={styles.title}>
              Forum is About
            </Text>
            <SheetClose onPress={onClose} />
          </View>
          {summary && <SummaryText summary={summary} />}
          {failure && !summary ? <Notice text={failure} onRetry={generate} /> : <FormError>{failure}</FormError>}
          {summary && asks && <SummaryFeedback onRate={rate} />}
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
