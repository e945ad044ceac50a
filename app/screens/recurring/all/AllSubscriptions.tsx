/*
 * Gives the subscription list a box that fills the available height, and passes all props on.
 */
import type { ComponentProps } from 'react';
import { Box } from '~/component-library';
import { SubscriptionList } from './SubscriptionList';

export const AllSubscriptions = (props: ComponentProps<typeof SubscriptionList>) => (
  <Box flex={1}>
    <SubscriptionList {...props} />
  </Box>
);
