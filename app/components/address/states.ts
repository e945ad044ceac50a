/**
 * Derives the list of states from pairs of name and abbreviation, with both flags computed from
 * two sets, so an entry in neither set counts as a contiguous state.
 */
interface State {
  name: string;
  abbreviation: string;
  territory: boolean;
  contiguous: boolean;
}

/**
 * `states` keeps this order, so a new pair belongs at its place by name. `Virgin Islands` precedes
 * `Virginia` because a space sorts before a letter.
 */
const NAMES = [
  ['Alabama', 'AL'],
  ['Alaska', 'AK'],
  ['American Samoa', 'AS'],
  ['Arizona', 'AZ'],
  ['Arkansas', 'AR'],
  ['California', 'CA'],
  ['Colorado', 'CO'],
  ['Connecticut', 'CT'],
  ['Delaware', 'DE'],
  ['District Of Columbia', 'DC'],
  ['Florida', 'FL'],
  ['Georgia', 'GA'],
  ['Guam', 'GU'],
  ['Hawaii', 'HI'],
  ['Idaho', 'ID'],
  ['Illinois', 'IL'],
  ['Indiana', 'IN'],
  ['Iowa', 'IA'],
  ['Kansas', 'KS'],
  ['Kentucky', 'KY'],
  ['Louisiana', 'LA'],
  ['Maine', 'ME'],
  ['Maryland', 'MD'],
  ['Massachusetts', 'MA'],
  ['Michigan', 'MI'],
  ['Minnesota', 'MN'],
  ['Mississippi', 'MS'],
  ['Missouri', 'MO'],
  ['Montana', 'MT'],
  ['Nebraska', 'NE'],
  ['Nevada', 'NV'],
  ['New Hampshire', 'NH'],
  ['New Jersey', 'NJ'],
  ['New Mexico', 'NM'],
  ['New York', 'NY'],
  ['North Carolina', 'NC'],
  ['North Dakota', 'ND'],
  ['Northern Mariana Islands', 'MP'],
  ['Ohio', 'OH'],
  ['Oklahoma', 'OK'],
  ['Oregon', 'OR'],
  ['Palau', 'PW'],
  ['Pennsylvania', 'PA'],
  ['Puerto Rico', 'PR'],
  ['Rhode Island', 'RI'],
  ['South Carolina', 'SC'],
  ['South Dakota', 'SD'],
  ['Tennessee', 'TN'],
  ['Texas', 'TX'],
  ['Utah', 'UT'],
  ['Vermont', 'VT'],
  ['Virgin Islands', 'VI'],
  ['Virginia', 'VA'],
  ['Washington', 'WA'],
  ['West Virginia', 'WV'],
  ['Wisconsin', 'WI'],
  ['Wyoming', 'WY'],
] as const;

/**
 * DC is absent, so it gets `territory: false` and passes the filter in `stateOptions`.
 */
const TERRITORIES = new Set(['AS', 'GU', 'MP', 'PR', 'PW', 'VI']);
/**
 * Includes the territories, so a code added above also stops being contiguous. Alaska and Hawaii
 * are added only here, which makes both flags false for them.
 */
const NON_CONTIGUOUS = new Set([...TERRITORIES, 'AK', 'HI']);

/** The states, the District of Columbia and the territories, sorted by name. */
export const states: readonly State[] = NAMES.map(([name, abbreviation]) => ({
  name,
  abbreviation,
  territory: TERRITORIES.has(abbreviation),
  contiguous: !NON_CONTIGUOUS.has(abbreviation),
}));
