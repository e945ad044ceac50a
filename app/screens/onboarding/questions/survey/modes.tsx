/*
 * Shows the campaigns of one ad channel and reports the user's choice through `handleSelection`.
 * TV, radio and online ads get a complete list, and the other channels a search field that shows
 * only matches. Both modes offer a way to answer without naming a campaign, by passing
 * `UnknownMarketingAdCampaign`.
 */
import { useMemo, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  Button,
  ContentRow,
  HeaderSearchInput,
  KeyboardAvoidingView,
  ScrollBox,
  Text,
} from '~/component-library';
import { useDebouncedAction } from '~/utilities/react/useDebouncedAction';
import { capitalize } from '~/utilities/text/capitalize';
import { shuffle } from '~/utilities/values/shuffle';
import {
  tvRadioAd,
  UnknownMarketingAdCampaign,
  type AdCampaign,
  type AdChannel,
} from './adChannels';

interface Props {
  adChannel: AdChannel;
  campaigns: readonly AdCampaign[];
  handleSelection: (campaign: AdCampaign) => void;
}

const ChannelCredit = ({ name }: { name: string }) => (
  <Box ph={3} pb={2} gap={1}>
    <Text.HeadingRegular accessibilityRole="header">{`Which ${name.toLowerCase()}?`}</Text.HeadingRegular>
    <Text.ParagraphRegular color="qz-color-text-subtle">
      Help them get the credit they deserve!
    </Text.ParagraphRegular>
  </Box>
);

/**
 * Without `handled`, the first tap on a row while the keyboard is open would only close the
 * keyboard.
 */
const Campaigns = ({ campaigns, handleSelection }: Omit<Props, 'adChannel'>) => (
  <ScrollBox flex={1} keyboardShouldPersistTaps="handled">
    {campaigns.map((campaign) => (
      <ContentRow
        key={campaign.id}
        label={campaign.name}
        border
        onPress={() => handleSelection(campaign)}
      />
    ))}
  </ScrollBox>
);

/**
 * The unknown option is appended here, after the campaigns were shuffled, so it stays last. It
 * must be this same object and not a copy, because `sendAdChannel` recognizes it by identity.
 */
const ListMode = ({ adChannel, campaigns, handleSelection }: Props) => (
  <>
    <ChannelCredit name={adChannel.custom_channel_name || 'service'} />
    <Campaigns
      campaigns={[...campaigns, UnknownMarketingAdCampaign]}
      handleSelection={handleSelection}
    />
  </>
);

const NotFound = ({ noun, onContinue }: { noun: string; onContinue: () => void }) => (
  <Box flex={1} p={3} gap={2} justifyContent="center">
    <Text.LabelLarge weight="demibold" align="center">
      {`${capitalize(noun)} not found`}
    </Text.LabelLarge>
    <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
      {`Sorry, but we don’t seem to have the ${noun} you’re looking for.`}
    </Text.ParagraphRegular>
    <Button label="Continue anyways" onPress={onContinue} />
  </Box>
);

function SearchMode({ adChannel, campaigns, handleSelection }: Props) {
  const noun = (adChannel.custom_channel_name ?? adChannel.name).toLowerCase();
  const [query, setQuery] = useState('');
  // Waits for a one-second pause in the input, so typing "ser" and soon after "serial" records
  // only "serial". Empty or null text is not recorded.
  const report = useDebouncedAction((text: string | null) => {
    if (!text) return;
    trackEvent('Onboarding_Survey Searched for Detailed Attribution', {
      search_term: text,
      adChannel: adChannel.slug,
    });
  }, 1000);
  const matches = useMemo(() => {
    // Ignores the space that keyboards add after a suggested word.
    const wanted = query.trim() || query;
    // "serial " is searched as "serial". A query of spaces alone is kept, so " " finds the names
    // that contain a space, while an empty query finds nothing. `query` is already in lower case,
    // so only the campaign's text is converted.
    const holdsQuery = (text: string) => wanted !== '' && text.toLowerCase().includes(wanted);
    // Shuffling inside the memo keeps the rows in place until the query or the campaigns change.
    return shuffle(campaigns.filter(({ name, slug }) => holdsQuery(name) || holdsQuery(slug)));
  }, [campaigns, query]);
  const selectUnknown = () => handleSelection(UnknownMarketingAdCampaign);

  return (
    <>
      <ChannelCredit name={noun} />
      <Box ph={3} pb={2}>
        <HeaderSearchInput
          variant="white"
          placeholder="Start typing..."
          debounce={200}
          onQueryChange={(text) => {
            setQuery(text?.toLowerCase() ?? '');
            report(text);
          }}
        />
      </Box>
      {matches.length > 0 ? (
        <Campaigns campaigns={matches} handleSelection={handleSelection} />
      ) : query.trim() ? (
        <NotFound noun={noun} onContinue={selectUnknown} />
      ) : (
        <Box minWidth="50%" alignSelf="center">
          <Button variant="secondary" label="I don’t remember" onPress={selectUnknown} />
        </Box>
      )}
    </>
  );
}

export const DetailedAttributionSurveyUI = (props: Props) => (
  <KeyboardAvoidingView flex={1} behavior="padding">
    {tvRadioAd(props.adChannel.slug) ? <ListMode {...props} /> : <SearchMode {...props} />}
  </KeyboardAvoidingView>
);
