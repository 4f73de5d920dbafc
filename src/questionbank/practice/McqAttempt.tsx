import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { practiceUserId } from '@/core/session/questionBankIds';
import { useSession } from '@/core/session/useSession';
import { classLabel } from '@/core/text/classes';
import { moderateScale } from '@/core/theme';
import { type Choice, ChoiceField } from '@/ui/form/ChoiceField';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { attemptedQuestionList } from './api';
import { QuestionScreen } from './QuestionScreen';

const every: Choice = { value: 'ALL', label: 'ALL' };

/** Every name once, after the one for no filter. */
const choicesOf = (names: Iterable<string | undefined>, labelOf = (name: string) => name): Choice[] => [
  every,
  ...[...new Set(names)].flatMap((name) => (name ? { value: name, label: labelOf(name) } : [])),
];

/** What has been answered in practice. */
export function McqAttempt() {
  const navigation = useNavigation();
  const session = useSession();
  const userId = session && practiceUserId(session);
  const [chosen, setChosen] = useState({ className: every, subject: every });
  const filter = { userId, className: chosen.className.value, subjectName: chosen.subject.value };
  const { data, outdated, loading, failed, reload } = useLoad(
    ['attempted practice', filter],
    () => attemptedQuestionList(filter),
    { enabled: userId !== undefined, keepLast: true },
  );

  // They stay when the questions of a choice cannot be loaded, so that another one can be made.
  const [groups, setGroups] = useState(data?.groups);
  if (data && data.groups !== groups) setGroups(data.groups);
  const ofClass = groups?.filter(({ className }) => [every.value, className].includes(filter.className));
  const isMissing = !data || outdated;

  return (
    <ScreenWithPadding>
      <ProfileHeader title="MCQs Attempted" goBack={navigation.goBack} />
      <View style={styles.filters}>
        <View style={styles.filter}>
          <ChoiceField
            label="Class"
            hideLabel
            placeholder="Select Class"
            choices={
              groups
                ? choicesOf(
                    groups.map(({ className }) => className),
                    classLabel,
                  )
                : null
            }
            selected={groups ? chosen.className : null}
            onSelect={(className) => setChosen({ className, subject: every })}
          />
        </View>
        <View style={styles.filter}>
          <ChoiceField
            label="Subject"
            hideLabel
            placeholder="Select Subject"
            choices={ofClass ? choicesOf(ofClass.map(({ subject }) => subject)) : null}
            selected={groups ? chosen.subject : null}
            onSelect={(subject) => setChosen({ ...chosen, subject })}
          />
        </View>
      </View>
      {isMissing && loading && <Waiting />}
      {failed && <Notice text="The questions could not be loaded." onRetry={reload} />}
      {!isMissing && <QuestionScreen questions={data.questions} />}
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  filters: { flexDirection: 'row', gap: moderateScale(10), padding: moderateScale(12) },
  filter: { flex: 1 },
});
