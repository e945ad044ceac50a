import { DateTime } from 'luxon';
import { useState } from 'react';
import {
  announceForAccessibility,
  Box,
  Button,
  Chip,
  Row,
  ScreenLoader,
} from '~/component-library';
import { DatePickerModal } from '~/component-library/calendar/DatePickerModal';
import { useNumberKeyboard } from '~/components/numberKeyboard/useNumberKeyboard';
import { useFormQuery } from '~/graphql/useFormQuery';
import { useHoldSheet } from '~/navigation/frames/sheet/useHoldSheet';
import { dollarsToCents } from '~/utilities/money/dollarsToCents';
import { useBusy } from '~/utilities/react/useBusy';
import { useFirst } from '~/utilities/react/useFirst';
import { EditedAmountDocument, type EditedAmountQuery } from './EditedAmount.generated';
import type { Closable } from './sheetParts';

interface FormProps extends Closable {
  /** An ISO date. */
  date: string;
  /** In cents. */
  currentAmount: number;
  onSubmit: (date: string, valueCents: number) => Promise<void>;
}

interface Props extends FormProps {
  /** The past value or balance to correct. Without it, the sheet adds a new one. */
  entryId?: string;
}

const EARLIEST = new Date(1900, 0, 1);
/**
 * The loader is as high as the form. Otherwise, the sheet would jump when the form replaces the
 * loader.
 */
const LOADING_HEIGHT = 466;

function AmountForm({ date, currentAmount, onSubmit, onRequestClose }: FormProps) {
  const [day, setDay] = useState(date);
  // Stays null until the user types, so that saving an unchanged amount keeps its cents. The field
  // shows only whole dollars.
  const [typed, setTyped] = useState<string | null>(null);
  const [isPicking, setIsPicking] = useState(false);
  const [isSaving, run] = useBusy();
  useHoldSheet(isSaving);
  const { display, keyboard, setHasError } = useNumberKeyboard({
    value: typed ?? String(Math.floor(currentAmount / 100)),
    onChange: setTyped,
    allowZero: true,
  });

  const save = async () => {
    setHasError(false);
    try {
      await onSubmit(day, typed === null ? currentAmount : dollarsToCents(Number(typed) || 0));
      onRequestClose();
    } catch (error) {
      setHasError(error);
      announceForAccessibility({ announcement: 'The amount could not be saved' });
    }
  };
  return (
    <Box p={2} gap={2}>
      <Row justifyContent="center">
        <Chip
          label={DateTime.fromISO(day).toFormat('LLLL dd, yyyy')}
          iconRight="chevronDown"
          onPress={() => setIsPicking(true)}
        />
      </Row>
      {display}
      {keyboard}
      <Button
        label="Save"
        isLoading={isSaving}
        isDisabled={isSaving}
        onPress={() => void run(save)}
      />
      {isPicking && (
        <DatePickerModal
          title={undefined}
          date={DateTime.fromISO(date).toJSDate()}
          minimumDate={EARLIEST}
          maximumDate={DateTime.now().toJSDate()}
          onCancel={() => setIsPicking(false)}
          onConfirm={(picked) => {
            setIsPicking(false);
            setDay(DateTime.fromJSDate(picked).toISODate() ?? day);
          }}
        />
      )}
    </Box>
  );
}

function readEntry(entry: EditedAmountQuery['entry']) {
  if (entry?.__typename === 'AssetValueHistory')
    return { date: entry.date, currentAmount: entry.valueCents };
  if (entry?.__typename === 'AccountBalance' && entry.displayedBalance !== null)
    return { date: entry.date, currentAmount: entry.displayedBalance };
  // A deleted entry has no values, so the form keeps the date and amount from its props. Saving
  // them fails with an error message.
  return {};
}

export function NetWorthUpdateAmountSheet({ entryId, ...form }: Props) {
  const [{ data }] = useFormQuery({
    query: EditedAmountDocument,
    variables: { id: entryId ?? '' },
    pause: !entryId,
  });
  const read = useFirst(data);
  if (entryId && !read) {
    return (
      <Box height={LOADING_HEIGHT}>
        <ScreenLoader loading />
      </Box>
    );
  }
  return <AmountForm {...form} {...readEntry(read?.entry ?? null)} />;
}
