import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Overlay } from '@/ui/Overlay';
import { Touchable } from '@/ui/Touchable';
import { AnswerRow } from './AnswerRow';
import type { DownloadedQuestion } from './records';

type QuestionModalProps = { visible: boolean; questions: readonly DownloadedQuestion[]; onClose: () => void };

const TITLE = 'Download Questions';

/** The questions of a file, with the right answers marked. */
export const QuestionModal = ({ visible, questions, onClose }: QuestionModalProps) => (
  <Overlay visible={visible} label={TITLE} onDismiss={onClose} animation="slide">
    <View style={styles.box}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        <Touchable accessibilityLabel="Close" hitSlop={10} onPress={onClose} style={styles.close}>
          <AppIcon name="Close_Bold" size={16} color={colors.OldPink} />
        </Touchable>
      </View>
      <ScrollView tabIndex={0} style={styles.list} contentContainerStyle={styles.questions}>
        {questions.map(({ questionText, options, correctOption }, place) => (
          <View key={String(place)} style={styles.question}>
            <Text style={styles.text}>{`Q${place + 1}: ${questionText ?? ''}`}</Text>
            {options.map((text, index) => (
              <AnswerRow key={String(index)} text={text} place={index} correct={index + 1 === correctOption} />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  box: {
    backgroundColor: colors.primaryWhite,
    borderRadius: 20,
    gap: moderateScale(12),
    maxHeight: '80%',
    padding: moderateScale(16),
    width: isTablet ? '70%' : '90%',
  },
  head: { alignItems: 'center', flexDirection: 'row' },
  title: { color: colors.OldPink, flex: 1, fontFamily: fonts.semibold, fontSize: size.header },
  close: { padding: 6 },
  list: { flexGrow: 0 },
  questions: { gap: moderateScale(18) },
  question: { gap: 6 },
  text: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
});
