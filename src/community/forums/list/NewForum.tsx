import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Touchable } from '@/ui/Touchable';

/** Leads to the web app, where forums are opened. */
export function NewForum() {
  const navigation = useNavigation();
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Touchable onPress={() => navigation.navigate('OpenFromWeb', { title: 'Create Forum' })} style={styles.button}>
        <Text style={styles.label}>+ Forum</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: moderateScale(12),
    paddingHorizontal: moderateScale(12),
    paddingTop: moderateScale(15),
  },
  line: { backgroundColor: colors.silver, flex: 1, height: 2 },
  button: {
    alignItems: 'center',
    backgroundColor: colors.Highlight,
    borderRadius: 20,
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: moderateScale(16),
  },
  label: { color: colors.primaryWhite, fontFamily: fonts.semibold, fontSize: size.description },
});
