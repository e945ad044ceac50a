import { Checkbox } from '~/component-library';
import type { AuthToggle } from './useDetermineAuthToggle';

interface Props {
  sessionAuthToggle: AuthToggle;
  enabled: boolean;
  onChange: (isEnabled: boolean) => void;
}

/** The choice to come back without a password, in the way that the device offers. */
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
