import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { practiceUserId } from '@/core/session/questionBankIds';
import { readerId } from '@/core/session/readers';
import { useSession } from '@/core/session/useSession';
import { isTablet, moderateScale } from '@/core/theme';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { EdgeTab } from '@/ui/panel/EdgeTab';
import { PromotionScreen } from '@/ui/promotion/PromotionScreen';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { SmallButton } from '@/ui/SmallButton';
import { getScore, getUserAttmptedQuestionCount } from './api';
import { PracticeFilter } from './PracticeFilter';
import { PracticeList } from './PracticeList';
import { ScoreCard } from './ScoreCard';
import { useAnswers } from './useAnswers';
import { usePracticeFilter } from './usePracticeFilter';
import { VerdictModal } from './VerdictModal';

/** Questions to practise with, each answered by itself. */
export function McqScreen() {
  const navigation = useNavigation();
  const session = useSession();
  const userId = session && practiceUserId(session);
  const reader = { userId, instituteId: session?.user?.instituteId ?? null };
  const enabled = userId !== undefined;

  const filter = usePracticeFilter(session, reader);
  const score = useLoad(['practice score', userId], () => getScore(userId), { enabled });
  const { data: count = 0 } = useLoad(['practice count', userId], () => getUserAttmptedQuestionCount(userId), {
    enabled,
  });
  const answers = useAnswers(reader, score.reload);
  const [filterOpen, setFilterOpen] = useState(false);

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Question Bank Library" goBack={navigation.goBack} />
      <View style={styles.body}>
        <EdgeTab opens label="Open the filters" onPress={() => setFilterOpen(true)} style={styles.tab} />
        {count > 0 && (
          <View style={styles.attempted}>
            <SmallButton label={`Attempted Question (${count})`} onPress={() => navigation.navigate('McqAttempt')} />
          </View>
        )}
        <PracticeList {...filter} {...answers} />
      </View>
      <PracticeFilter {...filter} open={filterOpen} onClose={() => setFilterOpen(false)}>
        <ScoreCard score={score} />
      </PracticeFilter>
      <VerdictModal verdict={answers.verdict} onClose={answers.closeVerdict} />
      <PromotionScreen screenName="MCQSCREEN" userId={readerId(session?.user ?? null)} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  tab: { height: moderateScale(isTablet ? 50 : 100), left: 0, top: 0, width: moderateScale(20) },
  attempted: { alignItems: 'flex-end', paddingHorizontal: moderateScale(26), paddingTop: moderateScale(12) },
});
