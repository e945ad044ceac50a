import type { SelectBankQuery } from './UseSelectBankQuery.generated';

type Viewer = NonNullable<SelectBankQuery['viewer']>;

/** An institution in the bank picker, with the data to show and link it. */
export type SelectableInstitution = Viewer['institutions']['edges'][number]['node'];
