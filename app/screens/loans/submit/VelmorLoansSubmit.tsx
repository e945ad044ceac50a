/*
 * Hands its props unchanged to `VelmorLoansSubmitUI`, which does the work.
 */
import type { SubmitProps } from './SubmitProps';
import { VelmorLoansSubmitUI } from './VelmorLoansSubmitUI';

export const VelmorLoansSubmit = (props: SubmitProps) => <VelmorLoansSubmitUI {...props} />;
