/*
 * Provides the body and footer of a layout that explains linking with three pictures. The body
 * shows the steps and then either a link button or the linked accounts. The footer moves through
 * three stages as accounts are added: quotes, a request for a checking account, and the continue
 * buttons. Neither part holds state; both follow the props of the parent, which renders them as a
 * pair.
 */
import type { ComponentType, ReactNode } from 'react';
import {
  Box,
  Button,
  Card,
  CardSectionHeader,
  Pictogram,
  Row,
  ScrollBox,
  Text,
} from '~/component-library';
import type { DrawingSize } from '~/components/pictures/ink';
import { SavePiggyBankPictogram } from '~/components/pictures/savingsPictograms';
import { tallyAccounts } from '~/models/onboarding/groupAccountsByCustomType';
import {
  BankLinkPictogram,
  BankPrimaryPictogram,
  SearchPictogram,
} from '../../onboardingPictograms';
import { SocialProofs } from './SocialProofQuotes';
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
 * Holds component types rather than elements, so the body can set one size for all pictures. The
 * captions serve as React keys and must differ.
 */
const STEPS: [ComponentType<DrawingSize>, string][] = [
  [SearchPictogram, 'Search for your institution'],
  [BankLinkPictogram, 'Link at least one checking'],
  [SavePiggyBankPictogram, 'Unlock insights & spot savings'],
];

/**
 * The link button belongs to the unlinked state only. After that, the footer takes over with its
 * own buttons for adding accounts.
 */
export function Body({ masterAccounts, linkedAccounts, onConnectAccount }: BodyProps) {
  // Looks at bank connections, while the rows below are tallied from `linkedAccounts`, so the two
  // props must come from the same data.
  const isLinked = masterAccounts.length > 0;
  return (
    <ScrollBox flex={1}>
      <Title title="Link your accounts" description={DETECT} />
      <Card mh={3} mb={1} variant="secondary">
        <Row p={2} gap={1} alignItems="flex-start">
          {STEPS.map(([Picture, caption]) => (
            <Box key={caption} flex={1} gap={1} alignItems="center">
              <Picture width={60} height={60} />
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

/**
 * Takes the picture as an element because the footer mixes the library's `Pictogram` with a drawn
 * component, and the two are sized through different props.
 */
const PictureRow = (props: { picture: ReactNode; title: string; description: string }) => (
  <Row mh={3} mt={2} gap={2} alignItems="center">
    {props.picture}
    <Box flex={1}>
      <Text.LabelRegular>{props.title}</Text.LabelRegular>
      <Text.ParagraphRegular color="qz-color-text-subtle">
        {props.description}
      </Text.ParagraphRegular>
    </Box>
  </Row>
);

/**
 * The checking test comes first because it is the stricter one. A user with just a credit card has
 * accounts but no checking, so they get "Connect" and no way to continue yet. With nothing linked,
 * the footer shows quotes and no button, as the body already has one.
 */
export const Footer = (props: FooterProps) => (
  <FooterBox isRuled={props.hasAccountsLinked}>
    {props.hasCheckingAccounts ? (
      <>
        <PictureRow
          picture={<Pictogram name="closerLook" size={50} />}
          title="More accounts, more saving"
          description={UNLOCK}
        />
        <ContinueButtons {...props} addLabel="Add another account" />
      </>
    ) : props.hasAccountsLinked ? (
      <>
        <PictureRow
          picture={<BankPrimaryPictogram width={50} height={50} />}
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
