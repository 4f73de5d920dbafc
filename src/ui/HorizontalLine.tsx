import { StyleSheet, View } from 'react-native';
import { verticalScale } from '@/core/theme';

export function HorizontalLine() {
  return <View style={styles.line} />;
}

const styles = StyleSheet.create({
  line: {
    backgroundColor: '#66676640',
    height: 1.5,
    marginBottom: verticalScale(5),
    marginHorizontal: '7%',
    marginTop: 5,
  },
});
