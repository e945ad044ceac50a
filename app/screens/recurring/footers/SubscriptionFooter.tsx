import { Fragment } from 'react';

import {
  Box,
  type BoxProps,
  Button,
  CardFooter,
  Link,
  Text,
  ThemeProvider,
} from '~/component-library';
import { useBusy } from '~/utilities/react/useBusy';

import type { FooterContent } from './FooterContent';
import { type FooterSubscription, useFooterContent } from './useFooterContent';

const LIGHT = { colorScheme: 'light' } as const;

// Uses light mode for the buttons, because the warning background is light in dark mode, too.
const OnWarning = ({ children }: Pick<BoxProps, 'children'>) => (
  <ThemeProvider theme={LIGHT}>{children}</ThemeProvider>
);

function Footer({ content, ...frame }: BoxProps & { content: FooterContent }) {
  const { text, buttonProps, linkProps, warning } = content;
  const [isBusy, run] = useBusy();
  const Scheme = warning ? OnWarning : Fragment;
  return (
    <Box
      backgroundColor={
        warning ? 'qz-color-fill-semantic-systemWarning-subtle' : 'qz-color-fill-accent'
      }
      {...frame}
    >
      <Text.ParagraphRegular
        ph={2.5}
        pt={2}
        pb={buttonProps ? 0.5 : 2}
        color={warning ? 'qz-color-text-alwaysDark' : 'qz-color-text-default'}
      >
        {text}
      </Text.ParagraphRegular>
      {buttonProps && (
        <Scheme>
          <CardFooter
            footerType={linkProps ? 'buttonWithLinkHorizontal' : 'singleButton'}
            button={
              <Button
                size="medium"
                label={buttonProps.label}
                variant={buttonProps.variant ?? 'secondary'}
                isDisabled={isBusy}
                onPress={() => void run(buttonProps.onPress)}
              />
            }
            link={
              linkProps && (
                <Link
                  label={linkProps.label}
                  isDisabled={isBusy}
                  onPress={() => void run(linkProps.onPress)}
                />
              )
            }
          />
        </Scheme>
      )}
    </Box>
  );
}

/**
 * Shows the state of a charge's cancellation or bill negotiation, in the list of upcoming charges
 * and on the charge's own screen.
 */
export function UpcomingTabSubscriptionFooter(props: { subscription: FooterSubscription }) {
  const content = useFooterContent(props.subscription);
  return content && <Footer content={content} />;
}

interface AllTabProps {
  contentProps: FooterContent | null;
  isSubManageV2: boolean;
}

/**
 * Shows the state of a charge's cancellation or bill negotiation under its row in the list of all
 * charges.
 */
export const AllTabSubscriptionFooter = ({ contentProps, isSubManageV2 }: AllTabProps) =>
  contentProps && (
    <Footer
      content={contentProps}
      bb={1}
      borderColor="qz-color-border-default"
      // A warning keeps its light background, because its text is always dark.
      {...(isSubManageV2 && !contentProps.warning && { backgroundColor: 'qz-color-fill-subtle' })}
    />
  );
