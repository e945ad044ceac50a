import type { SelectBankQuery } from './UseSelectBankQuery.generated';

type Viewer = NonNullable<SelectBankQuery['viewer']>;

/** An institution from the search results, with all data to show it in a list and to link it. */
export type SelectableInstitution = Viewer['institutions']['edges'][number]['node'];
