import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { isTablet, moderateScale, verticalScale } from '@/core/theme';
import { CircleItem } from './CircleItem';

const links = [
  { glyph: 'Latest', text: 'latest', screen: 'LatestListScreen' },
  { glyph: 'Trending', text: 'trending', screen: 'NewsListScreen' },
  { glyph: 'For-You', text: 'recomended', screen: 'RecomendedListScreen', membersOnly: true },
  { glyph: 'Publisher', text: 'publisher', screen: 'PublisherListScreen' },
] as const;

/** Short cuts to the lists. */
export function QuickLinks({ signedIn }: { signedIn: boolean }) {
  const { t } = useTranslation();
  const navigation = useNavigation();

  return (
    <View style={styles.row}>
      {links.map((link) => (
        <CircleItem
          key={link.text}
          glyph={link.glyph}
          title={t(link.text)}
          onPress={() =>
            'membersOnly' in link && !signedIn ? navigation.navigate('entry') : navigation.navigate(link.screen)
          }
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: isTablet ? 0 : moderateScale(20),
    marginTop: verticalScale(10),
  },
});
