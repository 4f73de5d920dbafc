/** One value of a chart. */
export type ChartDatum = { label: string; value: number };

const SLICE_COLORS = ['#D8D848', '#AEE249', '#36CE77', '#41D4CE', '#04A6C8'] as const;
const BAR_COLORS = ['#0A83BE', '#41D4CE', '#77EAAD', '#D8D848', '#0A83BE', '#0458A9'] as const;

const colorAt = (colors: readonly string[], place: number) => colors[place % colors.length];

/** Around the plot of a chart with axes. */
export const MARGIN = { top: 20, right: 20, bottom: 30, left: 40 };

const plotSize = (width: number, height: number) => ({
  plotWidth: width - MARGIN.left - MARGIN.right,
  plotHeight: height - MARGIN.top - MARGIN.bottom,
});

/** The slices of a pie from 12 o'clock on, the largest first; angles in degrees, clockwise. */
export function pieSlices(data: readonly ChartDatum[]) {
  const slices = data
    .map(({ value }, place) => ({ value, color: colorAt(SLICE_COLORS, place) }))
    .filter(({ value }) => value > 0)
    .sort((one, other) => other.value - one.value);
  const total = slices.reduce((sum, { value }) => sum + value, 0);
  let end = 0;
  return slices.map(({ value, color }) => {
    const start = end;
    end += (360 * value) / total;
    return { start, end, color };
  });
}

/** The outline of a slice as an SVG path. */
export function slicePath({ start, end }: { start: number; end: number }, center: [number, number], radius: number) {
  const pointAt = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${center[0] + radius * Math.sin(angle)} ${center[1] - radius * Math.cos(angle)}`;
  };
  const arcTo = (degrees: number) => `A ${radius} ${radius} 0 0 1 ${pointAt(degrees)}`;
  // In two halves: one arc cannot go all the way round.
  return `M ${center.join(' ')} L ${pointAt(start)} ${arcTo((start + end) / 2)} ${arcTo(end)} Z`;
}

/** The canvas and the bars of a bar chart. A value below 0 has no height, nor has any where none is above 0. */
export function barChart(data: readonly ChartDatum[], width: number, height: number) {
  const { plotWidth, plotHeight } = plotSize(width, height);
  const largest = Math.max(0, ...data.map(({ value }) => value));
  const unit = width / (3 * data.length - 1);
  return {
    canvasWidth: width + largest,
    /** Of the title under the x axis. */
    middle: MARGIN.left + plotWidth / 2,
    plotHeight,
    bars: data.map(({ label, value }, place) => {
      const barHeight = largest > 0 ? (plotHeight * Math.max(0, value)) / largest : 0;
      return {
        label,
        x: MARGIN.left + 3 * unit * place,
        y: MARGIN.top + plotHeight - barHeight,
        width: 2 * unit,
        height: barHeight,
        color: colorAt(BAR_COLORS, place),
      };
    }),
  };
}

/** The step of 1, 2 or 5 times a power of ten that divides a range into at most about `count` parts. */
function roundStep(range: number, count: number) {
  const least = range / count;
  const power = 10 ** Math.floor(Math.log10(least));
  return power * ([1, 2, 5].find((factor) => factor * power >= least) ?? 10);
}

/** How many numbers lie from each lower bound up to the next one. */
export function binsOf(numbers: readonly number[], count: number) {
  if (numbers.length === 0) return [];
  const smallest = Math.min(...numbers);
  const largest = Math.max(...numbers);
  const bounds = [smallest];
  if (largest > smallest) {
    const step = roundStep(largest - smallest, count);
    for (let place = Math.floor(smallest / step) + 1; place * step < largest; place += 1) bounds.push(place * step);
  }
  return bounds.map((from, place) => {
    const to = bounds[place + 1] ?? Number.POSITIVE_INFINITY;
    return { from, count: numbers.filter((number) => number >= from && number < to).length };
  });
}

/** The bars of a histogram, in the frame of its plot. */
export function histogram(numbers: readonly number[], width: number, height: number, binCount: number) {
  const { plotWidth, plotHeight } = plotSize(width, height);
  const bins = binsOf(numbers, binCount);
  const smallest = Math.min(...numbers);
  const range = Math.max(...numbers) - smallest || 1;
  const most = Math.max(...bins.map(({ count }) => count));
  return {
    plotWidth,
    plotHeight,
    bars: bins.map(({ from, count }) => {
      const barHeight = (plotHeight * count) / most;
      return {
        x: (plotWidth * (from - smallest)) / range,
        y: plotHeight - barHeight,
        width: plotWidth / binCount,
        height: barHeight,
      };
    }),
  };
}
