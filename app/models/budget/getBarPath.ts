interface Bar {
  x: number;
  width: number;
  /** The positions of zero (`base`) and of the bar’s value (`end`), in px from the top. */
  base: number;
  end: number;
  radius: number;
}

/**
 * Returns the SVG path of a bar that is rounded at the end away from zero. Negative bars extend
 * downward.
 */
export function getBarPath({ x, width, base, end, radius }: Bar): string {
  const r = Math.min(radius, Math.abs(end - base));
  const shoulder = end + Math.sign(base - end) * r;
  const right = x + width;
  return `M${x} ${base}V${shoulder}Q${x} ${end} ${x + r} ${end}H${right - r}Q${right} ${end} ${right} ${shoulder}V${base}Z`;
}
