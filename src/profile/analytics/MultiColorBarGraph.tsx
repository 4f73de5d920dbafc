import { ScrollView, StyleSheet } from 'react-native';
import Svg, { G, Line, Rect, Text } from 'react-native-svg';
import { colors, fonts, moderateScale } from '@/core/theme';
import { barChart, type ChartDatum, MARGIN } from './geometry';

type MultiColorBarGraphProps = {
  data: readonly ChartDatum[];
  width: number;
  height: number;
  /** Titles of the axes. */
  xLabel: string;
  yLabel: string;
};

/** Below the baseline of the title at the canvas's lower edge. */
const DESCENT = 6;

export function MultiColorBarGraph({ data, width, height, xLabel, yLabel }: MultiColorBarGraphProps) {
  const { bars, canvasWidth, middle, plotHeight } = barChart(data, width, height);
  const bottom = height - MARGIN.bottom;
  const axis = { stroke: colors.primaryBlack, strokeWidth: 2 };
  const title = { fontSize: moderateScale(14), fontWeight: '600', textAnchor: 'middle' } as const;

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.graph}>
      <Svg width={canvasWidth} height={height + DESCENT}>
        {bars.map(({ label, color, ...bar }) => (
          <G key={label}>
            <Rect {...bar} fill={color} />
            <Text x={bar.x + bar.width / 2} y={bar.y - 5} fontSize={12} fontFamily={fonts.medium} textAnchor="middle">
              {label}
            </Text>
          </G>
        ))}
        <Line x1={MARGIN.left} y1={MARGIN.top} x2={MARGIN.left} y2={bottom} {...axis} />
        <Line x1={MARGIN.left} y1={bottom} x2={3 * width - MARGIN.right} y2={bottom} {...axis} />
        <Text x={middle} y={height} fontFamily={fonts.bold} {...title}>
          {xLabel || 'X Axis Label'}
        </Text>
        <Text
          x={MARGIN.left}
          y={MARGIN.top + plotHeight / 3}
          transform={`rotate(-90, ${MARGIN.left}, ${MARGIN.top + plotHeight / 2})`}
          fontFamily={fonts.semibold}
          {...title}
        >
          {yLabel || 'Y Axis Label'}
        </Text>
      </Svg>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // As wide as its place: the rest of the canvas is scrolled to.
  graph: { alignSelf: 'stretch' },
});
