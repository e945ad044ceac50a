/*
 * Offers a pop-up that addresses users by first name until `ssoSuccessModal` is dismissed.
 */
import { getNames } from '~/analytics/getNames';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import type { Popup } from './usePopups';

/**
 * The hook has to stay left of `&&`; behind the name check it would be skipped in some renders.
 */
export const useSSOSuccessModal = (name: string | undefined): Popup => ({
  delayMilliseconds: 1000,
  shouldShow: !useDismissedValue('ssoSuccessModal') && Boolean(name),
  open: () => openModal(Route.AppModal_SSOSuccess, { name: getNames(name ?? '').firstName }),
});
