/*
 * Presents the terms for linking a bank on its own pages and reports acceptance through
 * `onConsent`. It neither stores the consent nor navigates; the caller decides what happens next.
 */
import {
  Box,
  Button,
  Card,
  ContentRow,
  LogoMark,
  Row,
  SafeAreaBox,
  ScreenTitle,
  ScrollBox,
} from '~/component-library';
import { ConsentTerms } from './ConsentTerms';
import { GenericBankLogo } from './GenericBankLogo';

/**
 * The name is used only in the title. The logo is a generic one, so no image of the bank is
 * needed.
 */
interface Props {
  institutionName: string;
  onConsent: () => void;
}

/** Asks the user to accept the terms before the bank's own pages open. */
export const AkoyaLinkConsent = ({ institutionName, onConsent }: Props) => (
  <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="qz-color-surface-subtle">
    <ScrollBox flex={1} ph={3} contentContainerStyle={FILLING}>
      <Row pt={2}>
        <LogoMark variant="white" hasContainer />
        <Box style={OVERLAPPING}>
          <GenericBankLogo />
        </Box>
      </Row>
      <ScreenTitle mt={3} title={`Safely connect your ${institutionName} account`} />
      <Card variant="secondary" mt={3}>
        <ContentRow
          icon="link"
          label="Connect with ease"
          description="Velmor Money lets you link up your financial accounts securely and effortlessly"
          border
        />
        <ContentRow
          icon="lock"
          label={{ text: 'Your information, your control', numberOfLines: 2 }}
          description="Rest assured, we respect your privacy — your information is only used with your explicit consent"
        />
      </Card>
      <Box flex={1} />
      <ConsentTerms />
      <Button label="Continue" width="full-width" mv={3} onPress={onConsent} />
    </ScrollBox>
  </SafeAreaBox>
);

/**
 * Makes the content at least as tall as the scroll area. The empty `flex={1}` box can then take up
 * the spare height and push the terms and button to the bottom, while longer content still
 * scrolls.
 */
const FILLING = { flexGrow: 1 };
/**
 * Pulls the bank's logo 8 points over the app's logo.
 */
const OVERLAPPING = { marginLeft: -8 };
