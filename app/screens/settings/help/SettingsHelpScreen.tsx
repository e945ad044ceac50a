/*
 * Shows the help screen to two audiences: signed-in users get the support rows and a legal card,
 * anonymous visitors get the support rows alone. The `anonymous` key in the props decides between
 * them. The legal card starts with the values that the caller passed and moves to its own query
 * result once that has a viewer. For an anonymous visitor, an effect also logs the support chat in
 * without an identity.
 */
import { useEffect } from 'react';
import { Box, Card, ContentRow, type ContentRowProps, ScrollBox } from '~/component-library';
import { URLS } from '~/config/URLS';
import { useAppName } from '~/config/useAppName';
import { useQuery } from '~/graphql/useQuery';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { showSupportChat } from '~/navigation/helpers/support/showSupportChat';
import { supportChat } from '~/platform/supportChat/supportChat';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { logger } from '~/utilities/logger/logger';
import { SettingsHelpScreenDocument } from './SettingsHelpScreen.generated';

/**
 * Values from the previous screen, which let the legal card render before its query has answered.
 */
export interface SignedInHelp {
  dataSharingPreferences: readonly string[];
  email: string | undefined;
  shouldShowCanny: boolean;
}

/**
 * `row` is spread last, so a caller can replace the chevron or the description. Without `text`,
 * the description stays undefined.
 */
const HelpRow = ({ text, ...row }: ContentRowProps & { text?: string }) => (
  <ContentRow indicator="chevronRight" description={text && { text, numberOfLines: 4 }} {...row} />
);

/**
 * Returns a handler and opens nothing by itself. This allows `onPress={opening(url)}`, which would
 * otherwise open the link during render.
 */
const opening = (url: string) => () => void openExternalLink(url);

/**
 * Stands as its own component so that its query runs only for signed-in users. A hook in
 * `SettingsHelpScreen` would also run for anonymous visitors.
 */
function Legal(props: SignedInHelp) {
  // Replaces the values from the previous screen, because they may be outdated. For example, the
  // user confirms an opt-out of data sharing outside of the app, in an email.
  const [{ data }] = useQuery({
    query: SettingsHelpScreenDocument,
    requestPolicy: 'cache-and-network',
  });
  // Both values come from the same source: as soon as a viewer exists, it replaces both props,
  // even if its email is undefined. The email is encoded before it joins the opt-out URL, so a `+`
  // becomes `%2B` and an `&` cannot start another parameter.
  const { email = '', dataSharingPreferences } = data?.viewer ?? props;
  return (
    <Card title="Legal">
      <HelpRow
        label="Terms of Service"
        icon="description"
        border
        onPress={opening(URLS.TERMS_OF_SERVICE)}
      />
      <HelpRow label="Privacy Policy" icon="protect" border onPress={opening(URLS.PRIVACY)} />
      {dataSharingPreferences.includes('ccpa') ? (
        <ContentRow
          label="Do Not Sell My Info"
          description={{ text: 'You have opted out of data sharing', numberOfLines: 2 }}
          icon="reportOutline"
        />
      ) : (
        <HelpRow
          label="Do Not Sell My Info"
          text="For California residents"
          icon="reportOutline"
          onPress={opening(`${URLS.CCPA}?email=${encodeURIComponent(email)}`)}
        />
      )}
    </Card>
  );
}

export function SettingsHelpScreen(props: SignedInHelp | { anonymous: true }) {
  const appName = useAppName();
  // Tests whether the key exists, not what it holds. TypeScript narrows the union through this
  // constant, which is why `shouldShowCanny` and the props of `Legal` are reachable only behind
  // `!isAnonymous`.
  const isAnonymous = 'anonymous' in props;
  // Also controls the divider below the chat row, because that row is the last one in its card
  // when the suggestion row is absent.
  const shouldShowCanny = !isAnonymous && props.shouldShowCanny;

  // A failed login only leaves a warning in the log. The screen does not wait for the login, so
  // the other help rows work meanwhile.
  useEffect(() => {
    if (!isAnonymous) return;
    supportChat
      .loginUnidentifiedUser()
      .catch((error: unknown) => logger.warn('The support chat took no visitor', { error }));
  }, [isAnonymous]);

  return (
    <ScrollBox flex={1} safeBottom bounces={false} backgroundColor="qz-color-surface-subtle">
      <Box p={2} gap={3}>
        <Card>
          <HelpRow
            label="Help Center"
            text="Find answers to your questions in our searchable knowledgebase."
            icon="helpOutline"
            border
            onPress={opening(URLS.HELP)}
          />
          <HelpRow
            label="Chat With Support"
            text="Start or continue a conversation with our support team!"
            icon="questionAnswer"
            border={shouldShowCanny}
            onPress={() => showSupportChat()}
          />
          {shouldShowCanny && (
            <HelpRow
              label="Suggest A Feature"
              text={`Tell us what features you’d like us to add to ${appName}.`}
              icon="thumbsUpDown"
              onPress={() => void openModal(Route.AppModal_CannyScreen)}
            />
          )}
        </Card>
        {!isAnonymous && <Legal {...props} />}
      </Box>
    </ScrollBox>
  );
}
