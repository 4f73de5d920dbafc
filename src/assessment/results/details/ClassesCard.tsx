/*
 * Draws the first card of the details: a chip for each class with its sections, then lines for the
 * subject, the categories and the number of topics. Each line depends on its own condition, so an
 * assessment about the news can go without a subject and shows no topics. The wording comes from
 * detailTexts.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { FieldLine } from '@/ui/FieldLine';
import { SmallButton } from '@/ui/SmallButton';
import type { AssessmentDetail } from '../records';
import { categoriesText, classText, topicCount } from './detailTexts';

type ClassesCardProps = {
  detail: AssessmentDetail;
  /** About the news, which have no topics. */
  fromNews: boolean;
  /** Missing where the assessment cannot be changed. */
  onEdit?: () => void;
};

/** Whom the assessment is for, and what it is about. */
export function ClassesCard({ detail, fromNews, onEdit }: ClassesCardProps) {
  // Missing lists become empty ones, so the mapping and the length check below work without them.
  const { assignedClassSections = [], subject, categories = [] } = detail;

  // The text of a chip is also its key, so two entries with the same class and the same sections
  // would clash.
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Text style={styles.title}>Class & Section:</Text>
        {onEdit && <SmallButton glyph="Edit" label="Edit" onPress={onEdit} />}
      </View>
      <View style={styles.classes}>
        {assignedClassSections.map((section) => (
          <Text key={classText(section)} style={styles.chip}>
            {classText(section)}
          </Text>
        ))}
      </View>
      {subject?.name && <FieldLine label="Subject: " value={subject.name} />}
      {categories.length > 0 && <FieldLine label="Categories: " value={categoriesText(categories)} />}
      {!fromNews && <FieldLine label="Topics for Assessment: " value={String(topicCount(detail))} />}
    </View>
  );
}

/**
 * The title row is at least 40 high, also where no Edit button fills it. Hiding the overflow lets
 * the round corners of a chip cut its background.
 */
const styles = StyleSheet.create({
  card: { ...cardLook, gap: 10, padding: moderateScale(14) },
  top: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', minHeight: 40 },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.title },
  classes: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    backgroundColor: colors.lightBlue,
    borderRadius: 14,
    color: colors.primaryBlack,
    fontFamily: fonts.medium,
    fontSize: size.description,
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 4,
  },
});
