/*
 * Draws the header button that passes the PDF's address, file name and request headers to
 * `sharePDF`. The export goes through `run`, and `isBusy` is announced to screen readers as the
 * busy state of the button.
 */
import { Icon } from '~/component-library';
import { BaseButton_Deprecated } from '~/component-library/header-buttons/BaseButton_Deprecated';
import { sharePDF } from '~/navigation/helpers/sharePDF';
import { useBusy } from '~/utilities/react/useBusy';

interface Props {
  source: string;
  filename: string;
  headers?: Record<string, string> | undefined;
}

export function ShareButton({ source, filename, headers }: Props) {
  const [isBusy, run] = useBusy();
  return (
    <BaseButton_Deprecated
      narrow
      accessibilityLabel="Export PDF"
      accessibilityState={{ busy: isBusy }}
      onPress={() => void run(() => sharePDF(source, filename, headers))}
    >
      <Icon name="download" />
    </BaseButton_Deprecated>
  );
}
