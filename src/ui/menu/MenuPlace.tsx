import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/core/theme';
import { Shimmer } from '../Shimmer';
import { menuLook } from './menuLook';

type MenuPlaceProps = {
  /** Without it the place stays empty. */
  loading: boolean;
};

/** Keeps the place of a row that may still come, so that those below it never move under the finger. */
export function MenuPlace({ loading }: MenuPlaceProps) {
  // As high as a row also where the phone's texts are large.
  const line = <Text style={menuLook.label}> </Text>;
  if (!loading) return <View style={menuLook.row}>{line}</View>;
  return (
    <View style={[menuLook.row, menuLook.end]}>
      <Shimmer style={styles.bar}>{line}</Shimmer>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.lowGrey, borderRadius: 4, width: '40%' },
});
