import type { SelectBankQuery } from './UseSelectBankQuery.generated';

type Viewer = NonNullable<SelectBankQuery['viewer']>;

/** An institution as the search gives it: all that a list shows and a link needs. */
export type SelectableInstitution = Viewer['institutions']['edges'][number]['node'];
