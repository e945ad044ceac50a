import { Pictogram } from '~/component-library';

/** A picture of scissors that cut a bill. */
export const BillLowerPictogram = ({ width = 80 }: { width?: number }) => (
  <Pictogram name="billLower" size={width} />
);
