/*
 * Draws a decorative picture that screen readers skip. The circles and the arrow form one SVG, and
 * this app's logo is a component laid over the left circle.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { Box, LogoMark, useTheme } from '~/component-library';

/** Shows an arrow from this app’s logo to the logo of the messages app. */
export function GoogleMessagesLogo() {
  const arrow = useTheme().color('qz-color-border-bold');
  // The overlay is as large as the left circle with its default stroke of 1, 2 * 28.5 + 1 = 58, so
  // centering the logo in it also centers it in the circle.
  return (
    <Box width={194} height={58} aria-hidden>
      <Svg width={194} height={58} viewBox="0 0 194 58">
        <Circle cx={29} cy={29} r={28.5} fill="white" stroke="#D3D3D3" />
        <Path
          d="M80 29h34m-9-9l9 9l-9 9"
          fill="none"
          stroke={arrow}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle cx={165} cy={29} r={28} fill="#1A73E8" />
        <Path
          d="M155 17h20a5 5 0 0 1 5 5v11a5 5 0 0 1-5 5h-17l-8 6V22a5 5 0 0 1 5-5Z"
          fill="white"
        />
      </Svg>
      <Box position="absolute" width={58} height={58} alignItems="center" justifyContent="center">
        <LogoMark variant="sunbeam" size={30} />
      </Box>
    </Box>
  );
}
