/*
 * Shows one candidate's result as a card of labelled lines: the person, a line for each of the
 * shared result columns, and a button to the details. The columns come from the assessment
 * results, so one added there appears here too. The order of the cards is not decided here; the
 * score line only shows the direction and passes a press on.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { SCORE, untimedColumns } from '@/assessment/results/appeared/columns';
import type { Direction } from '@/assessment/results/appeared/sortDataByTotalScore';
import type { AppearedRow } from '@/assessment/results/records';
import { defaultUserProfilePicture } from '@/core/constants';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { cardLook } from '@/ui/cardLook';
import { FieldLine } from '@/ui/FieldLine';
import { RoundAction } from '@/ui/RoundAction';
import { ScoreLine } from './ScoreLine';

type AttemptCardProps = {
  row: AppearedRow;
  /** Of the issue. */
  date: string | undefined;
  direction: Direction | undefined;
  /**
   * Called from the score line of any card, yet meant for the whole list, whose order the caller
   * keeps.
   */
  onSort: () => void;
};

/** One candidate's result. */
export function AttemptCard({ row, date, direction, onSort }: AttemptCardProps) {
  const navigation = useNavigation();
  const { username = '', attachment } = row;

  // The score column is picked out by its title to get the sort control. Elsewhere `??` blanks
  // only null and undefined, so a count of 0 still reads "0". For the photo `||` is used, which
  // lets an empty address fall back to the default picture as well.
  return (
    <View role="article" aria-label={username} style={styles.card}>
      <FieldLine label="Name">
        <View style={styles.person}>
          <Picture source={attachment?.attachmentUrl || defaultUserProfilePicture} style={styles.photo} />
          <Text numberOfLines={2} style={styles.name}>
            {username}
          </Text>
        </View>
      </FieldLine>
      {untimedColumns.map(({ title, textOf }) =>
        title === SCORE ? (
          <ScoreLine key={title} score={row.marks} direction={direction} onSort={onSort} />
        ) : (
          <FieldLine key={title} label={title} value={String(textOf(row) ?? '')} />
        ),
      )}
      <FieldLine label="View">
        <RoundAction
          glyph="View"
          label={`View ${username}`}
          onPress={() => navigation.navigate('NewsletterAppearedDetails', { data: row, date })}
        />
      </FieldLine>
    </View>
  );
}

const PHOTO = moderateScale(30);

/**
 * `flexShrink` lets a long name wrap beside the photo instead of pushing it out of the line.
 */
const styles = StyleSheet.create({
  card: {
    ...cardLook,
    gap: 10,
    marginBottom: moderateScale(12),
    marginHorizontal: moderateScale(12),
    padding: moderateScale(14),
  },
  person: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: 8, justifyContent: 'flex-end' },
  photo: { borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  name: { color: colors.primaryBlack, flexShrink: 1, fontFamily: fonts.bold, fontSize: size.description },
});
