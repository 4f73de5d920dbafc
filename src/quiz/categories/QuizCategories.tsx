import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { MessageModal } from '@/ui/MessageModal';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { RoundedButton } from '@/ui/RoundedButton';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { useTask } from '@/ui/useTask';
import { CategoryGrid } from './CategoryGrid';
import { ListenSwitch } from './ListenSwitch';
import { useCategoryChoice } from './useCategoryChoice';
import { useListening } from './useListening';
import { type ReaderRules, useQuizReaders } from './useQuizReaders';
import { useRestartQuiz } from './useRestartQuiz';

type QuizCategoriesProps = {
  readers: ReaderRules;
  note?: string;
  /** A quiz of the new categories is there. */
  onRestarted: () => void;
};

/** What the daily quiz is drawn from, and whether its articles can be heard. */
export function QuizCategories({ readers, note, onRestarted }: QuizCategoriesProps) {
  const navigation = useNavigation();
  const [message, setMessage] = useState('');
  const { shownId, changedId } = useQuizReaders(readers);
  const choice = useCategoryChoice(shownId);
  const listening = useListening(changedId);
  const { busy, run } = useTask(setMessage);
  const restartQuiz = useRestartQuiz();

  const apply = () => {
    if (choice.chosen.length < 2) setMessage('You must select at least two categories.');
    else if (changedId) run(() => restartQuiz(changedId, choice.chosen), onRestarted);
  };

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Customize Your Quiz" goBack={navigation.goBack} />
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <CategoryGrid choice={choice} />
        {!choice.loading && !choice.failed && (
          <RoundedButton label="Apply Filter" onPress={apply} busy={busy} style={styles.button} />
        )}
        <ListenSwitch listening={listening} />
        {note && <Text style={styles.note}>{note}</Text>}
      </ScrollView>
      <MessageModal visible={message !== ''} message={message} onClose={() => setMessage('')} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite },
  content: { gap: moderateScale(20), padding: moderateScale(16) },
  button: { alignSelf: 'center', flexGrow: 0, minWidth: moderateScale(140) },
  note: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.description, textAlign: 'center' },
});
