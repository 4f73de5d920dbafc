import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { openAddress } from '@/device/openAddress';
import { appWindow } from '@/device/window';
import { gradient } from '@/ui/gradient';
import { AppIcon } from '@/ui/icons/AppIcon';
import type { landingSlideData } from './content';
import { HostedImage } from './HostedImage';

const shareIcon = require('../../../assets/images/share.png');
const tickIcon = require('../../../assets/images/tick.png');

type SlideCardProps = {
  slide: (typeof landingSlideData)[number];
  /** Shows the benefits in place of the front. */
  open: boolean;
  /** By the Tab key: a hidden card that took the focus would shift the carousel. */
  reachable: boolean;
  onToggle: () => void;
};

export function SlideCard({ slide: { title, image, benefits, link }, open, reachable, onToggle }: SlideCardProps) {
  return (
    <View style={[styles.card, open && styles.openCard]}>
      {open ? (
        <View style={styles.benefits}>
          {benefits.map((benefit) => (
            <View key={benefit} style={styles.benefit}>
              <Image source={tickIcon} style={styles.tick} />
              <Text numberOfLines={2} style={styles.benefitText}>
                {benefit}
              </Text>
            </View>
          ))}
        </View>
      ) : (
        <View style={styles.front}>
          <View style={styles.plate}>
            <HostedImage uri={image} style={styles.image} />
          </View>
          <Text style={styles.title}>{title}</Text>
        </View>
      )}
      <View style={styles.bar}>
        <Pressable
          accessibilityRole="button"
          aria-expanded={open}
          tabIndex={reachable ? 0 : -1}
          onPress={onToggle}
          style={styles.toggle}
        >
          <Text style={styles.toggleLabel}>Benefits</Text>
          <AppIcon
            name={open ? 'Up-Angle-Arrow_Bold' : 'Down-Angle-Arrow_Bold'}
            size={glyphSize}
            color={colors.primaryWhite}
          />
        </Pressable>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`More about ${title}`}
          tabIndex={reachable ? 0 : -1}
          onPress={() => openAddress(link)}
          style={styles.link}
        >
          <Image source={shareIcon} style={styles.linkIcon} />
        </Pressable>
      </View>
    </View>
  );
}

export const CARD_HEIGHT = moderateScale(isTablet ? 200 : 285);
const glyphSize = moderateScale(isTablet ? 10 : 14);
const linkIconSize = moderateScale(isTablet ? 14 : 20);

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.primaryWhite,
    borderColor: '#D3E6F3',
    borderRadius: moderateScale(16),
    borderWidth: 1,
    height: CARD_HEIGHT,
    overflow: 'hidden',
  },
  openCard: { backgroundColor: colors.buttonColor },
  front: {
    ...gradient(`linear-gradient(to bottom, ${colors.lightBlue}, ${colors.primaryWhite})`),
    alignItems: 'center',
    flex: 1,
    gap: moderateScale(20),
    justifyContent: 'center',
    paddingHorizontal: moderateScale(16),
  },
  plate: { backgroundColor: '#D5EAF8', borderRadius: moderateScale(16), padding: moderateScale(16) },
  image: { height: moderateScale(isTablet ? 40 : 50), width: appWindow.width / (isTablet ? 3 : 2) },
  title: {
    color: colors.darkBlue,
    fontFamily: fonts.semibold,
    fontSize: size.logoText,
    textAlign: 'center',
  },
  benefits: { flex: 1, gap: moderateScale(6), overflow: 'hidden', padding: moderateScale(14) },
  benefit: { flexDirection: 'row', gap: moderateScale(8) },
  tick: { height: glyphSize, marginTop: moderateScale(2), width: glyphSize },
  benefitText: {
    color: colors.primaryWhite,
    flex: 1,
    fontFamily: fonts.regular,
    fontSize: isTablet ? moderateScale(8) : size.description,
  },
  bar: {
    backgroundColor: colors.buttonColor,
    borderTopColor: '#FFFFFF40',
    borderTopWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  toggle: { alignItems: 'center', flexDirection: 'row', gap: 8, minHeight: 44, paddingHorizontal: moderateScale(16) },
  toggleLabel: { color: colors.primaryWhite, fontFamily: fonts.semibold, fontSize: size.title },
  link: { alignItems: 'center', justifyContent: 'center', minWidth: 44, paddingHorizontal: moderateScale(14) },
  linkIcon: { height: linkIconSize, width: linkIconSize },
});
