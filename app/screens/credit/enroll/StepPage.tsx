/*
 * Gives the enrollment and migration steps a common layout: scrollable content above a footer with
 * a button and an optional caption. `Benefits` is a card of icon rows that a step can place in
 * that content.
 */
import type { ReactNode } from 'react';
import {
  Box,
  Button,
  type ButtonProps,
  Card,
  ContentRow,
  type IconName,
  ScrollBoxWithFooter_Deprecated,
  type ScrollBoxWithFooterProps,
  Text,
} from '~/component-library';
import { CreditMeterIcon } from '../pictures';

export const METER_PICTOGRAM = { size: 'large', isCustomPicto: <CreditMeterIcon /> } as const;

interface Props extends Pick<ScrollBoxWithFooterProps, 'onScroll'> {
  button: ButtonProps;
  caption?: string;
  /**
   * Centers the content vertically. This works because `flexGrow` stretches the content box when
   * there is height to spare.
   */
  isCentered?: boolean;
  children: ReactNode;
}

/** The layout of an enrollment or migration step, with one button below the content. */
export const StepPage = ({ button, caption, isCentered = false, children, ...scroll }: Props) => (
  <ScrollBoxWithFooter_Deprecated
    {...scroll}
    color="qz-color-surface-default"
    keyboardShouldPersistTaps="handled"
    disablePadding
    footer={
      <Box ph={3} pv={2} gap={1.5}>
        <Button width="full-width" {...button} />
        {!!caption && (
          <Text.CaptionRegular align="center" color="qz-color-text-subtle">
            {caption}
          </Text.CaptionRegular>
        )}
      </Box>
    }
  >
    <Box ph={3} pv={2} gap={3} flexGrow={1} justifyContent={isCentered ? 'center' : 'flex-start'}>
      {children}
    </Box>
  </ScrollBoxWithFooter_Deprecated>
);

/**
 * Draws a border for each row but the last, so with 3 rows at the indexes 0 and 1. The icon is
 * also the React key, so an icon may appear only once in `rows`.
 */
export const Benefits = ({
  rows,
}: {
  rows: readonly (readonly [icon: IconName, text: string, lines: number])[];
}) => (
  <Card variant="secondary">
    {rows.map(([icon, text, numberOfLines], index) => (
      <ContentRow
        key={icon}
        icon={icon}
        label={{ text, numberOfLines }}
        border={index < rows.length - 1}
      />
    ))}
  </Card>
);
