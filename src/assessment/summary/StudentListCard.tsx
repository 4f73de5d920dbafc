import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import type { UserDetails } from '@/core/session';
import { rounded } from '@/core/text/rounded';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { RoundAction } from '@/ui/RoundAction';
import { Cell, CellRow } from '../Cell';
import { ExpandableCard } from '../ExpandableCard';
import { percentText } from '../results/percentText';
import type { CandidateResultRow } from './records';

type StudentListCardProps = {
  item: CandidateResultRow;
  /** Who looks at it. */
  userData: UserDetails;
};

/** What one candidate made of one assessment. The answers can be seen once it is over for everybody. */
export function StudentListCard({ item, userData }: StudentListCardProps) {
  const navigation = useNavigation();
  const { username = '', attachment, right = 0, wrong = 0, skipped = 0 } = item;
  const total = right + wrong + skipped;

  return (
    <ExpandableCard
      label={`${username} ${item.code ?? ''}`}
      head={
        <>
          <Cell centred label="Name">
            <View style={styles.person}>
              <Picture source={attachment?.attachmentUrl || defaultUserProfilePicture} style={styles.photo} />
              <Text numberOfLines={2} style={styles.name}>
                {username}
              </Text>
            </View>
          </Cell>
          <Cell centred label="Class" value={item.studentClass} />
          <Cell centred label="Zentrovia ID" value={item.zentroviaId} />
        </>
      }
    >
      <CellRow>
        <Cell centred label="Right" value={`${right}/${total}`} />
        <Cell centred label="Wrong" value={`${wrong}/${total}`} />
        <Cell centred label="Total Score" value={item.marks && rounded(item.marks)} />
      </CellRow>
      <CellRow>
        <Cell centred label="% Scored" value={percentText(item.percent)} />
        <Cell centred label="View">
          <RoundAction
            glyph="View"
            label="View answers"
            disabled={item.assignmentStatus !== 'COMPLETED'}
            disabledColor={colors.btnInactiveColor}
            onPress={() => navigation.navigate('StudentAssessmentDetails', { assignmentData: item, userData })}
          />
        </Cell>
        <Cell centred label="" />
      </CellRow>
    </ExpandableCard>
  );
}

const PHOTO = moderateScale(28);

const styles = StyleSheet.create({
  person: { alignItems: 'center', flexDirection: 'row', gap: 6 },
  photo: { borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  name: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.medium, fontSize: size.description, minWidth: 0 },
});
