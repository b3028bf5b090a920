import { type PiiLabel, piiLabels } from '../../shared/pii';

/** What the classes of token classifiers stand for, by a word in their name. The first that fits counts. */
const tellingWords: readonly (readonly [label: PiiLabel | undefined, words: string])[] = [
  [undefined, 'currency amount gender sex age time country job occupation color height useragent prefix title'],
  ['private_email', 'email'],
  ['private_url', 'url website domain'],
  ['private_ip', 'ipv4 ipv6 ipaddress macaddress ip mac'],
  ['private_username', 'username nickname login handle'],
  ['private_key', 'password passphrase pin'],
  ['secret', 'secret apikey token credential'],
  ['account_number', 'iban bic account creditcard cardnumber cvv bank wallet bitcoin ethereum'],
  ['private_phone', 'phone fax mobile'],
  ['private_date', 'date dob birth'],
  [
    'private_address',
    'address street building city town county state zip zipcode postcode postal location loc gps coordinate',
  ],
  ['private_org', 'org organization organisation company employer'],
  [
    'private_id',
    'id idcard ssn passport license licence tax taxnum taxid vat identity social insurance patient record medical case vehicle plate vin imei number',
  ],
  ['private_person', 'person name givenname firstname surname lastname middlename per'],
];

/** The label for a class such as "GIVENNAME" or "I-PRIVATE_EMAIL", or undefined when nothing tells. */
export function labelOfClass(name: string): PiiLabel | undefined {
  const plain = name.toLowerCase();
  const own = piiLabels.find((label) => label === plain);
  if (own) return own;
  const parts = plain.split(/[^a-z0-9]+/);
  const joined = parts.join('');
  const fits = (word: string) => parts.includes(word) || (word.length > 3 && joined.includes(word));
  return tellingWords.find(([, words]) => words.split(' ').some(fits))?.[0];
}
