import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import type { QuizCard } from '@/core/records/quiz';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { MessageModal } from '@/ui/MessageModal';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { RoundedButton } from '@/ui/RoundedButton';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { TabRow } from '@/ui/TabRow';
import { cardId, useTodaysQuiz } from '../useTodaysQuiz';
import { CardRow } from './CardRow';
import { SelectTop } from './SelectTop';
import { SignInPrompt } from './SignInPrompt';
import { useAttempt } from './useAttempt';
import { useCardChoice } from './useCardChoice';

/** Which cards have been read, and which of those the quiz will be about. */
export function QuizSelectionList() {
  const navigation = useNavigation();
  const { isEligible = false, switchNew } = useParams('QuizSelection');
  const [activeTab, setActiveTab] = useState<'read' | 'unread'>('read');
  const { quiz, cards } = useTodaysQuiz();
  const { read, unread, checkedIds, selectTop, handleSelectTopTen, handleItemCheck } = useCardChoice();
  const { hasProfile, attemptDisabled, attemptQuizBtnPressed, signIn, accessDenied } = useAttempt(checkedIds);
  const min = quiz?.min_question ?? 0;
  const selectionOffered = hasProfile && isEligible;
  const enoughRead = selectionOffered && quiz !== null && read.length >= min;

  const shown = activeTab === 'read' ? read : unread;
  const tabs = { read: quiz ? `Read ${read.length}/${cards.length}` : 'Read', unread: 'Unread' };
  // The articles lie beneath this screen.
  const openCard = (card: QuizCard) =>
    navigation.navigate('QuizNews', { newsItemId: cardId(card), switchNew }, { pop: true });

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Your quiz will be based on" goBack={navigation.goBack} />
      <TabRow tabs={tabs} active={activeTab} onChange={setActiveTab} />
      <ScrollView key={activeTab} style={styles.list}>
        {activeTab === 'read' && enoughRead && (
          <SelectTop
            min={min}
            checked={selectTop}
            onPress={handleSelectTopTen}
            checkedCount={checkedIds.length}
            readCount={read.length}
          />
        )}
        {shown.map((card) => (
          <CardRow
            key={cardId(card)}
            card={card}
            onPress={() => openCard(card)}
            checked={checkedIds.includes(cardId(card))}
            onCheck={activeTab === 'read' && selectionOffered ? () => handleItemCheck(cardId(card)) : undefined}
          />
        ))}
        {shown.length === 0 && <Notice text="No articles available" />}
      </ScrollView>
      <View style={styles.foot}>
        {enoughRead && (
          <Text style={styles.explanation}>
            Pick as many articles as you like! Your quiz will have {min} questions from the ones you choose.
          </Text>
        )}
        <View style={styles.button}>
          <RoundedButton label="Attempt Quiz" disabled={attemptDisabled} onPress={attemptQuizBtnPressed} />
        </View>
      </View>
      <SignInPrompt {...signIn} />
      <MessageModal {...accessDenied} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  foot: {
    backgroundColor: colors.primaryWhite,
    borderTopColor: colors.lavenderGray,
    borderTopWidth: 1,
    gap: 10,
    padding: moderateScale(14),
  },
  explanation: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.mediumText, textAlign: 'center' },
  button: { flexDirection: 'row' },
});
