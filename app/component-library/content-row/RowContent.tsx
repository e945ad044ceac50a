import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Spinner } from '../spinner/Spinner';
import type { LayoutProps } from '../styling/LayoutProps';
import type {
  RowDescription,
  RowIndicator,
  RowLabel,
  RowSpinner,
  RowValue,
} from './contentRowTypes';
import { DescriptionNode } from './DescriptionNode';
import { IndicatorNode } from './IndicatorNode';
import { LabelNode } from './LabelNode';
import { hasLeading, RowLeading, type RowLeadingProps } from './RowLeading';
import { toText } from './toText';
import { toValueRecord } from './toValueRecord';
import { useValueWrapping } from './useValueWrapping';
import { ValueNode } from './ValueNode';

export interface RowContentProps extends RowLeadingProps {
  label: RowLabel;
  description?: RowDescription;
  descriptionPosition?: 'top' | 'bottom' | undefined;
  /** For example an amount, a date or a status. */
  value?: RowValue;
  indicator?: RowIndicator;
  spinner?: RowSpinner | null | undefined;
  /** The part that gets the free width. With `label`, this is the label and the description. */
  contentPriority?: 'label' | 'value' | undefined;
  border?: boolean | undefined;
}

// A column with this style does not shrink, so a long label cannot cut off the last digits of an
// amount.
const NATURAL = { flexShrink: 0, maxWidth: '75%' } as const;
const GROWING = { flexGrow: 1, flexShrink: 1 } as const;
const SHRINKING = { flexShrink: 1 } as const;
const OWN_LINE = { flexShrink: 1, maxWidth: '100%' } as const;

/**
 * The indicator and the spinner at the end of a row. Separate from `RowContent`, because an
 * indicator with its own `onPress` must be outside the row's button.
 */
export const RowTail = ({ indicator, spinner }: Pick<RowContentProps, 'indicator' | 'spinner'>) => (
  <>
    <IndicatorNode indicator={indicator} />
    {spinner && (
      <Box>
        <Spinner variant="primary" size="small" {...spinner} />
      </Box>
    )}
  </>
);

interface Props extends RowContentProps {
  /** Whether the caller renders the indicator, the spinner, the border and the right padding. */
  isSplit?: boolean | undefined;
}

/** The content and layout of a row, without its press handling. */
export function RowContent({
  label,
  description,
  descriptionPosition = 'bottom',
  value,
  indicator,
  spinner,
  icon,
  logo,
  logoWidth,
  contentPriority = 'label',
  border = false,
  isSplit = false,
}: Props) {
  const hasIconOrLogo = hasLeading({ icon, logo });
  const hasValue = toValueRecord(value) !== undefined;
  const hasTail = Boolean(indicator || spinner);
  const space = description ? 1.5 : 2;
  const isValueFirst = hasValue && contentPriority === 'value';
  const gap = description ? 0.5 : undefined;
  const isDescriptionFirst = descriptionPosition === 'top';

  const labelNode = <LabelNode label={label} mb={isDescriptionFirst ? undefined : gap} />;
  const descriptionNode = (
    <DescriptionNode description={description} mb={isDescriptionFirst ? gap : undefined} />
  );

  const wrapping = useValueWrapping(hasValue, toText(label), toText(description));
  // Halves the padding of each line if the value can move to a second line. Otherwise, the space
  // between the two lines would be too large.
  const padding = wrapping ? space / 2 : space;
  let columnFlex: LayoutProps = GROWING;
  if (wrapping) columnFlex = wrapping;
  else if (contentPriority === 'value') columnFlex = isValueFirst ? NATURAL : SHRINKING;

  return (
    <Row
      alignItems="center"
      justifyContent={wrapping ? 'flex-end' : 'flex-start'}
      wrap={wrapping !== undefined}
      pv={wrapping ? padding : undefined}
      pl={hasIconOrLogo ? 2 : 3}
      pr={isSplit ? undefined : indicator ? 2 : 3}
      {...(border && !isSplit && { bb: 1, borderColor: 'qz-color-border-default' })}
    >
      {hasIconOrLogo && <RowLeading icon={icon} logo={logo} logoWidth={logoWidth} />}
      <Box pv={padding} {...columnFlex}>
        {isDescriptionFirst ? descriptionNode : labelNode}
        {isDescriptionFirst ? labelNode : descriptionNode}
      </Box>
      {(hasValue || hasTail) && (
        <Row
          alignItems="center"
          justifyContent="flex-end"
          pv={padding}
          ml={hasValue || indicator ? 1.5 : undefined}
          {...(wrapping ? OWN_LINE : isValueFirst ? GROWING : NATURAL)}
        >
          <ValueNode value={value} mr={hasTail ? 1 : undefined} />
          {!isSplit && <RowTail indicator={indicator} spinner={spinner} />}
        </Row>
      )}
    </Row>
  );
}
