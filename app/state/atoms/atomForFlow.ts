import { atomWithReset } from 'jotai/utils';

/**
 * Creates an atom that the steps of a flow share. Its value starts over each time that the flow
 * opens.
 */
export const atomForFlow = <Value>(initialValue: Value) => atomWithReset(initialValue);
