import Svg, { Path } from 'react-native-svg';
import { type ChartDatum, pieSlices, slicePath } from './geometry';

type PieChartProps = { data: readonly ChartDatum[]; width: number; height: number };

export function PieChart({ data, width, height }: PieChartProps) {
  const radius = Math.min(width, height) / 2 - 1;

  return (
    <Svg width={width} height={height}>
      {pieSlices(data).map((slice) => (
        <Path key={slice.start} d={slicePath(slice, [width / 2, height / 2], radius)} fill={slice.color} />
      ))}
    </Svg>
  );
}
