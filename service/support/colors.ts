export interface Colors {
  base: string;
  light: string;
  faded: string;
}

function channels(hex: string): number[] {
  return [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16));
}

/** `token` stands for the base colour where the app's themes have one of their own. */
export function colorFamily(hex: string, token?: string): Colors {
  const rgb = channels(hex);
  const light = rgb.map((channel) => Math.round(channel + (255 - channel) * 0.2));
  return {
    base: token ?? hex,
    light: `rgb(${light.join(', ')})`,
    faded: `rgba(${rgb.join(', ')}, 0.21)`,
  };
}
