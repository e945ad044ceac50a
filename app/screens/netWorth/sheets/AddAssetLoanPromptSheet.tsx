/*
 * Asks whether the user has a debt for the asset being added, then runs the matching callback and
 * closes the sheet.
 */
import { Box, Button } from '~/component-library';
import { type Closable, SheetWords, useChoice } from './sheetParts';

interface Props extends Closable {
  type: 'vehicle' | 'property';
  onLoan: () => void;
  onNoLoan: () => void;
}

export function AddAssetLoanPromptSheet({ type, onLoan, onNoLoan, onRequestClose }: Props) {
  // Both buttons share this one guard, so pressing one also disarms the other.
  const choose = useChoice(onRequestClose);
  // The word fills the heading, the paragraph and both buttons: a vehicle gives “loan”, a property
  // “mortgage”.
  const debt = type === 'vehicle' ? 'loan' : 'mortgage';
  return (
    <Box>
      <SheetWords
        heading={`Do you have a ${debt} for your ${type}?`}
        paragraph={`If you have a ${debt}, you can add the ${debt} and your ${type} at the same time.`}
      />
      <Box ph={3} pv={2} gap={1.5}>
        <Button
          variant="secondary"
          label={`No, I don’t have a ${debt}`}
          onPress={choose(onNoLoan)}
        />
        <Button label={`Yes, I have a ${debt}`} onPress={choose(onLoan)} />
      </Box>
    </Box>
  );
}
