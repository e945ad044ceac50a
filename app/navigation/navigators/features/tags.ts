/*
 * Declares params and lazy loaders for viewing, creating, editing and colouring transaction tags.
 * Callers are checked against the `RouteParams` entries, and the `tags` map turns the same keys
 * into components at run time. The screens come from three different folders, so the map is also
 * where their locations are brought together.
 */
import type { ColorSheetParams } from '~/components/colors/CustomColorSheet';
import { Route } from '~/navigation/helpers/Route';
import type { TransactionTagCreateModal } from '~/screens/settings/organize/tagEditor/TransactionTagCreateModal';
import type { TransactionTagEditModal } from '~/screens/settings/organize/tagEditor/TransactionTagEditModal';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.HomeStack_TransactionTagDetails]: { transactionTagId: string };
    /**
     * Adds a required `openedFrom` to the modal's own params. The intersection means a caller must
     * satisfy both parts; the edit modal below asks for no such field.
     */
    [Route.AppModal_TransactionTagCreateModal]: ParamsFrom<typeof TransactionTagCreateModal> & {
      openedFrom: string;
    };
    [Route.AppModal_TransactionTagEditModal]: ParamsFrom<typeof TransactionTagEditModal>;
    [Route.AppModal_SettingsTagColor]: ColorSheetParams;
  }
}

export const tags = {
  [Route.HomeStack_TransactionTagDetails]: async () =>
    (await import('~/screens/categories/tag/TransactionTagDetailScreen'))
      .TransactionTagDetailScreen,
  [Route.AppModal_TransactionTagCreateModal]: async () =>
    (await import('~/screens/settings/organize/tagEditor/TransactionTagCreateModal'))
      .TransactionTagCreateModal,
  [Route.AppModal_TransactionTagEditModal]: async () =>
    (await import('~/screens/settings/organize/tagEditor/TransactionTagEditModal'))
      .TransactionTagEditModal,
  // Loads a shared component, and its param type is exported by the same module, so changes to
  // that sheet reach beyond tags.
  [Route.AppModal_SettingsTagColor]: async () =>
    (await import('~/components/colors/CustomColorSheet')).CustomColorSheet,
} satisfies ScreenLoaders;
