/*
 * Lays out a list page: it puts the given title and actions into the navigator's header, the list
 * into a scroll box, and the create and manage actions into the footer.
 */
import { useLayoutEffect, type ComponentType, type ReactNode } from 'react';
import {
  Box,
  Button,
  Link,
  Row,
  ScrollBoxWithFooter_Deprecated,
  AppModalCloseButton_Deprecated,
  type ButtonProps,
} from '~/component-library';
import type { Route } from '~/navigation/helpers/Route';
import { useAppNavigation } from '~/navigation/helpers/useAppNavigation';

interface Props {
  route: Route;
  HeaderTitle: ComponentType;
  HeaderRight: ComponentType;
  create: Pick<ButtonProps, 'label' | 'accessibilityHint' | 'onPress'>;
  manage: { label: string; onPress: () => void };
  children: ReactNode;
}

/**
 * The page that lists all categories or tags, with a button to create one and a link to manage
 * them.
 */
export function SummaryListPage({ route, HeaderTitle, HeaderRight, ...page }: Props) {
  const navigation = useAppNavigation();
  // A layout effect runs before the screen is painted, so the header doesn't first appear without
  // its title. HeaderTitle and HeaderRight should be components defined outside a render; new ones
  // on each render would set the options again and remount the header's contents.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitleAlign: 'left',
      headerTitle: () => <HeaderTitle />,
      headerRight: () => (
        <Row alignItems="center">
          <HeaderRight />
          <AppModalCloseButton_Deprecated routeName={route} />
        </Row>
      ),
    });
  }, [navigation, route, HeaderTitle, HeaderRight]);

  return (
    <ScrollBoxWithFooter_Deprecated
      footerColor="qz-component-screenFooter-fill-tertiary"
      disablePadding
      footer={
        <Box ph={3} pt={2} gap={2}>
          <Button size="xLarge" {...page.create} />
          <Row justifyContent="center">
            <Link {...page.manage} />
          </Row>
        </Box>
      }
    >
      {page.children}
    </ScrollBoxWithFooter_Deprecated>
  );
}
