import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';

/** Stands in for a screen that is still to come. */
export function NotBuiltYet() {
  const navigation = useNavigation();
  const { name } = useRoute();
  const back = navigation.canGoBack() ? navigation.goBack : () => navigation.navigate('HomeBase');

  return (
    <View style={styles.screen}>
      <Text style={styles.title}>{name}</Text>
      <Text style={styles.text}>This page is still being built.</Text>
      <Text accessibilityRole="button" onPress={back} style={styles.link}>
        {navigation.canGoBack() ? 'Back' : 'Look around'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', backgroundColor: colors.lightGray, flex: 1, gap: 12, justifyContent: 'center' },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: moderateScale(20) },
  text: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title },
  link: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.title, padding: 12 },
});
