import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { useQuestion } from '@/ui/question/useQuestion';
import { RoundedButton } from '@/ui/RoundedButton';
import { problemOf } from './offer';
import type { Builder } from './useBuilder';

export function DownloadBar({ builder }: { builder: Builder }) {
  const navigation = useNavigation();
  const question = useQuestion();
  const { offer, number, setMessage, download } = builder;

  const ask = () => {
    if (!offer) return;
    const problem = problemOf(offer, number);
    if (problem) setMessage(problem);
    else question.ask({ message: 'Are you sure you want to download question bank library?', onDone: download });
  };

  return (
    <View style={styles.bar}>
      <RoundedButton label="Download" disabled={!offer} onPress={ask} />
      <RoundedButton label="Cancel" outlined onPress={navigation.goBack} />
      <QuestionDialogs question={question} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: colors.primaryWhite,
    borderTopColor: colors.lavenderGray,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: moderateScale(12),
    padding: moderateScale(12),
  },
});
