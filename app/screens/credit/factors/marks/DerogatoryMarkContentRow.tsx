/*
 * Renders one public record as a row with its type, filing date and court, and logs a warning if
 * the record has no type to show.
 */
import { useEffect } from 'react';
import { ContentRow } from '~/component-library';
import type { PublicRecord } from '~/models/credit/CreditReport';
import { toNormalCasing } from '~/models/credit/toNormalCasing';
import { formatDate } from '~/utilities/dates/formatDate';
import { logger } from '~/utilities/logger/logger';

export function DerogatoryMarkContentRow({
  publicRecord,
  hasBorder = false,
}: {
  publicRecord: PublicRecord;
  hasBorder?: boolean;
}) {
  const label = publicRecord.type || publicRecord.record_type || '';
  // Runs as an effect to keep logging out of the render itself. With these dependencies, rendering
  // the same record again doesn't repeat the warning.
  useEffect(() => {
    // Logs only the names of the fields, because court records are private.
    if (!label)
      logger.warn('DerogatoryMark: Missing type and record type during render', {
        fields: Object.keys(publicRecord),
      });
  }, [label, publicRecord]);
  // Blank parts are dropped before joining, so a record without a date shows just its court, with
  // no stray dash.
  const parts = [
    formatDate(publicRecord.filed_date ?? '', 'MMM d yyyy'),
    toNormalCasing(publicRecord.court),
  ];
  return (
    <ContentRow
      label={label}
      description={{ text: parts.filter(Boolean).join(' - '), numberOfLines: 2 }}
      border={hasBorder}
    />
  );
}
