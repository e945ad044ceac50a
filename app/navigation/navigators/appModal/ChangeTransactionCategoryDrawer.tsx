import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Drawer } from 'react-native-drawer-layout';
import { useEscapeKey } from '~/navigation/frames/alert/useEscapeKey';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { screenFor } from '../screenFor';

const ROUTE = Route.AppModal_ChangeTransactionCategory;
const Content = screenFor(ROUTE);

const TABLET_SIDE = 600;

const SLIDE_MS = 300;

const getDrawerWidth = (width: number, height: number): number => {
  const side = Math.min(width, height);
  return Math.min(side - 56, side >= TABLET_SIDE ? 320 : 280);
};

export function ChangeTransactionCategoryDrawer(screen: ScreenProps<typeof ROUTE>) {
  const { width, height } = useWindowDimensions();
  const closeModal = useCloseModal();
  const [isOpen, setIsOpen] = useState(false);
  const [hasOpened, setHasOpened] = useState(false);
  useEscapeKey(() => setIsOpen(false));
  useEffect(() => {
    // The drawer has to mount closed, so that it can slide in.
    // oxlint-disable-next-line react/set-state-in-effect
    setIsOpen(true);
    // Does the same as `onOpen` below, because the drawer never calls that function in browsers.
    const timer = setTimeout(() => setHasOpened(true), SLIDE_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Drawer
      open={isOpen}
      drawerPosition="right"
      drawerStyle={{ width: getDrawerWidth(width, height), backgroundColor: 'transparent' }}
      onOpen={() => setHasOpened(true)}
      // A touch that began before the drawer appeared must not close it.
      onClose={() => hasOpened && setIsOpen(false)}
      onTransitionEnd={() => hasOpened && !isOpen && void closeModal()}
      renderDrawerContent={() => (
        <ScreenWrapper_Deprecated type="drawer" route={ROUTE}>
          <Content {...screen} onRequestClose={closeModal} />
        </ScreenWrapper_Deprecated>
      )}
    >
      {null}
    </Drawer>
  );
}
