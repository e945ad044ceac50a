import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Row } from '../primitives/Row';
import type { ColorName } from '../tokens/ColorName';
import { Logo } from './Logo';

interface Props {
  uri: string;
  size: number;
  isGrayscale: boolean;
  /** The background color of `placeholder`. */
  color: ColorName;
  /** Shown until the picture has loaded, or permanently if loading fails. */
  placeholder: ReactNode;
}

const MAX_REMEMBERED = 1000;

// The URLs of pictures that were already shown. These pictures need no `placeholder` when they
// scroll back into view.
const shown = new Set<string>();

function remember(uri: string) {
  if (shown.size >= MAX_REMEMBERED) shown.clear();
  shown.add(uri);
}

const styles = StyleSheet.create({ waiting: { position: 'absolute', opacity: 0 } });

/**
 * A logo's picture from a URL. Use the URL as its `key`, too. Otherwise, a list row that is reused
 * for another logo would keep the old loading state.
 */
export function LogoPicture({ uri, size, isGrayscale, color, placeholder }: Props) {
  const [state, setState] = useState(() => (shown.has(uri) ? 'shown' : 'loading'));
  return (
    <>
      {state !== 'shown' && (
        <Row
          key="placeholder"
          width={size}
          height={size}
          backgroundColor={color}
          alignItems="center"
          justifyContent="center"
        >
          {placeholder}
        </Row>
      )}
      {state !== 'failed' && (
        <Logo
          key="picture"
          source={uri}
          size={size}
          isGrayscale={isGrayscale}
          style={state === 'shown' ? undefined : styles.waiting}
          onLoad={() => {
            remember(uri);
            setState('shown');
          }}
          onError={() => setState('failed')}
        />
      )}
    </>
  );
}
