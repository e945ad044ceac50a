import type { SelectBankQuery } from './UseSelectBankQuery.generated';

type Viewer = NonNullable<SelectBankQuery['viewer']>;

/** An institution in the bank picker. Contains the data for its row, and for linking it. */
export type SelectableInstitution = Viewer['institutions']['edges'][number]['node'];
