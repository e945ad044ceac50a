/*
 * Shows a warning banner, or nothing for a null, undefined or empty message.
 */
import { BannerInline } from '~/component-library';

export const WarningBanner = ({ message }: { message: string | null | undefined }) =>
  message ? <BannerInline variant="systemWarning" icon="errorOutline" body={message} /> : null;
