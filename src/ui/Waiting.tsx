import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors, moderateScale } from '@/core/theme';

type WaitingProps = {
  color?: string;
  /** Takes the room that is left, and stands in its middle. */
  centred?: boolean;
};

/** Stands where more is on its way. */
export const Waiting = ({ color = colors.OldPink, centred = false }: WaitingProps) => (
  <ActivityIndicator
    accessibilityLabel="Loading"
    size="large"
    color={color}
    style={[styles.spinner, centred && styles.centred]}
  />
);

const styles = StyleSheet.create({
  spinner: { padding: moderateScale(20) },
  centred: { flexGrow: 1 },
});
