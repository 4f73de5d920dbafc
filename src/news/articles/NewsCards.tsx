import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NewsPage } from '@/core/navigation/routes';
import type { NewsArticle } from '@/core/records/articles';
import { useAppDispatch } from '@/core/store';
import { colors, isTablet } from '@/core/theme';
import { CardButton } from '@/ui/CardButton';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { useNewsNavigation } from '../useNewsNavigation';
import { ArticleFace, cardFrame } from './ArticleFace';
import { recordView, toggleSaved } from './articleActions';
import { SourceLine } from './SourceLine';
import { saveControl } from './saveControl';

type NewsCardsProps = {
  item: NewsArticle;
  /** The list that the card belongs to: the article's reader goes on with it. */
  newsData: readonly NewsArticle[];
  /** Where the card stands, and so where the way back from the article leads. */
  page: NewsPage;
  /** Offers to save the article. */
  signedIn: boolean;
};

export const NewsCards = memo(function NewsCards({ item, newsData, page, signedIn }: NewsCardsProps) {
  const { open } = useNewsNavigation();
  const dispatch = useAppDispatch();

  const save = saveControl(item.isSaved);

  const press = () => {
    recordView(item);
    open({ screen: 'NewsDetails', params: { item, newsData, page } });
  };

  return (
    <View style={styles.card}>
      <View importantForAccessibility="no-hide-descendants" accessibilityElementsHidden style={styles.article}>
        <ArticleFace item={item} />
      </View>
      <CardButton label={item.header} onPress={press} />
      <SourceLine item={item} lead="Click here to read more at" style={styles.footer} />
      {signedIn && (
        <Touchable
          accessibilityLabel={save.label}
          hitSlop={6}
          onPress={() => dispatch(toggleSaved(item))}
          style={styles.bookmark}
        >
          <AppIcon name={save.glyph} size={isTablet ? 14 : 22} color={colors.primaryWhite} />
        </Touchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: cardFrame,
  article: { borderRadius: 10, flex: 1, overflow: 'hidden' },
  footer: { bottom: 0, left: 0, paddingHorizontal: 10, paddingVertical: 6, position: 'absolute', right: 0 },
  bookmark: {
    alignItems: 'center',
    backgroundColor: `${colors.secondaryBlue}BF`,
    borderBottomLeftRadius: 10,
    borderTopRightRadius: 10,
    height: isTablet ? 24 : 36,
    justifyContent: 'center',
    position: 'absolute',
    right: 0,
    top: 0,
    width: isTablet ? 24 : 36,
  },
});
