/** `statement` is the merchant's name as it appears on a bank statement. */
export interface Merchant {
  /**
   * Must be unique, because it is the key of `MERCHANTS`, part of the id in `services` and the
   * file name of the logo. The logo route accepts only lowercase letters, digits, hyphens and
   * underscores.
   */
  slug: string;
  name: string;
  statement: string;
  category: string;
  /**
   * Background of the drawn logo and `brand_color` of the service. The logo puts white text on it,
   * so a pale color would make the initials hard to read.
   */
  color: string;
}

/**
 * The labels only help the reader. All five values are strings, so two swapped values in a row
 * still compile.
 */
type Row = [slug: string, name: string, statement: string, category: string, color: string];

/**
 * The order of the rows is kept by `MERCHANTS` and by the inserts in the catalog. A slug that a
 * provider or bank also uses gets no second row in `services`, because merchants are inserted last
 * with `OR IGNORE`, yet in `drawLogo` the merchant's name and color would replace the provider's.
 */
const ROWS: Row[] = [
  ['trader-joes', "Trader Joe's", 'TRADER JOE S #712', 'groceries', '#B3261E'],
  ['costco', 'Costco', 'COSTCO WHSE #1214', 'groceries', '#0051A8'],
  ['kroger', 'Kroger', 'KROGER #4417', 'groceries', '#1B4FA0'],
  ['whole-foods', 'Whole Foods Market', 'WHOLEFDS MDN 10218', 'groceries', '#00674B'],
  ['aldi', 'Aldi', 'ALDI 61042', 'groceries', '#12386B'],
  ['starbucks', 'Starbucks', 'STARBUCKS STORE 08841', 'dining_drinks', '#00704A'],
  ['blue-heron', 'Blue Heron Coffee', 'SQ *BLUE HERON COFFEE', 'dining_drinks', '#3F6C8F'],
  ['dunkin', 'Dunkin', 'DUNKIN #339810', 'dining_drinks', '#C63663'],
  ['chipotle', 'Chipotle', 'CHIPOTLE 1986', 'dining_drinks', '#7A2E1E'],
  ['panera', 'Panera Bread', 'PANERA BREAD #204511', 'dining_drinks', '#5B7B2A'],
  ['sweetgreen', 'Sweetgreen', 'SWEETGREEN CAPITOL', 'dining_drinks', '#0B6B43'],
  ['osteria-lucca', 'Osteria Lucca', 'TST* OSTERIA LUCCA', 'dining_drinks', '#8A3B2A'],
  ['saigon-garden', 'Saigon Garden', 'TST* SAIGON GARDEN', 'dining_drinks', '#A66A00'],
  ['el-camino', 'El Camino Taqueria', 'SQ *EL CAMINO TAQUERIA', 'dining_drinks', '#B25000'],
  ['the-old-mill', 'The Old Mill', 'THE OLD MILL TAVERN', 'dining_drinks', '#5A4632'],
  ['doordash', 'DoorDash', 'DD *DOORDASH', 'dining_drinks', '#C7361B'],
  ['shell', 'Shell', 'SHELL OIL 57444120', 'auto_transport', '#B98900'],
  ['chevron', 'Chevron', 'CHEVRON 0091773', 'auto_transport', '#0054A4'],
  ['kwik-trip', 'Kwik Trip', 'KWIK TRIP 38100', 'auto_transport', '#B3202A'],
  ['city-parking', 'City Parking', 'CITY OF MADISON PARKING', 'auto_transport', '#38566B'],
  ['uber', 'Uber', 'UBER *TRIP', 'auto_transport', '#1F1F1F'],
  ['jiffy-lube', 'Jiffy Lube', 'JIFFY LUBE #1408', 'auto_transport', '#8C1D18'],
  ['amazon', 'Amazon', 'AMZN MKTP US*2K4LT0', 'shopping', '#B36B00'],
  ['target', 'Target', 'TARGET 00021741', 'shopping', '#B3001B'],
  ['old-navy', 'Old Navy', 'OLD NAVY US 6135', 'shopping', '#13294B'],
  ['rei', 'REI', 'REI.COM 800-426-4840', 'shopping', '#3B4A2F'],
  ['best-buy', 'Best Buy', 'BEST BUY 00006742', 'software', '#0A4ABF'],
  ['home-depot', 'The Home Depot', 'THE HOME DEPOT #4905', 'home_housing', '#C65A11'],
  ['ikea', 'IKEA', 'IKEA OAK CREEK', 'home_housing', '#0058A3'],
  ['greenleaf-nursery', 'Greenleaf Nursery', 'GREENLEAF NURSERY', 'home_housing', '#3C7A3A'],
  ['cvs', 'CVS Pharmacy', 'CVS/PHARMACY #08812', 'medical', '#A50034'],
  ['lakeside-pediatrics', 'Lakeside Pediatrics', 'LAKESIDE PEDIATRICS', 'medical', '#33769B'],
  ['bright-dental', 'Bright Dental', 'BRIGHT DENTAL GROUP', 'medical', '#2C8C99'],
  ['soccer-club', 'Westside Soccer Club', 'WESTSIDE SOCCER CLUB', 'family_care', '#2D6A3E'],
  ['little-explorers', 'Little Explorers', 'LITTLE EXPLORERS CAMP', 'family_care', '#A4590F'],
  ['chewy', 'Chewy', 'CHEWY.COM', 'pets', '#1C49C2'],
  ['dane-vet', 'Dane Veterinary Clinic', 'DANE VETERINARY CLINIC', 'pets', '#6B5537'],
  ['marcus-cinema', 'Point Cinema', 'POINT CINEMA 15', 'entertainment_recreation', '#54307A'],
  ['ticketmaster', 'Ticketmaster', 'TICKETMASTER', 'entertainment_recreation', '#0B5BD3'],
  ['bowl-a-vard', 'Bowl-A-Vard Lanes', 'BOWL-A-VARD LANES', 'entertainment_recreation', '#7D3C1F'],
  ['great-clips', 'Great Clips', 'GREAT CLIPS 3408', 'personal_care', '#1F6F50'],
  ['sephora', 'Sephora', 'SEPHORA 614', 'personal_care', '#2A2A2A'],
  ['paper-crane', 'Paper Crane Gifts', 'SQ *PAPER CRANE GIFTS', 'gift', '#9C2F5E'],
  [
    'second-harvest',
    'Second Harvest Foodbank',
    'SECOND HARVEST FDBK',
    'gifts_donations',
    '#8B5A00',
  ],
  ['delta', 'Delta Air Lines', 'DELTA AIR 0062341', 'travel_vacation', '#9B1630'],
  ['marriott', 'Marriott', 'MARRIOTT HOTELS', 'travel_vacation', '#7A1F2E'],
  ['airbnb', 'Airbnb', 'AIRBNB * HM4X8K', 'travel_vacation', '#C13A50'],
  ['hertz', 'Hertz', 'HERTZ RENT-A-CAR', 'travel_vacation', '#8F7700'],
  ['museum', 'Museum of Natural History', 'NATL HISTORY MUSEUM', 'travel_vacation', '#3E4F6B'],
  ['udemy', 'Udemy', 'UDEMY: ONLINE COURSES', 'education', '#7A28C9'],
  ['fedex', 'FedEx Office', 'FEDEX OFFIC46700', 'business_expense', '#4D148C'],
];

/**
 * Turns each row into an object stored under its slug, so `costco` leads to the merchant named
 * Costco with the category `groceries`. If two rows had the same slug, the later one would replace
 * the earlier without an error. `drawLogo` spreads this map directly into its own, which works
 * because the values have a `name` and a `color`.
 */
export const MERCHANTS: ReadonlyMap<string, Merchant> = new Map(
  ROWS.map(([slug, name, statement, category, color]) => [
    slug,
    { slug, name, statement, category, color },
  ]),
);

/**
 * The catalog stores ids made here, and the `service` query uses the same function to find a
 * service by its slug: `costco` gives `service_costco`. Changing the prefix breaks code that
 * writes the id out, as the sharing tests do with `service_verizon`.
 */
export function serviceId(slug: string): string {
  return `service_${slug}`;
}
