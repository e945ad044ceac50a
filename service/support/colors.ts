export interface Colors {
  base: string;
  light: string;
  faded: string;
}

function channels(hex: string): number[] {
  return [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16));
}

/**
 * Returns a color with a lighter and a transparent shade. If `token` names a color of the app's
 * themes, it replaces `hex` as the base color.
 */
export function colorFamily(hex: string, token?: string): Colors {
  const rgb = channels(hex);
  const light = rgb.map((channel) => Math.round(channel + (255 - channel) * 0.2));
  return {
    base: token ?? hex,
    light: `rgb(${light.join(', ')})`,
    faded: `rgba(${rgb.join(', ')}, 0.21)`,
  };
}
