import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { BackButton } from '@/ui/BackButton';

type AccountHeaderProps = {
  goBack: () => void;
  /** The control at the right. */
  children?: ReactNode;
};

export const AccountHeader = ({ goBack, children }: AccountHeaderProps) => (
  <View style={styles.header}>
    <BackButton onPress={goBack} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    backgroundColor: colors.lavenderGray,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 10,
  },
});
