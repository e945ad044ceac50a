/*
 * Renders the export steps as a numbered list above a footer button that opens the file picker.
 * The product sets the label in the title and the first step, and is passed on to
 * `chooseStatementFile`, so the chosen file is imported for the same product that the steps
 * describe.
 */
import {
  Box,
  Card,
  Row,
  ScreenFooter,
  ScreenTitle,
  ScrollBoxOverFooter,
  Text,
} from '~/component-library';
import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { PRODUCT_TO_LABEL_MAP } from '~/models/accounts/PRODUCT_TO_LABEL_MAP';
import { AppleLogo } from './AppleLogo';
import { chooseStatementFile } from './chooseStatementFile';

/**
 * The texts must differ from one another, because the list below uses each text as its React key.
 */
const getSteps = (label: string): string[] => [
  `On your iPhone, open the Wallet app and go to ${label}.`,
  'Open a monthly statement and export its transactions as a CSV file.',
  'Send the file to this device, then choose it below.',
];

/** Explains how to import statements, and lets the user choose a file. */
export function AppleCardImportInstructions({ product }: { product: AppleProduct }) {
  const label = PRODUCT_TO_LABEL_MAP[product];
  return (
    <Box flex={1}>
      <ScrollBoxOverFooter
        ph={3}
        contentContainerStyle={CONTENT}
        footer={
          <ScreenFooter
            topButton={{
              label: 'Choose a statement',
              // The promise can be dropped, because `chooseStatementFile` catches its own errors
              // and shows an alert. If the user picks no file, nothing is imported.
              onPress: () => void chooseStatementFile(product),
            }}
          />
        }
      >
        <AppleLogo />
        <ScreenTitle
          title={`Import ${label} statements`}
          description="Each statement adds one month of transactions."
        />
        <Card variant="secondary">
          <Box p={3} gap={2}>
            {getSteps(label).map((step, index) => (
              <Row key={step} gap={2}>
                <Text.ParagraphLarge weight="medium">{index + 1}</Text.ParagraphLarge>
                <Box flex={1}>
                  <Text.ParagraphLarge>{step}</Text.ParagraphLarge>
                </Box>
              </Row>
            ))}
          </Box>
        </Card>
      </ScrollBoxOverFooter>
    </Box>
  );
}

const CONTENT = { gap: 24, paddingTop: 24, paddingBottom: 24 };
