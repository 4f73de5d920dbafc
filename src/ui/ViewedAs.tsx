import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

type ViewedAsProps = {
  /** The kind of account; none for the institute itself. */
  role?: string;
  /** Of the institute. */
  name?: string;
};

/** Says in which role, and at which institute, somebody sees a page. */
export const ViewedAs = ({ role, name }: ViewedAsProps) => (
  <Text style={styles.banner}>
    You are viewing as {role && <Text style={styles.role}>{role}</Text>}
    {role && name && ' of '}
    <Text style={styles.name}>{name}</Text>
  </Text>
);

const styles = StyleSheet.create({
  banner: { color: colors.dimGray, fontFamily: fonts.semibold, fontSize: size.mediumText, textAlign: 'center' },
  role: { color: colors.OldPink, fontFamily: fonts.regular },
  name: { color: colors.OldPink, fontFamily: fonts.bold },
});
