import { Pictogram } from '~/component-library';

/** Scissors that cut a bill. */
export const BillLowerPictogram = ({ width = 80 }: { width?: number }) => (
  <Pictogram name="billLower" size={width} />
);
