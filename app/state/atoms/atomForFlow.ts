import { atomWithReset } from 'jotai/utils';

/** An atom for what a flow's steps share: each opening of the flow has a value of its own. */
export const atomForFlow = <Value>(initialValue: Value) => atomWithReset(initialValue);
