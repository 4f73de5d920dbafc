import { settings } from '@/core/settings';
import { type Country, countries, INDIA } from '../form/countries';

/** A country as profiles know it: by the calling code that they save, and the address of its flag. */
export type DialCode = { name: string; flag: string; phone_code: string };

const listed = `
AF AL DZ AD AO AG AR AM AU AT AZ BS BH BD BB BY BE BZ BJ BT BO BA BW BR BN BG BF BI CV KH CM CA CF TD CL CN CO KM CG CD
CR HR CU CY CZ DK DJ DM DO TL EC EG SV GQ ER EE SZ ET FJ FI FR GA GM GE DE GH GR GD GT GN GW GY HT HN HU IS IN ID IR IQ
IE IL IT JM JP JO KZ KE KI KP KR XK KW KG LA LV LB LS LR LY LI LT LU MG MW MY MV ML MT MH MR MU MX FM MD MC MN ME MA MZ
MM NA NR NP NL NZ NI NE NG MK NO OM PK PW PS PA PG PY PE PH PL PT QA RO RU RW KN LC VC WS SM ST SA SN RS SC SL SG SK SI
SB SO ZA SS ES LK SD SR SE CH SY TW TJ TZ TH TG TO TT TN TR TM TV UG UA AE GB US UY UZ VU VA VE VN YE ZM ZW
`;

/** Where profiles call a country otherwise than the phone fields do. */
const names: Record<string, string> = {
  CD: 'Congo, Democratic Republic of the',
  CG: 'Congo (Congo-Brazzaville)',
  CV: 'Cabo Verde',
  CZ: 'Czechia (Czech Republic)',
  KN: 'Saint Kitts and Nevis',
  KP: 'Korea, North',
  KR: 'Korea, South',
  LC: 'Saint Lucia',
  MM: 'Myanmar',
  PS: 'Palestine',
  ST: 'Sao Tome and Principe',
  TL: 'East Timor (Timor-Leste)',
  TR: 'Turkey',
  US: 'United States of America',
  VC: 'Saint Vincent and the Grenadines',
};

/** Members of the North American plan are told apart by their area codes. */
const phoneCodes: Record<string, string> = {
  AG: '1-268',
  BB: '1-246',
  BS: '1-242',
  DM: '1-767',
  DO: '1-809, 1-829, 1-849',
  GD: '1-473',
  JM: '1-876',
  KN: '1-869',
  LC: '1-758',
  TT: '1-868',
  VA: '379',
  VC: '1-784',
};

/** Kosovo has no official letters: the flags call it by others than the phone fields do. */
const flagLetters = (code: string) => (code === 'XK' ? 'KS' : code);

/** What a profile saves of a country that was picked in a phone field. */
export const dialCodeOf = ({ code, callingCode, name }: Country): DialCode => ({
  name: names[code] ?? name,
  flag: `${settings.FLAG_BASE_URL}w2560/${flagLetters(code).toLowerCase()}.png`,
  phone_code: phoneCodes[code] ?? callingCode,
});

const codes = new Set(listed.trim().split(/\s/));

/** By name. */
export const countryListJson: readonly DialCode[] = countries
  .filter(({ code }) => codes.has(code))
  .map(dialCodeOf)
  .sort((one, other) => (one.name < other.name ? -1 : 1));

/** The first country with exactly this calling code. */
export const getFlagByPhoneCode = (phoneCode: string) =>
  countryListJson.find(({ phone_code }) => phone_code === phoneCode);

/** The two letters in a flag's address, as "IN". */
export const extractCountryCode = (flag: string) =>
  flag
    .slice(flag.lastIndexOf('/') + 1)
    .replace(/\..*$/, '')
    .toUpperCase();

/** The country that a phone field starts with, for a saved calling code. */
export function countryOf(phoneCode: string): Country {
  const letters = extractCountryCode(getFlagByPhoneCode(phoneCode)?.flag ?? '');
  const isWanted = ({ code, callingCode }: Country) =>
    letters ? flagLetters(code) === letters : callingCode === phoneCode;
  return countries.find(isWanted) ?? INDIA;
}
