import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { RoundedButton } from '@/ui/RoundedButton';
import { DeletionTimer } from './DeletionTimer';
import type { Countdown } from './rules';

type DeletionBannerProps = {
  countdown: Countdown;
  onTimeEnd: () => void;
  onCancelRequest: () => void;
  busy: boolean;
};

/** Says how long an account still has. */
export const DeletionBanner = ({ countdown, onTimeEnd, onCancelRequest, busy }: DeletionBannerProps) => (
  <View style={styles.banner}>
    <Text style={styles.text}>
      Your account will be permanently deleted in{' '}
      <DeletionTimer key={countdown.since} {...countdown} onTimeEnd={onTimeEnd} />
    </Text>
    <RoundedButton label="Cancel Request" onPress={onCancelRequest} busy={busy} />
  </View>
);

const styles = StyleSheet.create({
  banner: {
    backgroundColor: '#FDECEC',
    borderColor: colors.deleteBtn,
    borderRadius: 10,
    borderWidth: 1,
    gap: moderateScale(12),
    marginVertical: moderateScale(12),
    padding: moderateScale(14),
  },
  text: {
    color: colors.deleteBtn,
    fontFamily: fonts.medium,
    fontSize: size.title,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
  },
});
