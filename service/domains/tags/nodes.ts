/*
 * Finds a tag by id, first among custom tags, then standard ones.
 */
import type { Nodes } from '../../domain.ts';
import { tags } from './rows.ts';
import { standardTags } from './standardTags.ts';

export default {
  tag: (context, id) => tags(context).get(id) ?? standardTags().find((tag) => tag.id === id),
} satisfies Nodes;
