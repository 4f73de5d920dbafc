import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { HostedImage } from './HostedImage';

type BenefitItemProps = {
  text: string;
  image: string;
  /** The image on the left, else on the right. */
  imageFirst: boolean;
};

export function BenefitItem({ text, image, imageFirst }: BenefitItemProps) {
  return (
    <View style={[styles.row, !imageFirst && styles.reversed]}>
      <HostedImage uri={image} style={styles.image} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderColor: colors.Highlight,
    borderRadius: moderateScale(14),
    borderStyle: 'dashed',
    borderWidth: 1.5,
    flexDirection: 'row',
    gap: 12,
    padding: moderateScale(10),
  },
  reversed: { flexDirection: 'row-reverse' },
  image: {
    backgroundColor: '#E6F4FC',
    borderRadius: moderateScale(10),
    height: moderateScale(isTablet ? 60 : 80),
    width: moderateScale(isTablet ? 80 : 100),
  },
  text: {
    color: colors.darkBlue,
    flex: 1,
    fontFamily: fonts.medium,
    fontSize: isTablet ? moderateScale(8) : size.description,
  },
});
