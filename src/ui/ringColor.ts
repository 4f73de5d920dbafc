/** The colours by the seconds that are left; between two of them the ring shades from one to the other. */
const stops = [
  { seconds: 7, color: [0x00, 0x47, 0x77] },
  { seconds: 5, color: [0xf7, 0xb8, 0x01] },
  { seconds: 2, color: [0xa3, 0x00, 0x00] },
];

/** Dark blue while there is time, then amber, and red at last. */
export function ringColor(remaining: number) {
  const reached = stops.findLast(({ seconds }) => remaining <= seconds) ?? stops[0];
  const next = stops.find(({ seconds }) => seconds < remaining) ?? reached;
  if (!reached || !next) return '';
  const way = reached === next ? 0 : (reached.seconds - remaining) / (reached.seconds - next.seconds);
  const mixed = reached.color.map((part, place) => Math.round(part + ((next.color[place] ?? part) - part) * way));
  return `rgb(${mixed.join(', ')})`;
}
