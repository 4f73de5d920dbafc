import { StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { pressOnSpace } from '@/ui/form/pressOnSpace';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { themeColors } from './template';

type ThemeColorsProps = { chosen: string; onChoose: (color: string) => void };

export const ThemeColors = ({ chosen, onChoose }: ThemeColorsProps) => (
  <View role="radiogroup" aria-label="Theme color" style={styles.colors}>
    {themeColors.map((backgroundColor, index) => {
      const color = String(index + 1);
      const choose = () => onChoose(color);
      return (
        <Touchable
          key={color}
          accessibilityRole="radio"
          accessibilityLabel={`Color ${color}`}
          aria-checked={color === chosen}
          onPress={choose}
          {...pressOnSpace(choose)}
          style={[styles.color, { backgroundColor }]}
        >
          {color === chosen && <AppIcon name="Logo-Tick" size={moderateScale(18)} color={colors.primaryWhite} />}
        </Touchable>
      );
    })}
  </View>
);

const DIAMETER = moderateScale(38);

const styles = StyleSheet.create({
  colors: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, justifyContent: 'center', paddingVertical: 6 },
  color: {
    alignItems: 'center',
    borderRadius: DIAMETER / 2,
    height: DIAMETER,
    justifyContent: 'center',
    width: DIAMETER,
  },
});
