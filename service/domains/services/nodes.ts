/*
 * Finds a service by its global id, such as `service_costco`, not by its numeric `_id`.
 */
import type { Nodes } from '../../domain.ts';
import { services } from './rows.ts';

export default { service: (context, id) => services(context).get(id) } satisfies Nodes;
