import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { BottomSheet } from '@/ui/BottomSheet';

type SpeedSheetProps = {
  visible: boolean;
  rate: number;
  onChoose: (rate: number) => void;
  onClose: () => void;
};

const TITLE = 'Playback Speed';
const speeds = [
  { rate: 0.5, label: '0.5x' },
  { rate: 1, label: '1x (Normal)' },
  { rate: 1.5, label: '1.5x' },
  { rate: 2, label: '2x' },
];

export function SpeedSheet({ visible, rate, onChoose, onClose }: SpeedSheetProps) {
  return (
    <BottomSheet visible={visible} title={TITLE} height={250} onClose={onClose}>
      <Text accessibilityRole="header" style={styles.title}>
        {TITLE}
      </Text>
      <View>
        {speeds.map((speed) => (
          <Pressable
            key={speed.rate}
            accessibilityRole="button"
            accessibilityLabel={speed.label}
            aria-current={speed.rate === rate}
            onPress={() => onChoose(speed.rate)}
            style={({ pressed }) => [styles.speed, pressed && styles.pressed]}
          >
            <Text style={[styles.label, speed.rate === rate && styles.chosen]}>{speed.label}</Text>
          </Pressable>
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title, textAlign: 'center' },
  speed: { height: 46, justifyContent: 'center', paddingHorizontal: 24 },
  pressed: { backgroundColor: colors.lavenderGray },
  label: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
  chosen: { color: colors.OldPink, fontFamily: fonts.semibold },
});
