import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { ringSlice, sliceAt, slicesOf } from './ringSlice';

type DonutChartProps = {
  data: readonly { category: string; share: number; color: string }[];
  size: number;
  /** The category that stands out. */
  highlighted: string | undefined;
  /** Told the category under the finger, and nothing once that is lifted. */
  onHighlight: (category: string | undefined) => void;
};

export function DonutChart({ data, size, highlighted, onHighlight }: DonutChartProps) {
  const slices = slicesOf(data.map(({ share }) => share));
  const center = size / 2;
  // A slice that stands out is a tenth longer than the radius.
  const radius = center / 1.1;
  const ring = { center, inner: radius * 0.4, outer: radius * 0.8 };
  const clear = () => onHighlight(undefined);

  return (
    // Shapes take no presses in a browser.
    <View
      onStartShouldSetResponder={() => true}
      onResponderGrant={({ nativeEvent: { locationX, locationY } }) =>
        onHighlight(data[sliceAt(slices, ring, locationX, locationY)]?.category)
      }
      onResponderRelease={clear}
      onResponderTerminate={clear}
    >
      <Svg width={size} height={size} style={styles.drawing}>
        {slices.map((slice, place) => {
          const { category, color } = data[place] ?? {};
          const standsOut = category === highlighted;
          const { path, inset } = standsOut
            ? ringSlice(slice, { ...ring, outer: radius * 1.1 }, 5)
            : ringSlice(slice, ring);
          const fill = standsOut ? '#FF5722' : color;
          return (
            <Path key={category} d={path} fill={fill} stroke={fill} strokeWidth={2 * inset} strokeLinejoin="round" />
          );
        })}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  drawing: { pointerEvents: 'none' },
});
