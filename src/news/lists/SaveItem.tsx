/*
 * Shows the saved articles as a horizontal row of cards, with the saved publishers in a grid
 * beneath. useSavedItems supplies both lists and the flags. Articles are looked at first, so cards
 * already loaded stay visible during a reload or after a failed one. Without articles the screen
 * shows a waiting sign, a notice with a retry, or a picture saying that nothing is saved.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { articleId } from '@/core/records/articles';
import { colors, fonts, isTablet, moderateScale, normalize } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { NewsCards } from '../articles/NewsCards';
import { PublisherGrid } from '../publishers/PublisherGrid';
import { useSavedItems } from './useSavedItems';

/** The articles and publishers that the reader has saved. */
export function SaveItem() {
  // Back leads to the profile by name, whichever screen came before. `pop` returns to a Profile
  // already in that stack instead of pushing a second one.
  const navigation = useNavigation();
  const { articles, publishers, loading, failed, signedIn, reload } = useSavedItems();

  // With no articles, `loading` is tested before `failed`: a retry after a failure shows the
  // waiting sign, and the notice returns only if that request fails as well.
  return (
    <ScreenWithPadding>
      <ProfileHeader
        title="Saved Items"
        goBack={() => navigation.navigate('Account', { screen: 'Profile', pop: true })}
      />
      {articles.length > 0 ? (
        <ScrollView style={styles.body} contentContainerStyle={styles.content}>
          <Heading glyph="News" text="News" />
          <LongList
            horizontal
            data={articles}
            keyExtractor={(article, index) => articleId(article) ?? String(index)}
            renderItem={({ item }) => (
              <View style={styles.card}>
                <NewsCards item={item} newsData={articles} page="save" signedIn={signedIn} />
              </View>
            )}
            showsHorizontalScrollIndicator={false}
          />
          <Heading glyph="Publication" text="Publications" />
          <PublisherGrid publishers={publishers} />
        </ScrollView>
      ) : (
        <View style={[styles.body, styles.empty]}>
          {loading ? (
            <Waiting />
          ) : failed ? (
            <Notice text="Your saved items could not be loaded." onRetry={reload} />
          ) : (
            <>
              <Image source={require('../../../assets/images/SavedItemZero.png')} style={styles.picture} />
              <Text style={styles.emptyText}>There are no saved items</Text>
            </>
          )}
        </View>
      )}
    </ScreenWithPadding>
  );
}

/**
 * Puts a glyph beside a title. The header role lets screen readers treat the text as a heading. On
 * tablets the icon size is scaled from 16; elsewhere it is a fixed 40.
 */
function Heading({ glyph, text }: { glyph: GlyphName; text: string }) {
  return (
    <View style={styles.heading}>
      <AppIcon name={glyph} size={isTablet ? moderateScale(16) : 40} color={colors.primarySky} />
      <Text accessibilityRole="header" style={styles.headingText}>
        {text}
      </Text>
    </View>
  );
}

/**
 * `body` fills the space below the header in both branches; `empty` is added to it to centre
 * whatever stands in for the articles.
 */
const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite, flex: 1 },
  content: { paddingBottom: 30 },
  heading: { alignItems: 'center', flexDirection: 'row', gap: 10, padding: moderateScale(16) },
  headingText: { color: colors.secondaryBlue, fontFamily: fonts.medium, fontSize: isTablet ? normalize(10) : 16 },
  card: { paddingHorizontal: 8, paddingVertical: 8 },
  empty: { alignItems: 'center', gap: 16, paddingTop: 100 },
  picture: { height: 200, resizeMode: 'contain', width: 200 },
  emptyText: { color: colors.dimGray, fontFamily: fonts.semibold, fontSize: 20 },
});
