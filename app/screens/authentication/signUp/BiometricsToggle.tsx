import { Checkbox } from '~/component-library';
import type { AuthToggle } from './useDetermineAuthToggle';

interface Props {
  sessionAuthToggle: AuthToggle;
  enabled: boolean;
  onChange: (isEnabled: boolean) => void;
}

/** Lets the user skip the password next time, either with biometrics or by staying signed in. */
export const BiometricsToggle = ({ sessionAuthToggle, enabled, onChange }: Props) => (
  <Checkbox
    title={
      sessionAuthToggle.toggle === 'biometrics'
        ? `Enable ${sessionAuthToggle.type}`
        : 'Keep me signed in'
    }
    label="Skip logging in with your password"
    isChecked={enabled}
    onChange={onChange}
  />
);
