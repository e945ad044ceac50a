import { Path } from 'react-native-svg';

// Drawn on an area of 80 × 80, like the objects in `~/components/pictures`.
export const OUTER_FLAME = (
  <Path
    fill="#FFBF51"
    d="M41 6C44 20 64 29 64 50A24 24 0 0 1 16 50C16 41 20 34 26 29C27 34 29 37 32 38C31 26 33 14 41 6Z"
  />
);

export const INNER_FLAME = (
  <Path fill="#FFF5E4" d="M41 42C43 49 51 53 51 62A11 11 0 0 1 29 62C29 54 37 50 41 42Z" />
);

export const EMBER_PATH = 'M11.5 1Q13 10 22 11.5Q13 13 11.5 22Q10 13 1 11.5Q10 10 11.5 1Z';
