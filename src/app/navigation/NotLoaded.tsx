import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { reloadApp } from '@/device/reloadApp';
import { RoundedButton } from '@/ui/RoundedButton';

/** Stands in for a screen whose code a browser did not get: the connection was poor, or a newer version has replaced it. */
export function NotLoaded() {
  return (
    <View style={styles.screen}>
      <Text style={styles.text}>This page could not be loaded.</Text>
      <RoundedButton label="Try again" onPress={() => reloadApp()} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', backgroundColor: colors.lightGray, flex: 1, gap: 20, justifyContent: 'center' },
  text: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title },
  button: { flexGrow: 0 },
});
