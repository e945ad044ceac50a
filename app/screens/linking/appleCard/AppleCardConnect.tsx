/*
 * Shows an introduction with one button, which creates an account for the product. After that,
 * `connect` closes the modal, goes back and reports the new account's ID to `onSuccess`, in this
 * order. An error on the way is stored in state and thrown during the next render.
 */
import { useEffect, useState } from 'react';
import { trackPlaidEvent } from '~/analytics/trackPlaidEvent';
import { Box, ScreenFooter, ScreenTitle, ScrollBoxOverFooter } from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { PRODUCT_TO_LABEL_MAP } from '~/models/accounts/PRODUCT_TO_LABEL_MAP';
import { createAccountForProduct } from '~/mutations/accounts/createAccountForProduct';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { useIsMounted } from '~/utilities/react/useIsMounted';
import { sleep } from '~/utilities/timing/sleep';
import type { ConnectParams } from './AppleCardParams';
import { AppleLogo } from './AppleLogo';

/**
 * Shows the loader at least this long. An immediate result would look as if nothing had been done.
 */
const SHORTEST_LOADING_MS = 3000;

interface Props extends Pick<ConnectParams, 'product' | 'onSuccess'> {
  goBack: () => Promise<void>;
}

/** Lets the user create the account into which statements are imported later. */
export function AppleCardConnect({ product, onSuccess, goBack }: Props) {
  const appName = useAppName();
  // The label is also part of the names of the tracked events, so renaming a product's label
  // changes those names too.
  const label = PRODUCT_TO_LABEL_MAP[product];
  const [isLoading, setIsLoading] = useState(false);
  const [failure, setFailure] = useState<{ error: unknown }>();
  const isMounted = useIsMounted();
  useEffect(() => trackPlaidEvent(`${label} Onboarding Connect Opened`), [label]);
  // Error boundaries catch errors from rendering but not from async handlers, hence the detour
  // through state. The wrapper object lets even a thrown `undefined` count as a failure.
  if (failure) throw failure.error;

  const connect = async (): Promise<void> => {
    trackPlaidEvent(`${label} Onboarding Connect Pressed`);
    setIsLoading(true);
    try {
      // Waits for the slower of the two: an account created after 500 ms shows the loader for 3
      // seconds, one created after 5 seconds for 5. If creation fails, `Promise.all` rejects at
      // once, without waiting for the rest of the 3 seconds.
      const [account] = await Promise.all([
        createAccountForProduct(product),
        sleep(SHORTEST_LOADING_MS),
      ]);
      // If the user has left this screen, closing the modals would interrupt what they are doing
      // now.
      if (!isMounted()) return;
      await closeAppModal(Route.AppModal_ConnectAccount);
      await goBack();
      // Reports null if the response has no master account ID, so `onSuccess` must not rely on
      // getting one.
      const masterAccountId = account?.masterAccount?.id;
      onSuccess?.(masterAccountId ? { masterAccountId } : null);
    } catch (error) {
      setFailure({ error });
    }
  };

  return (
    <Box flex={1}>
      <ScrollBoxOverFooter
        ph={3}
        contentContainerStyle={CONTENT}
        footer={
          <ScreenFooter
            topButton={{ label, size: 'xLarge', isLoading, onPress: () => void connect() }}
          />
        }
      >
        <AppleLogo />
        <ScreenTitle
          title={`Enable ${label}`}
          description={`Apple doesn’t provide automated access to transactions, however ${appName} lets you easily import your transactions from ${label}. If you use ${label}, tap below to enable it.`}
        />
      </ScrollBoxOverFooter>
    </Box>
  );
}

const CONTENT = { gap: 24, paddingTop: 24, paddingBottom: 24 };
