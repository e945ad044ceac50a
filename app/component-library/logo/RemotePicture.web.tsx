import { Image } from 'react-native';
import type { RemotePictureProps } from './RemotePicture';

/** A square picture from a URL. */
export const RemotePicture = ({ uri, size, onLoad, onError }: RemotePictureProps) => (
  <Image
    source={{ uri }}
    resizeMode="cover"
    style={{ width: size, height: size }}
    onLoad={onLoad}
    onError={onError}
  />
);
