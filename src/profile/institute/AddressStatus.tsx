import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';

/** Whether the school's address has been checked; nothing where that is not asked for. */
export function AddressStatus({ status }: { status?: string }) {
  if (!status) return null;
  const isVerified = status === 'APPROVED';
  return (
    <View style={styles.badge}>
      <AppIcon name={isVerified ? 'Logo-Tick' : 'Time'} size={14} color={colors.OldPink} />
      <Text style={styles.text}>{isVerified ? 'Verified' : 'Pending'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    alignSelf: 'center',
    borderColor: colors.OldPink,
    borderRadius: 14,
    borderWidth: 1,
    flexDirection: 'row',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 3,
  },
  text: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.description },
});
