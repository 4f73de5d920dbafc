import { Image, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type OtherSignUpCardProps = { title: string; subtitle: string; onPress: () => void };

/** Ends a sign-up form: the way to the other one. */
export function OtherSignUpCard({ title, subtitle, onPress }: OtherSignUpCardProps) {
  return (
    <Touchable accessibilityLabel={`${title} ${subtitle}`} onPress={onPress} style={styles.card}>
      <View style={styles.words}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
        <View style={styles.circle}>
          <AppIcon name="Next" size={12} color={colors.primaryWhite} />
        </View>
      </View>
      <Image source={require('../../../assets/images/robo.png')} resizeMode="contain" style={styles.robot} />
    </Touchable>
  );
}

const ROBOT = moderateScale(120);

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.darkBlue,
    borderRadius: 20,
    // Room for the robot's head.
    marginTop: ROBOT / 3,
    minHeight: ROBOT,
    padding: 20,
  },
  // Beside the robot.
  words: { paddingRight: ROBOT - 24 },
  title: { color: colors.Highlight, fontFamily: fonts.bold, fontSize: size.logoText },
  subtitle: { color: colors.primaryWhite, fontFamily: fonts.medium, fontSize: size.title },
  circle: {
    alignItems: 'center',
    borderColor: colors.primaryWhite,
    borderRadius: 14,
    borderWidth: 1,
    height: 28,
    justifyContent: 'center',
    marginTop: 8,
    width: 28,
  },
  robot: { height: ROBOT, position: 'absolute', right: 4, top: -ROBOT / 3, width: ROBOT },
});
