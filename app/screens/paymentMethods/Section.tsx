/*
 * Draws one group of payment methods as pressable rows, with an optional title. Callers such as
 * CardSection reduce their methods to `SectionRow`, so nothing here depends on the kind of payment
 * method. An empty list renders nothing, title included, and callers need not check for it.
 */
import type { ImageSourcePropType } from 'react-native';
import { Box, Chip, Icon, Image, Pressable, Row, Text } from '~/component-library';

interface SectionRow {
  key: string;
  icon?: ImageSourcePropType;
  title: string;
  subtitle?: string;
  isDefault: boolean;
  onPress: () => void;
}

interface Props {
  title?: string;
  rows: SectionRow[];
}

/**
 * The container draws the line under the last row, so a row draws one only if another follows: of
 * three rows, the first two do. The default row shows a chip instead of the arrow but can still be
 * pressed.
 */
const PaymentRow = ({ row, isLast }: { row: SectionRow; isLast: boolean }) => (
  <Pressable accessibilityRole="button" onPress={row.onPress}>
    <Row
      alignItems="center"
      gap={2}
      mh={3}
      pv={2}
      bb={isLast ? 0 : 1}
      borderColor="qz-color-border-default"
    >
      {row.icon && <Image source={row.icon} width={40} height={26} accessible={false} />}
      <Box flex={1} gap={0.5}>
        <Text.LabelRegular weight="demibold" numberOfLines={1}>
          {row.title}
        </Text.LabelRegular>
        {row.subtitle !== undefined && (
          <Text.CaptionRegular color="qz-color-text-subtle" numberOfLines={1}>
            {row.subtitle}
          </Text.CaptionRegular>
        )}
      </Box>
      {row.isDefault ? (
        <Chip variant="secondary" label="Default" />
      ) : (
        <Icon name="chevronRight" color="qz-color-icon-subtle" />
      )}
    </Row>
  </Pressable>
);

/** Lists the payment methods of one type, such as debit cards. */
export const Section = ({ title, rows }: Props) =>
  rows.length === 0 ? null : (
    <Box>
      {title !== undefined && (
        <Text.Tracked accessibilityRole="header" color="qz-color-text-subtle" mh={3} mb={1.5}>
          {title}
        </Text.Tracked>
      )}
      <Box
        bt={1}
        bb={1}
        borderColor="qz-color-border-default"
        backgroundColor="qz-color-fill-default"
      >
        {rows.map((row, index) => (
          <PaymentRow key={row.key} row={row} isLast={index === rows.length - 1} />
        ))}
      </Box>
    </Box>
  );
