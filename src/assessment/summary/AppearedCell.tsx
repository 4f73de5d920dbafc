/*
 * Shows the number of those who appeared as a link that hands the whole listed item to the results
 * screen. For a draft the link is disabled and the number loses its bold, coloured look.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { Touchable } from '@/ui/Touchable';
import { Cell } from '../Cell';
import type { ListedAssessment } from './records';

/** How many have taken an assessment; leads to their results. */
export function AppearedCell({ item }: { item: ListedAssessment }) {
  const navigation = useNavigation();
  const isDraft = item.assignmentStatus === 'DRAFT';
  // An item without a count reads 0. The touch area reaches 14 beyond the number, which may be a
  // single digit.
  const count = item.appeared ?? 0;

  return (
    <Cell label="Appeared">
      <Touchable
        accessibilityLabel={`Appeared: ${count}`}
        disabled={isDraft}
        hitSlop={14}
        onPress={() => navigation.navigate('Appeared', { item })}
      >
        <Text style={[styles.count, isDraft && styles.none]}>{count}</Text>
      </Touchable>
    </Cell>
  );
}

const styles = StyleSheet.create({
  count: { color: colors.OldPink, fontFamily: fonts.bold, fontSize: size.title },
  none: { color: colors.primaryGrey, fontFamily: fonts.regular },
});
