/*
 * Searches for the value of the home whose address is in the mortgage store, and shows a waiting
 * screen meanwhile. Once an answer is there and the screen has focus, an effect moves on: to the
 * estimate if a value was found, or back to the address step if not. A found value is also stored
 * as the current price, formatted as text.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Box, Spinner, Text } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useQuery } from '~/graphql/useQuery';
import {
  setCurrentPrice,
  usePropertyMortgageStore,
} from '~/state/stores/propertyMortgage/usePropertyMortgageStore';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { HomeVector } from '../pictures';
import { FetchVelmorPropertyValueDocument } from './wizard.generated';

interface Props {
  /** `estimatedValue` is in cents. */
  navigateToHomeEstimate: (estimatedValue: number) => void;
  /** `status` is set if no value was found for the address, and missing if the request failed. */
  navigateToAddAddress: (outcome: { status?: number | undefined }) => void;
}

const FOUND = 200;

/** Reads the address from the store, because route parameters end up in crash reports. */
export function LoadingScreen({ navigateToHomeEstimate, navigateToAddAddress }: Props) {
  const address = usePropertyMortgageStore((state) => state.address);
  const isFocused = useIsFocused();
  const {
    address_line_1: line1 = '',
    address_line_2: line2 = '',
    city = '',
    state = '',
    zip = '',
  } = address ?? {};
  // Goes to the network each time, so that a repeated search for the same address is not answered
  // from the cache.
  const [{ data, error, fetching }] = useQuery({
    query: FetchVelmorPropertyValueDocument,
    variables: { line1, line2, city, state, postal_code: zip },
    requestPolicy: 'network-only',
  });

  const goOn = useEffectEvent(() => {
    // The response gives dollars, while the next step expects cents: 250000 becomes 25000000. A
    // value of 0 counts as not found, even with status 200. An error is checked first and passes
    // no status, which tells the address step that the request failed and not the search.
    const { estimatedValue: dollars, status } = data?.viewer?.netWorth.estimatedValue ?? {};
    if (error) {
      navigateToAddAddress({});
      handleMutationError(error);
    } else if (dollars && status === FOUND) {
      setCurrentPrice(formatWholeAmount(dollars * 100));
      navigateToHomeEstimate(dollars * 100);
    } else navigateToAddAddress({ status });
  });
  // Both parts are needed: a query that is not fetching may still have neither data nor an error,
  // and that must not count as an answer.
  const isAnswered = !fetching && (data !== undefined || error !== undefined);
  // Waits for focus, so that a late answer does not navigate while another screen is on top.
  // `goOn` is an effect event, so it sees the latest data and callbacks without being a
  // dependency, and new callbacks from the parent do not navigate again. Regaining focus with an
  // answer present does run it again.
  useEffect(() => {
    if (isAnswered && isFocused) goOn();
  }, [isAnswered, isFocused]);

  return (
    <Box
      flex={1}
      p={3}
      gap={3}
      alignItems="center"
      justifyContent="center"
      backgroundColor="qz-color-surface-default"
    >
      <Text.HeadingRegular align="center" accessibilityRole="header">
        Gathering your home valuation data...
      </Text.HeadingRegular>
      <HomeVector width={160} height={160} />
      <Text.ParagraphRegular
        align="center"
        color="qz-color-text-subtle"
      >{`${line1},\n${city} ${state}`}</Text.ParagraphRegular>
      <Spinner />
    </Box>
  );
}
