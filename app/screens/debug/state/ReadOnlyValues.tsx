/*
 * Renders device and display facts as rows, together with one switch that changes font scaling.
 * Values come from hooks where they can change while the screen is open, and from plain reads
 * where the row needs them just at render time.
 */
import { useState } from 'react';
import { PixelRatio } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import {
  setHasFontScaleIncreased,
  useHasFontScaleIncreased,
  useMaxFontScale,
} from '~/App/fontScale';
import { ContentRow, ContentRowSelectable, SectionHeader } from '~/component-library';
import { useDeviceFontScale } from '~/components/goals/useDeviceFontScale';
import { getCurrentEnvironment } from '~/config/getCurrentEnvironment';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { copiedToast, copyToClipboard } from '../blocks/copyToClipboard';

export function ReadOnlyValues() {
  // The setter is dropped, so the row and the copy button keep the ID read on the first render.
  const [uid] = useState(deviceInfo.uniqueId);
  const fontScale = useDeviceFontScale();
  const maxFontScale = useMaxFontScale();
  // Added when the device asks for more than the cap. A device scale of 1.5 with a cap of 1.2
  // reads "1.500 (lowered to 1.2)".
  const lowered = fontScale > maxFontScale ? ` (lowered to ${maxFontScale})` : '';
  const copyUid = () => {
    trackEvent('Secret Admin Screen test');
    void copyToClipboard(uid, copiedToast('device UID'));
  };

  return (
    <>
      <SectionHeader variant="informational" label="Device UID" />
      <ContentRow
        border
        label={{ text: uid, numberOfLines: 2 }}
        indicator={{ name: 'contentCopy', accessibilityLabel: 'Copy device UID', onPress: copyUid }}
      />
      <ContentRow border label="Environment" value={getCurrentEnvironment()} />
      <ContentRow border label="fontScale" value={fontScale.toFixed(3) + lowered} />
      <ContentRowSelectable
        border
        input="switch"
        label="Allow increased font scale"
        formProps={{ selected: useHasFontScaleIncreased(), onToggle: setHasFontScaleIncreased }}
      />
      <ContentRow label="pixelRatio" value={String(PixelRatio.get())} />
    </>
  );
}
