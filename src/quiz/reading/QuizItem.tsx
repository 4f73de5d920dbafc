import { useEffect, useRef } from 'react';
import { Animated, Platform, ScrollView, StyleSheet, Text, View } from 'react-native';
import { articleId } from '@/core/records/articles';
import type { QuizCard } from '@/core/records/quiz';
import { settings } from '@/core/settings';
import { formatEpochDate } from '@/core/text/dates';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { isWebAddress } from '@/device/openAddress';
import { Picture } from '@/device/Picture';
import { AppIcon } from '@/ui/icons/AppIcon';
import { linkTo } from '@/ui/linkTo';
import { Touchable } from '@/ui/Touchable';
import { useOverflow } from '@/ui/useOverflow';

type QuizItemProps = {
  quizData: QuizCard;
  /** Its place among all, from 1. */
  number: number;
  count: number;
  /** Missing for readers who do not listen to the news. */
  onListen?: () => void;
};

const defaultCover = `${settings.IMAGE_BASE_URL}newspaper.png`;

/** An article of the daily quiz. It scrolls where there is no room for it, also by keyboard. */
export function QuizItem({ quizData, number, count, onListen }: QuizItemProps) {
  const { imageUrl, category, header, summary, name, newsUrl = '', createTime } = quizData;
  const { props } = useOverflow();
  const opacity = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 500, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [opacity]);

  return (
    <Animated.View style={[styles.card, { opacity }]}>
      <ScrollView key={articleId(quizData)} role="region" aria-label="Article" {...props}>
        <View>
          <Picture
            source={imageUrl || defaultCover}
            contentFit={imageUrl ? 'cover' : 'contain'}
            transition={150}
            style={[styles.picture, !imageUrl && styles.defaultPicture]}
          />
          <Text accessibilityLabel={`Article ${number} of ${count}`} style={styles.place}>
            {number}/{count}
          </Text>
          {onListen && (
            <Touchable accessibilityLabel="Listen" hitSlop={4} onPress={onListen} style={styles.play}>
              <AppIcon name="Play" size={PLAY * 0.45} color={colors.primaryWhite} />
            </Touchable>
          )}
          {Boolean(category) && (
            <Text numberOfLines={1} style={styles.category}>
              {category}
            </Text>
          )}
        </View>
        <Text accessibilityRole="header" style={styles.header}>
          {header}
        </Text>
        <Text style={styles.summary}>{summary}</Text>
        <View style={styles.origin}>
          {Boolean(name) && (
            <Text style={styles.source}>
              read more at{' '}
              {isWebAddress(newsUrl) ? (
                <Text {...linkTo(newsUrl)} style={styles.link}>
                  {name}
                </Text>
              ) : (
                name
              )}
            </Text>
          )}
          <Text style={styles.date}>{formatEpochDate(createTime)}</Text>
        </View>
      </ScrollView>
    </Animated.View>
  );
}

const SIDE = moderateScale(16);
const BADGE = 26;
const PLAY = Math.max(44, moderateScale(44));

const badge = {
  borderRadius: BADGE / 2,
  color: colors.primaryWhite,
  fontFamily: fonts.medium,
  fontSize: size.description,
  lineHeight: BADGE,
  overflow: 'hidden',
  paddingHorizontal: 14,
} as const;

const styles = StyleSheet.create({
  card: { flex: 1 },
  picture: { backgroundColor: colors.lavenderGray, height: moderateScale(isTablet ? 100 : 190), width: '100%' },
  defaultPicture: { backgroundColor: colors.Highlight },
  place: {
    ...badge,
    backgroundColor: '#00000099',
    fontVariant: ['tabular-nums'],
    position: 'absolute',
    right: SIDE,
    top: 12,
  },
  play: {
    alignItems: 'center',
    backgroundColor: colors.OldPink,
    borderColor: colors.primaryWhite,
    borderRadius: PLAY / 2,
    borderWidth: 2,
    bottom: -PLAY / 2,
    height: PLAY,
    justifyContent: 'center',
    position: 'absolute',
    right: SIDE,
    width: PLAY,
    zIndex: 1,
  },
  category: {
    ...badge,
    backgroundColor: colors.secondaryBlue,
    bottom: -BADGE / 2,
    left: SIDE,
    maxWidth: '65%',
    position: 'absolute',
  },
  header: {
    color: colors.primaryBlack,
    fontFamily: fonts.semibold,
    fontSize: size.header,
    marginHorizontal: SIDE,
    marginTop: BADGE / 2 + 14,
  },
  summary: {
    color: colors.primaryBlack,
    fontFamily: fonts.regular,
    fontSize: size.title,
    lineHeight: Math.round(size.title * 1.6),
    marginHorizontal: SIDE,
    marginTop: 8,
  },
  origin: {
    flexDirection: 'row',
    gap: 12,
    justifyContent: 'space-between',
    margin: SIDE,
  },
  source: { color: colors.dimGray, flexShrink: 1, fontFamily: fonts.regular, fontSize: size.description },
  link: { color: colors.secondaryBlue, fontFamily: fonts.medium, textDecorationLine: 'underline' },
  date: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description, marginLeft: 'auto' },
});
