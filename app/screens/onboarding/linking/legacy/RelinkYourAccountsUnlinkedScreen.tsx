/*
 * Shows the user's bank connections and lets the user relink them, link another bank or continue.
 * One query feeds the list, and both a relink and a new link end in the same refetch, so the list
 * follows the server. Continuing does not depend on the state of the connections.
 */
import { useState } from 'react';
import {
  Box,
  Button,
  IconContained,
  Link,
  LogoMark,
  Row,
  ScreenLoader,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
} from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { URLS } from '~/config/URLS';
import { useQuery } from '~/graphql/useQuery';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { LegacyCvRelinkMasterAccountList } from './LegacyCvRelinkMasterAccountList';
import { LegacyCvRelinkScreenDocument } from './LegacyCvRelinkScreen.generated';

export function RelinkYourAccountsUnlinkedScreen(props: { onContinuePress: () => void }) {
  const [{ data }, execute] = useQuery({ query: LegacyCvRelinkScreenDocument, isEssential: true });
  // The rows set this through onLoading. The loader it controls is rendered beside the page and
  // not instead of it, so the list stays mounted while a link flow runs.
  const [isLoading, setIsLoading] = useState(false);
  const { connectNewMasterAccount } = useConnectAccount();
  // The loader stays for as long as there is no viewer. All hooks must remain above this return,
  // because React needs the same hooks in every render.
  if (!data?.viewer) return <ScreenLoader loading />;

  // A link changes the data on the server, so a cached answer would be out of date.
  const refetch = () => execute({ requestPolicy: 'network-only' });
  const linkAnother = () =>
    void connectNewMasterAccount({
      institutionConnectPurpose: 'transactions',
      shouldPromptForLinkedAccountUpdateFirst: true,
      shouldPromptForAnotherLink: false,
      onSuccess: refetch,
    });

  return (
    <>
      <ScrollBoxWithFooter_Deprecated
        disableShadow
        footer={
          <Box ph={3} pt={2} gap={1.5} bt={1} borderColor="qz-color-border-default">
            <Button
              variant="secondary"
              iconLeft="add"
              label="Link Another Account"
              onPress={linkAnother}
            />
            <Button label="Continue" onPress={props.onContinuePress} />
            <Link
              alignSelf="center"
              label="Privacy Policy"
              onPress={() => void openExternalLink(URLS.PRIVACY)}
            />
          </Box>
        }
      >
        <Row mb={2} justifyContent="center">
          <LogoMark size={72} hasContainer borderWidth={2} borderColor="qz-color-fill-brand" />
          <IconContained
            ml={-1.5}
            size={72}
            name="accountBalance"
            color="qz-color-icon-alwaysLight"
            containerColor="qz-color-fill-alwaysDark"
          />
        </Row>
        <ScreenTitle
          mh={3}
          align="center"
          title="Relink Your Accounts"
          description="Velmor Money uses Plaid to verify your information and securely connect your accounts."
        />
        <LegacyCvRelinkMasterAccountList
          viewer={data.viewer}
          refetch={refetch}
          onLoading={setIsLoading}
        />
      </ScrollBoxWithFooter_Deprecated>
      <ScreenLoader loading={isLoading} />
    </>
  );
}
