import { useId } from 'react';
import { Circle, Defs, Path, RadialGradient, Stop, Svg } from 'react-native-svg';

/** A magnifying glass. */
export function NoTransactionsPictogram() {
  // Each icon needs its own gradient id, because a browser looks for the id in the whole page.
  const lens = `lens${useId()}`;
  return (
    <Svg width={60} height={69} viewBox="0 0 60 69" fill="none" aria-hidden>
      <Defs>
        <RadialGradient id={lens} cx="50%" cy="40%" r="60%">
          <Stop offset="0" stopColor="#E5EEFA" />
          <Stop offset="1" stopColor="#A0BFEE" />
        </RadialGradient>
      </Defs>
      <Path d="M38 42l7 8" stroke="#86867B" strokeWidth={5} />
      <Path d="M45 50l10 12" stroke="#2A6ED9" strokeWidth={8} strokeLinecap="round" />
      <Circle cx={24} cy={26} r={21} fill={`url(#${lens})`} stroke="#A9A797" strokeWidth={4} />
      <Path
        d="M11.500 23a13 13 0 0 1 9.500-9.800"
        stroke="#FFFFFF"
        strokeWidth={3}
        strokeLinecap="round"
      />
    </Svg>
  );
}
