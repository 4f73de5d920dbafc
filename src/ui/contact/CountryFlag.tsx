import { StyleSheet } from 'react-native';
import { Picture } from '@/device/Picture';

const unknown = require('../../../assets/images/flag.png');

/** A country's flag by its address; a neutral one where there is none, or until it has come. */
export const CountryFlag = ({ flag }: { flag: string | undefined }) => (
  <Picture source={flag ? { uri: flag } : unknown} placeholder={unknown} recyclingKey={flag} style={styles.flag} />
);

const styles = StyleSheet.create({
  flag: { borderRadius: 2, height: 18, width: 24 },
});
