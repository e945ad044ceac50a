import { BannerInline, type SpacingProps } from '~/component-library';
import { useMasterAccountStatus } from './useMasterAccountStatus';

interface Props extends SpacingProps {
  viewer: Parameters<typeof useMasterAccountStatus>[0];
}

/**
 * Warns that the figures on the screen may be incomplete, because a bank has not delivered all its
 * data.
 */
export const WaitingBankBanner = ({ viewer, ...spacing }: Props) =>
  useMasterAccountStatus(viewer).isAnyMasterAccountWaiting && (
    <BannerInline
      {...spacing}
      hasLoader
      body="We are still processing your data, so you may be missing some info."
    />
  );
