type Slice = { start: number; end: number };
type Ring = { center: number; inner: number; outer: number };

/** The slices of a whole from 12 o'clock on, in their order; angles in radians, clockwise. */
export function slicesOf(shares: readonly number[]): Slice[] {
  const total = shares.reduce((sum, share) => sum + share, 0);
  let end = 0;
  return shares.map((share) => {
    const start = end;
    end += (2 * Math.PI * share) / total;
    return { start, end };
  });
}

/** The place of the slice at a point of the ring; -1 beside it. */
export function sliceAt(slices: readonly Slice[], { center, inner, outer }: Ring, x: number, y: number) {
  const distance = Math.hypot(x - center, y - center);
  if (distance < inner || distance > outer) return -1;
  const angle = (Math.atan2(x - center, center - y) + 2 * Math.PI) % (2 * Math.PI);
  return slices.findIndex(({ start, end }) => angle >= start && angle < end);
}

/**
 * The outline of a slice of a ring as an SVG path. For round corners it lies `inset` inside the slice: a line of twice
 * that width, drawn around it with round joins, fills the rest. A narrow slice has room for less.
 */
export function ringSlice({ start, end }: Slice, { center, inner, outer }: Ring, corner = 0) {
  const inset = Math.min(corner, (outer - inner) / 2, inner * Math.sin(Math.min(end - start, Math.PI) / 2));
  const arc = (radius: number, from: number, to: number, clockwise: 0 | 1) => {
    const turn = Math.asin(inset / radius) * (clockwise ? 1 : -1);
    const pointAt = (angle: number) => `${center + radius * Math.sin(angle)} ${center - radius * Math.cos(angle)}`;
    const isLong = Math.abs(to - from) - 2 * Math.abs(turn) > Math.PI ? 1 : 0;
    return `${pointAt(from + turn)} A ${radius} ${radius} 0 ${isLong} ${clockwise} ${pointAt(to - turn)}`;
  };
  return {
    path: `M ${arc(outer - inset, start, end, 1)} L ${arc(inner + inset, end, start, 0)} Z`,
    inset,
  };
}
