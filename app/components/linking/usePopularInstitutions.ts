import { createStore } from '~/state/stores/createStore';
import type { SelectableInstitution } from './SelectableInstitution';

/**
 * The popular institutions, in the order in which the user first saw them. The bank picker keeps
 * this order, so nothing moves under the user's finger.
 */
export const usePopularInstitutions = createStore<{
  institutions: SelectableInstitution[] | null;
}>({ id: 'popularInstitutions', persistToDeviceStorage: false }, () => ({ institutions: null }));
