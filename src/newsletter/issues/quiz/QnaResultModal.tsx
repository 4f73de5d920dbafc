import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { DialogCard } from '@/ui/DialogCard';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';
import type { Marks } from '../records';
import { percentage, totalOf } from './marks';

type QnaResultModalProps = { isModalVisible: boolean; closeModal: () => void; data: Marks };

/** How many of the questions were answered right. */
export const QnaResultModal = ({ isModalVisible, closeModal, data }: QnaResultModalProps) => (
  <Overlay visible={isModalVisible} label="Result">
    <DialogCard style={styles.card} buttons={<RoundedButton label="OK" onPress={closeModal} />}>
      <View style={styles.ring}>
        <Text style={styles.percentage}>{percentage(data)}</Text>
      </View>
      <Text style={styles.achieved}>Achieved</Text>
      <Row label="Total Questions" value={totalOf(data)} />
      <Row label="Right" value={data.right} color="rgba(174, 226, 73, 1)" />
      <Row label="Wrong" value={data.wrong} color="rgba(212, 0, 0, 1)" />
      <Row label="Skipped" value={data.skipped} color={colors.dimGray} />
    </DialogCard>
  </Overlay>
);

type RowProps = { label: string; value: number | undefined; color?: string };

const Row = ({ label, value, color = colors.primaryBlack }: RowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.value, { color }]}>{value}</Text>
  </View>
);

const RING = moderateScale(120);

const styles = StyleSheet.create({
  card: { width: '85%' },
  ring: {
    alignItems: 'center',
    borderColor: colors.Highlight,
    borderRadius: RING / 2,
    borderWidth: 8,
    height: RING,
    justifyContent: 'center',
    width: RING,
  },
  percentage: { color: colors.OldPink, fontFamily: fonts.bold, fontSize: moderateScale(22) },
  achieved: { color: colors.dimGray, fontFamily: fonts.medium, fontSize: size.title },
  row: { flexDirection: 'row', gap: 10, justifyContent: 'space-between', width: '100%' },
  label: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
  value: { fontFamily: fonts.bold, fontSize: size.title },
});
