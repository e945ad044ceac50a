/*
 * Draws the account-linking step of onboarding in two halves that take their state from props. The
 * body explains three steps and then shows either a button for linking a first account or a tally
 * of what is linked. The footer picks its content by progress: social proof with nothing linked, a
 * request for a checking account once something else is linked, and the continue buttons once a
 * checking account is there.
 */
import {
  Box,
  Button,
  Card,
  CardSectionHeader,
  Pictogram,
  Row,
  ScrollBox,
  Text,
  type PictogramName,
} from '~/component-library';
import { SocialProofs } from '~/components/socialProof/SocialProofQuotes';
import { tallyAccounts } from '~/models/onboarding/groupAccountsByCustomType';
import {
  AccountLine,
  ConnectButton,
  ContinueButtons,
  DETECT,
  FooterBox,
  Linked,
  SecurityChip,
  Title,
  UNLOCK,
  type BodyProps,
  type FooterProps,
} from './parts';

/**
 * Each pictogram name doubles as the React key of its column, so a name may appear once.
 */
const STEPS: [PictogramName, string][] = [
  ['research', 'Search for your institution'],
  ['bankPrimary', 'Link at least one checking'],
  ['savePiggyBank', 'Unlock insights & spot savings'],
];

export function Body({ masterAccounts, linkedAccounts, onConnectAccount }: BodyProps) {
  // The branch follows masterAccounts, while the rows below are tallied from linkedAccounts. Once
  // this is true, both the large link button and the security chip give way to the list.
  const isLinked = masterAccounts.length > 0;
  return (
    <ScrollBox flex={1}>
      <Title title="Link your accounts" description={DETECT} />
      <Card mh={3} mb={1} variant="secondary">
        <Row p={2} gap={1} alignItems="flex-start">
          {STEPS.map(([name, caption]) => (
            <Box key={name} flex={1} gap={1} alignItems="center">
              <Pictogram name={name} size={60} />
              <Text.CaptionRegular align="center">{caption}</Text.CaptionRegular>
            </Box>
          ))}
        </Row>
        {isLinked ? (
          <Box>
            <CardSectionHeader label="Linked accounts" />
            {tallyAccounts(linkedAccounts).map(({ key, name, text }) => (
              <AccountLine key={key} mark={<Linked />} name={name} value={text} />
            ))}
          </Box>
        ) : (
          <Button m={2} size="large" label="Link account" onPress={() => onConnectAccount()} />
        )}
      </Card>
      {!isLinked && <SecurityChip />}
    </ScrollBox>
  );
}

const PictureRow = (props: { name: PictogramName; title: string; description: string }) => (
  <Row mh={3} mt={2} gap={2} alignItems="center">
    <Pictogram name={props.name} size={50} />
    <Box flex={1}>
      <Text.LabelRegular>{props.title}</Text.LabelRegular>
      <Text.ParagraphRegular color="qz-color-text-subtle">
        {props.description}
      </Text.ParagraphRegular>
    </Box>
  </Row>
);

/**
 * Checking accounts are tested first, because a user who has one usually has hasAccountsLinked set
 * as well and would otherwise be asked to connect a checking account again. The rule of the box
 * depends on hasAccountsLinked alone.
 */
export const Footer = (props: FooterProps) => (
  <FooterBox isRuled={props.hasAccountsLinked}>
    {props.hasCheckingAccounts ? (
      <>
        <PictureRow name="closerLook" title="More accounts, more saving" description={UNLOCK} />
        <ContinueButtons {...props} addLabel="Add another account" />
      </>
    ) : props.hasAccountsLinked ? (
      <>
        <PictureRow
          name="bankPrimary"
          title="Please connect a checking account"
          description="This helps us give you more accurate insights and optimized savings opportunities."
        />
        <ConnectButton {...props} label="Connect" />
      </>
    ) : (
      <SocialProofs />
    )}
  </FooterBox>
);
