/*
 * Shows a title above a grid of labels and values that the caller has already put into words.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';

/**
 * Labels serve as keys, so they must differ within one card. An undefined value leaves its label
 * above an empty text.
 */
type FactsCardProps = {
  title: string;
  /** Label and value of each, two in a row. */
  facts: readonly (readonly [label: string, value: string | number | undefined])[];
};

/** A part of the assessment's settings. */
export const FactsCard = ({ title, facts }: FactsCardProps) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.facts}>
      {facts.map(([label, value]) => (
        <View key={label} style={styles.fact}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
    </View>
  </View>
);

/**
 * Half the width for each fact and wrapping make the two columns: four facts fill two rows, three
 * leave the last half row empty.
 */
const styles = StyleSheet.create({
  card: { ...cardLook, gap: 12, padding: moderateScale(14) },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.title },
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  fact: { gap: 2, paddingRight: 8, width: '50%' },
  label: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  value: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
});
