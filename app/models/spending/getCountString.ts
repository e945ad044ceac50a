/** How often something happened, short enough for a disc: "7x", "1.2k". */
export const getCountString = (count: number): string =>
  count < 1000 ? `${count}x` : `${(Math.floor(count / 100) / 10).toFixed(1)}k`;
