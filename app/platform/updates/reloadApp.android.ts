import { reloadAppAsync } from 'expo';

/** Starts the app's code again, without any update kit. */
export const reloadApp = (): Promise<void> => reloadAppAsync('reload');
