/**
 * Holds a small in-memory table of places and the word search over it. The table is built once,
 * when the module loads, and its entries give `Place` its shape. An entry with a name counts as a
 * business and one without as a plain address, and a search covers one kind or the other. The id
 * joins the number and the zip, so no two entries may share both, or a lookup by id would find
 * only the first.
 */
const place = (
  number: string,
  street: string,
  city: string,
  state: string,
  zip: string,
  business?: [name: string, phone: string],
) => ({
  id: `place_${number}_${zip}`,
  number,
  street,
  city,
  state,
  zip,
  name: business?.[0],
  phone: business?.[1],
});

/** Made-up addresses and businesses that `searchPlaces` can find. */
export const PLACES = [
  place('12', 'Maple Street', 'Madison', 'WI', '53703'),
  place('123', 'Main Street', 'Madison', 'WI', '53704'),
  place('125', 'Main Street', 'Springfield', 'IL', '62701'),
  place('1200', 'Lakeview Drive', 'Milwaukee', 'WI', '53202'),
  place('48', 'Maple Avenue', 'Portland', 'OR', '97205'),
  place('310', 'Magnolia Lane', 'Jackson', 'MS', '39201'),
  place('77', 'Peach Orchard Road', 'Mobile', 'AL', '36602'),
  place('905', 'Prairie Court', 'Omaha', 'NE', '68102'),
  place('560', 'Harbor Boulevard', 'San Diego', 'CA', '92101'),
  place('2', 'Elm Place', 'Brooklyn', 'NY', '11201'),
  place('640', 'Cedar Way', 'Austin', 'TX', '78701'),
  place('18', 'Oak Terrace', 'Denver', 'CO', '80203'),
  place('400', 'State Street', 'Madison', 'WI', '53703', [
    'Northside Fitness Club',
    '(608) 555-0142',
  ]),
  place('2150', 'University Avenue', 'Madison', 'WI', '53726', [
    'Lakeside Gym & Fitness',
    '(608) 555-0187',
  ]),
  place('88', 'Water Street', 'Milwaukee', 'WI', '53202', [
    'Riverwalk Athletic Club',
    '(414) 555-0119',
  ]),
  place('6600', 'Odana Road', 'Madison', 'WI', '53719', ['Planet Fitness', '(608) 555-0163']),
  place('730', 'Capitol Drive', 'Milwaukee', 'WI', '53212', ['Planet Fitness', '(414) 555-0171']),
  place('95', 'Monroe Street', 'Madison', 'WI', '53711', ['Anytime Fitness', '(608) 555-0128']),
];

export type Place = (typeof PLACES)[number];

/**
 * Splits text into lower-case runs of letters and digits, so 'Gym & Fitness' gives 'gym' and
 * 'fitness'. `match` returns null when nothing matches, hence the empty list.
 */
const wordsOf = (text: string) => text.toLowerCase().match(/[\p{L}\d]+/gu) ?? [];

/**
 * Finds the places that contain every word of `input`. For a business, one matching word is enough,
 * because there are only a few made-up businesses.
 */
export function searchPlaces(input: string, isBusiness: boolean): Place[] {
  const sought = wordsOf(input);
  return PLACES.filter(({ name }) => Boolean(name) === isBusiness)
    .map((entry) => {
      // `join` writes a missing name as empty text, so it adds no word for a plain address.
      const words = wordsOf(
        [entry.name, entry.number, entry.street, entry.city, entry.state, entry.zip].join(' '),
      );
      // Each sought word counts once if it begins some word of the entry. '12 mad' scores 2 for
      // both 12 Maple Street and 123 Main Street in Madison, but 1 for 125 Main Street in
      // Springfield, which is dropped. Input without words scores 0 everywhere, and `hits > 0`
      // keeps that from matching all addresses.
      return {
        entry,
        hits: sought.filter((word) => words.some((own) => own.startsWith(word))).length,
      };
    })
    .filter(({ hits }) => hits > 0 && (isBusiness || hits === sought.length))
    .sort((a, b) => b.hits - a.hits)
    .map(({ entry }) => entry)
    .slice(0, 5);
}
