/*
 * Types the protection screen and its four sheets and loads them on demand. The sheets share one
 * module, imported here as a type-only namespace, so it costs nothing at runtime until a loader
 * asks for it.
 */
import { Route } from '~/navigation/helpers/Route';
import type { FendWellParams } from '~/screens/protection/FendWellMain';
import type * as Sheets from '~/screens/protection/sheets';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_FendWell]: FendWellParams | undefined;
    /**
     * The type is read through the namespace, so renaming an export in `sheets` breaks this line
     * as well as its loader at compile time.
     */
    [Route.AppModal_FendWellDisable]: ParamsFrom<typeof Sheets.DisableModal>;
    [Route.AppModal_FendWellDisableWithPending]: ParamsFrom<typeof Sheets.DisableModalWithPending>;
    [Route.AppModal_FendWellEnable]: ParamsFrom<typeof Sheets.EnableModal>;
    [Route.AppModal_FendWellInfo]: ParamsFrom<typeof Sheets.InfoModal>;
  }
}

export const protection = {
  [Route.AppModal_FendWell]: async () =>
    (await import('~/screens/protection/FendWellMain')).FendWellMain,
  // The first sheet to open loads the module for all four, and later ones reuse it.
  [Route.AppModal_FendWellDisable]: async () =>
    (await import('~/screens/protection/sheets')).DisableModal,
  [Route.AppModal_FendWellDisableWithPending]: async () =>
    (await import('~/screens/protection/sheets')).DisableModalWithPending,
  [Route.AppModal_FendWellEnable]: async () =>
    (await import('~/screens/protection/sheets')).EnableModal,
  [Route.AppModal_FendWellInfo]: async () =>
    (await import('~/screens/protection/sheets')).InfoModal,
} satisfies ScreenLoaders;
