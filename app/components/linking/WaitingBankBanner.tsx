import { BannerInline, type SpacingProps } from '~/component-library';
import { useMasterAccountStatus } from './useMasterAccountStatus';

interface Props extends SpacingProps {
  viewer: Parameters<typeof useMasterAccountStatus>[0];
}

/** Beside figures that lack what a bank has yet to send. */
export const WaitingBankBanner = ({ viewer, ...spacing }: Props) =>
  useMasterAccountStatus(viewer).isAnyMasterAccountWaiting && (
    <BannerInline
      {...spacing}
      hasLoader
      body="We are still processing your data, so you may be missing some info."
    />
  );
