import { StyleSheet } from 'react-native';
import { colors } from '@/core/theme';
import { RoundedButton } from '../RoundedButton';

type UpdateButtonProps = {
  /** Nothing can be saved before something has changed. */
  modified: boolean;
  busy?: boolean;
  onPress: () => void;
};

/** Saves a profile. */
export const UpdateButton = ({ modified, busy, onPress }: UpdateButtonProps) => (
  <RoundedButton
    label="UPDATE"
    onPress={onPress}
    busy={busy}
    disabled={!modified}
    color={modified ? undefined : colors.dimGray}
    style={!modified && styles.idle}
  />
);

const styles = StyleSheet.create({
  idle: { backgroundColor: colors.primaryWhite, borderColor: colors.lowGrey, borderWidth: 1 },
});
