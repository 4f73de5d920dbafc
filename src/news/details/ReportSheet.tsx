import { StyleSheet, Text, View } from 'react-native';
import type { NewsArticle } from '@/core/records/articles';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { BottomSheet } from '@/ui/BottomSheet';
import { FormError } from '@/ui/form/FormField';
import { RadioChoice } from '@/ui/form/RadioChoice';
import { TextField } from '@/ui/form/TextField';
import { RoundedButton } from '@/ui/RoundedButton';
import { reportReasons } from './reportRules';
import { useReport } from './useReport';

type ReportSheetProps = {
  article: NewsArticle;
  visible: boolean;
  onClose: () => void;
  /** With the service's answer. */
  onSent: (answer: string) => void;
};

export function ReportSheet({ article, visible, onClose, onSent }: ReportSheetProps) {
  const { reason, text, failed, busy, ready, choose, write, send } = useReport(article, onSent);
  const height = isTablet ? moderateScale(reason === 'Other' ? 190 : 140) : Math.max(moderateScale(280), ROOM);

  return (
    <BottomSheet visible={visible} title="Reason for reporting" height={height} onClose={onClose}>
      <View style={styles.content}>
        <View style={styles.row}>
          <Text accessibilityRole="header" style={styles.title}>
            Reason for reporting
          </Text>
          <RoundedButton label="OK" disabled={!ready} busy={busy} onPress={send} style={styles.button} />
        </View>
        <View role="radiogroup" aria-label="Reason for reporting" style={styles.reasons}>
          {reportReasons.map((each) => (
            <RadioChoice key={each} label={each} chosen={each === reason} onChoose={() => choose(each)} />
          ))}
        </View>
        {reason === 'Other' && (
          <TextField
            multiline
            placeholder="Write the details"
            value={text}
            onChangeText={write}
            onSubmitEditing={undefined}
          />
        )}
        {failed && <FormError>The report could not be sent. Please try again.</FormError>}
      </View>
    </BottomSheet>
  );
}

/** For the reasons in two rows, with the text box. */
const ROOM = 320;

const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: 20 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, justifyContent: 'space-between' },
  title: { color: colors.primaryBlack, flexShrink: 1, fontFamily: fonts.semibold, fontSize: size.header },
  button: { flexGrow: 0 },
  reasons: { columnGap: 24, flexDirection: 'row', flexWrap: 'wrap' },
});
