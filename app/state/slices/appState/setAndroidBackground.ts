/*
 * Sets the flags that postpone the app's lock. Each stays true until its setter is called with
 * false.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setAndroidPlaidBackground = createBoundAction<boolean>(
  'appState/SET_ANDROID_PLAID_BACKGROUND',
);

export const setAndroidDeserveBackground = createBoundAction<boolean>(
  'appState/SET_ANDROID_DESERVE_BACKGROUND',
);

export const setAndroidMiscBackground = createBoundAction<boolean>(
  'appState/SET_ANDROID_MISC_BACKGROUND',
);
