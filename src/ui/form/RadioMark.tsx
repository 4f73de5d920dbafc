import { StyleSheet, View } from 'react-native';

type RadioMarkProps = {
  chosen: boolean;
  color: string;
  /** Of the dot, where it has another. */
  dotColor?: string;
  diameter?: number;
};

/** The ring of an option, with a dot in the chosen one. */
export const RadioMark = ({ chosen, color, dotColor = color, diameter = 20 }: RadioMarkProps) => (
  <View style={[styles.ring, { borderColor: color, borderRadius: diameter / 2, height: diameter, width: diameter }]}>
    {chosen && (
      <View
        style={{ backgroundColor: dotColor, borderRadius: diameter / 4, height: diameter / 2, width: diameter / 2 }}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  ring: { alignItems: 'center', borderWidth: 2, justifyContent: 'center' },
});
