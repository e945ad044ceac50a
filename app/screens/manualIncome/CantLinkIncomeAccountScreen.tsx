/*
 * Asks why a user cannot link an income account and reports the answer as an analytics event. The
 * same component then swaps the question for a thank-you message, whose button closes the screen.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, ContentRowSelectable, Text } from '~/component-library';

/**
 * Each text serves as row label, React key, selection value and reported answer. The texts must
 * therefore stay distinct, and rewording one also changes what analytics receives.
 */
const RESPONSES = [
  'My income is irregular',
  "My account isn't supported by Velmor Money",
  'I get paid in cash',
  'Other',
];

const Words = ({ title, text }: { title: string; text: string }) => (
  <>
    <Text.LabelRegular weight="demibold" accessibilityRole="header" pr={3}>
      {title}
    </Text.LabelRegular>
    <Text.ParagraphRegular color="qz-color-text-subtle">{text}</Text.ParagraphRegular>
  </>
);

export function CantLinkIncomeAccountScreen({ onRequestClose }: { onRequestClose: () => void }) {
  // Holds the text of the chosen row. One value for the whole group means that choosing a row
  // deselects the previous one.
  const [response, setResponse] = useState('');
  const [isSent, setIsSent] = useState(false);

  if (isSent) {
    return (
      <Box gap={2}>
        <Words
          title="Thanks for your feedback."
          text="We're building out better features for use cases like this. We appreciate your support."
        />
        <Button label="Done" width="full-width" onPress={onRequestClose} />
      </Box>
    );
  }

  // The event is not awaited, so the thank-you message appears at once, whatever becomes of the
  // event.
  const send = (): void => {
    trackEvent('Manual Income Cant Link Income Account', { response });
    setIsSent(true);
  };

  return (
    <Box gap={2}>
      <Words
        title="Tell us more about your income."
        text="Right now, we only support income that we can detect through a linked account. Share a bit more so we can build a better feature for you in the future."
      />
      <Box mh={-2} accessibilityRole="radiogroup">
        {RESPONSES.map((text, index) => (
          <ContentRowSelectable
            key={text}
            input="radio"
            label={{ text, numberOfLines: 2 }}
            formProps={{ selected: response === text, onPress: () => setResponse(text) }}
            border={index < RESPONSES.length - 1}
          />
        ))}
      </Box>
      <Button label="Enter" width="full-width" onPress={send} />
    </Box>
  );
}
