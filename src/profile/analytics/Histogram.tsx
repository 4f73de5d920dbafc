import Svg, { G, Rect, Text } from 'react-native-svg';
import { moderateScale } from '@/core/theme';
import { histogram, MARGIN } from './geometry';

type HistogramProps = {
  data: readonly number[];
  width: number;
  height: number;
  /** About how many bars there shall be. */
  bins: number;
};

export function Histogram({ data, width, height, bins }: HistogramProps) {
  const { bars, plotWidth, plotHeight } = histogram(data, width, height, bins);

  return (
    <Svg width={width} height={height}>
      <G transform={`translate(${MARGIN.left}, ${MARGIN.top})`}>
        {bars.map((bar) => (
          <Rect key={bar.x} {...bar} fill="#007bff" />
        ))}
        <Text x={plotWidth / 2} y={plotHeight + 25} fontSize={12} textAnchor="middle">
          Values
        </Text>
        <Text x={-40} y={-moderateScale(10)} transform="rotate(-90)" fontSize={12} textAnchor="middle">
          Frequency
        </Text>
      </G>
    </Svg>
  );
}
