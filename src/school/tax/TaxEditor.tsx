import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { MessageModal } from '@/ui/MessageModal';
import type { TaxInformation } from './api';
import { TaxForm } from './TaxForm';
import { useTaxForm } from './useTaxForm';

type TaxEditorProps = {
  userId: string;
  record: TaxInformation | null;
  reload: () => Promise<unknown>;
};

export function TaxEditor({ userId, record, reload }: TaxEditorProps) {
  const state = useTaxForm(record, userId, reload);
  const { answer } = state;

  return (
    <>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.title}>
          Billing Address
        </Text>
        {record?.taxInfoStatus === 'APPROVED' && (
          <View style={styles.badge}>
            <AppIcon name="Logo-Tick" size={14} color={colors.primaryBlack} />
            <Text style={styles.badgeText}>Verified</Text>
          </View>
        )}
      </View>
      <TaxForm record={record} state={state} />
      <MessageModal visible={answer !== undefined} message={answer ?? ''} onClose={state.closeAnswer} />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header },
  badge: {
    alignItems: 'center',
    backgroundColor: colors.Highlight,
    borderRadius: 14,
    flexDirection: 'row',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 3,
  },
  badgeText: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description },
});
