import { states } from './states';

const ARMED_FORCES = [
  { label: 'Armed Forces of America', value: 'AA' },
  { label: 'Armed Forces of Europe', value: 'AE' },
  { label: 'Armed Forces of the Pacific', value: 'AP' },
];

const STATES = states
  .filter(({ territory }) => !territory)
  .map(({ name, abbreviation }) => ({ label: name, value: abbreviation }));

/**
 * Returns the states as options of a select field. `includeAPOFPO` adds the military regions, such
 * as "Armed Forces of Europe".
 */
export const stateOptions = ({ includeAPOFPO }: { includeAPOFPO: boolean }) =>
  [...STATES, ...(includeAPOFPO ? ARMED_FORCES : [])].sort((a, b) => (a.label < b.label ? -1 : 1));
