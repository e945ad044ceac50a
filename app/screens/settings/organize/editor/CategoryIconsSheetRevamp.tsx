/*
 * Shows the available category icons in a grid of square cells and reports the one pressed. A
 * press calls `onClickIcon` at once and stores the key in `picked`, which moves the mark and
 * starts the timer that closes the sheet.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  Box,
  Icon,
  Pressable,
  Row,
  ScreenLoader,
  ScrollBox,
  useMediaQueries,
} from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { CategoryIconsSheetRevampDocument } from './CategoryIconsSheetRevamp.generated';

interface Props {
  selectedIconKey: string;
  onClickIcon: (iconKey: string) => void;
  onRequestClose: () => void;
}

const COLUMNS = 6;
/**
 * Subtracted from the screen width and added to the grid's height, so it has to agree with the
 * padding of the row below.
 */
const PADDING = 48;
/** The estimated number of icons, so that the sheet has its final height before they load. */
const EXPECTED_COUNT = 60;
/** How long the sheet stays open after a press, so that the user sees which icon is selected. */
const CLOSE_AFTER_MS = 500;
const MARKED = {
  b: 2,
  borderColor: 'qz-color-border-bold',
  borderRadius: 'qz-dimension-border-radius-small',
  backgroundColor: 'qz-color-fill-accent',
} as const;

export function CategoryIconsSheetRevamp({ selectedIconKey, onClickIcon, onRequestClose }: Props) {
  // Undefined until the first press; from then on it takes the place of `selectedIconKey`, so the
  // mark moves even if the prop stays the same.
  const [picked, setPicked] = useState<string>();
  const [{ data }] = useQuery({ query: CategoryIconsSheetRevampDocument, isEssential: true });
  const keys = data?.customTransactionCategoryIconKeys;
  // Rounded down so that six cells fit in one line. At a width of 400, (400 - 48) / 6 gives 58,
  // and six cells take 348 of the 352 available. With 60 icons the grid is then 48 + 10 * 58 = 628
  // high.
  const side = Math.floor((useMediaQueries().screenWidth - PADDING) / COLUMNS);

  // Lets the timer call the latest `onRequestClose` without listing it as a dependency, so a new
  // callback doesn't restart the delay.
  const close = useEffectEvent(onRequestClose);
  useEffect(() => {
    const timer = picked === undefined ? undefined : setTimeout(() => close(), CLOSE_AFTER_MS);
    // Runs before the next effect and on unmount. Pressing a different icon therefore restarts the
    // delay, and a sheet closed by hand isn't closed again later.
    return () => clearTimeout(timer);
  }, [picked]);

  return (
    <ScrollBox>
      <Row
        wrap
        p={3}
        style={{ height: PADDING + Math.ceil((keys?.length ?? EXPECTED_COUNT) / COLUMNS) * side }}
      >
        <ScreenLoader loading={!keys} />
        {keys?.map((key) => {
          const selected = key === (picked ?? selectedIconKey);
          return (
            <Pressable
              key={key}
              alignItems="center"
              justifyContent="center"
              style={{ width: side, height: side }}
              accessibilityRole="imagebutton"
              accessibilityLabel={`Select ${key} icon`}
              accessibilityState={{ selected }}
              onPress={() => {
                setPicked(key);
                onClickIcon(key);
              }}
            >
              <Box
                width={40}
                height={40}
                alignItems="center"
                justifyContent="center"
                {...(selected && MARKED)}
              >
                <Icon name={key} />
              </Box>
            </Pressable>
          );
        })}
      </Row>
    </ScrollBox>
  );
}
