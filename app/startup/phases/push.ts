/*
 * Configures push notifications once the SSO phase has finished.
 */
import { configurePush } from '~/state/notifications/configurePush';
import { loading as ssoLoading } from './sso';

async function start(): Promise<void> {
  await ssoLoading;
  configurePush();
}

export const loading = start();
