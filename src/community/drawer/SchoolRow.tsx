/*
 * Draws one school of the drawer's ranking: a round logo, the name on a single line and, where
 * known, the city beneath it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { defaultProductLogo } from '@/core/constants';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { AppIcon } from '@/ui/icons/AppIcon';
import type { School } from './api';

/**
 * An empty image address also gives way to the default logo, because `||` is used rather than
 * `??`.
 */
export const SchoolRow = ({ name, city, profileImageurl }: School) => (
  <View style={styles.row}>
    <Picture source={profileImageurl || defaultProductLogo} style={styles.logo} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {city && (
        <View style={styles.place}>
          <AppIcon name="Location_Stroke" size={moderateScale(12)} color={colors.dimGray} />
          <Text style={styles.city}>{city}</Text>
        </View>
      )}
    </View>
  </View>
);

/**
 * Width and height are both `LOGO` and the radius is half of it, which makes the circle: a size of
 * 40 gives a radius of 20. The base size is smaller on tablets, 24 against 40, before scaling.
 */
const LOGO = moderateScale(isTablet ? 24 : 40);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, padding: 10 },
  logo: { borderRadius: LOGO / 2, height: LOGO, width: LOGO },
  texts: { flex: 1, minWidth: 0 },
  name: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  place: { alignItems: 'center', flexDirection: 'row', gap: 4 },
  city: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
});
