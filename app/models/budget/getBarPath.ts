interface Bar {
  x: number;
  width: number;
  /** The level of zero and that of the bar's value, in px from the top. */
  base: number;
  end: number;
  radius: number;
}

/** A bar that is rounded at the end away from zero, above it or below. */
export function getBarPath({ x, width, base, end, radius }: Bar): string {
  const r = Math.min(radius, Math.abs(end - base));
  const shoulder = end + Math.sign(base - end) * r;
  const right = x + width;
  return `M${x} ${base}V${shoulder}Q${x} ${end} ${x + r} ${end}H${right - r}Q${right} ${end} ${right} ${shoulder}V${base}Z`;
}
