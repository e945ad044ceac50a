/*
 * Shows a picture from a URL on Android, where SVGs take a separate path through `loadDrawing` and
 * other formats go to the native image view. Both paths report back through `onLoad` and
 * `onError`.
 */
import { useEffect, useState } from 'react';
import { Image, type ImageStyle } from 'react-native';
import { type JsxAST, SvgAst } from 'react-native-svg';
import { useLatest } from '~/utilities/react/useLatest';
import { getLoadedDrawing, loadDrawing } from './loadDrawing';

export interface RemotePictureProps {
  uri: string;
  /** The width and height in px. */
  size: number;
  onLoad?: (() => void) | undefined;
  onError?: (() => void) | undefined;
}

/**
 * Matches `a.svg`, `a.svg?v=2` and SVG data URIs, but not `a.svg.png`.
 */
const VECTOR = /\.svg(?:[?#]|$)|^data:image\/svg/i;

function RemoteDrawing({ uri, size, onLoad, onError }: RemotePictureProps) {
  const [drawing, setDrawing] = useState<JsxAST | undefined>(() => getLoadedDrawing(uri));
  const latest = useLatest({ onLoad, onError });
  useEffect(() => {
    // Keeps a late answer from updating the state or calling back after an unmount or a change of
    // URL.
    let isCurrent = true;
    loadDrawing(uri).then(
      (loaded) => {
        if (!isCurrent) return;
        setDrawing(loaded);
        // Also runs for a drawing that was already cached, because `loadDrawing` then resolves at
        // once. `LogoPicture` keeps the picture invisible until this call.
        latest.current.onLoad?.();
      },
      () => {
        if (isCurrent) latest.current.onError?.();
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [uri, latest]);
  return drawing ? <SvgAst ast={drawing} override={{ width: size, height: size }} /> : null;
}

/**
 * A square picture from a URL. SVGs are parsed and rendered here, because Android's image view does
 * not support them.
 */
export function RemotePicture(props: RemotePictureProps) {
  if (VECTOR.test(props.uri)) return <RemoteDrawing key={props.uri} {...props} />;
  const { uri, size, onLoad, onError } = props;
  const style: ImageStyle = { width: size, height: size };
  return (
    <Image source={{ uri }} resizeMode="cover" style={style} onLoad={onLoad} onError={onError} />
  );
}
