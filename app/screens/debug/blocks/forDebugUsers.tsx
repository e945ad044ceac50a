import type { ComponentType } from 'react';
import { canUserDebug } from '~/components/debug/canUserDebug';
import { useQuery } from '~/graphql/useQuery';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { DebugAccessDocument } from './DebugAccess.generated';

/** Limits a screen to debug users. For other users, it closes before it shows or loads anything. */
export function forDebugUsers<Props extends object>(Screen: ComponentType<Props>) {
  return function DebugUsersOnly(props: Props) {
    const closeModal = useCloseModal();
    const viewer = useQuery({ query: DebugAccessDocument, isEssential: true })[0].data?.viewer;
    const isAllowed = canUserDebug(viewer);
    useEffectOnce(() => void closeModal(), Boolean(viewer) && !isAllowed);
    return isAllowed ? <Screen {...props} /> : null;
  };
}
