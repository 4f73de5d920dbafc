import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { useAppSelector } from '@/core/store';
import { todaysQuiz } from '@/core/store/quizNews';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Notice } from '@/ui/Notice';
import { Overlay } from '@/ui/Overlay';
import { Touchable } from '@/ui/Touchable';
import { Waiting } from '@/ui/Waiting';
import { getReviewQuizList } from '../api';
import { ReviewItem } from './ReviewItem';

export type ReviewChoice = 'HOME' | 'QUIZ_SUMMARY';

type ReviewModalProps = {
  visible: boolean;
  /** The close icon and the back key name no choice. */
  onCloseReviewPopup: (choice?: ReviewChoice) => void;
};

/** The questions of the quiz just submitted. They are loaded before anybody asks for them. */
export function ReviewModal({ visible, onCloseReviewPopup }: ReviewModalProps) {
  const sessionId = useAppSelector((state) => todaysQuiz(state.quizNews)?.session_id);
  const { data: items, loading, reload } = useLoad(['quiz review', sessionId], () => getReviewQuizList({ sessionId }));

  return (
    <Overlay visible={visible} label="Review" animation="slide" onDismiss={() => onCloseReviewPopup()}>
      {!items && loading ? (
        <Waiting color={colors.primaryWhite} />
      ) : (
        <View style={styles.panel}>
          <Touchable accessibilityLabel="Close" onPress={() => onCloseReviewPopup()} style={styles.close}>
            <AppIcon name="Close_Bold" size={18} color={colors.dimGray} />
          </Touchable>
          <Text accessibilityRole="header" style={styles.title}>
            Review
          </Text>
          {items ? (
            <ScrollView
              role="region"
              aria-label="Questions"
              tabIndex={0}
              style={styles.list}
              contentContainerStyle={styles.items}
            >
              {items.map((item, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: two may read alike, and none ever moves
                <ReviewItem key={`${place} ${item.question}`} item={item} number={place + 1} />
              ))}
            </ScrollView>
          ) : (
            <Notice text="The review could not be loaded." onRetry={reload} />
          )}
          <View style={styles.buttons}>
            <IconButton
              glyph="Home_Fill"
              label="Home"
              color={colors.OldPink}
              onPress={() => onCloseReviewPopup('HOME')}
            />
            <IconButton
              glyph="Quiz-Summary"
              label="Quiz Summary"
              color={colors.Highlight}
              onPress={() => onCloseReviewPopup('QUIZ_SUMMARY')}
            />
          </View>
        </View>
      )}
    </Overlay>
  );
}

type IconButtonProps = { glyph: GlyphName; label: string; color: string; onPress: () => void };

const IconButton = ({ glyph, label, color, onPress }: IconButtonProps) => (
  <Touchable accessibilityLabel={label} onPress={onPress} style={[styles.button, { backgroundColor: color }]}>
    <AppIcon name={glyph} size={24} color={colors.primaryWhite} />
  </Touchable>
);

const styles = StyleSheet.create({
  panel: {
    backgroundColor: colors.primaryWhite,
    borderRadius: 20,
    gap: 12,
    maxHeight: '95%',
    maxWidth: 650,
    padding: 16,
    width: '90%',
  },
  close: {
    alignItems: 'center',
    height: 44,
    justifyContent: 'center',
    position: 'absolute',
    right: 6,
    top: 6,
    width: 44,
    zIndex: 1,
  },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header, textAlign: 'center' },
  list: { flexGrow: 0, flexShrink: 1, maxHeight: moderateScale(isTablet ? 300 : 500) },
  items: { gap: 12 },
  buttons: { flexDirection: 'row', gap: 16, justifyContent: 'center' },
  button: { alignItems: 'center', borderRadius: 24, height: 48, justifyContent: 'center', width: 72 },
});
