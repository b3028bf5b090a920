/*
 * Finds number plates and parcel numbers, all under the label private_id. Plate rules are made by
 * plate and bound to languages. Where a form is so loose that article numbers would fit it too,
 * the rule also names words for its surroundings. Postal items have to pass a check digit instead,
 * and labelledParcels keeps the loosest form apart, for use behind parcel words.
 */
import { parcelWords } from './label-words';
import type { Rule } from './rule';

/**
 * Takes one or two languages with a space between them: "fr it" becomes the id "plate-fr-it" and
 * the list fr, it. The words of near are split at spaces too, so none of them can hold a space.
 * Rules that need another id spread the result and write their own over it.
 */
const plate = (languages: string, pattern: RegExp, near?: string): Rule => ({
  id: `plate-${languages.replace(' ', '-')}`,
  label: 'private_id',
  pattern,
  languages: languages.split(' '),
  near: near?.split(' '),
  confidence: 0.85,
});

/**
 * Added to the near words of two rules, behind a space. plate splits the whole at spaces, so a
 * make of two words would fall into two.
 */
const cars =
  'audi bmw citroën clio dacia fiat ford golf honda hyundai kia lancia mazda mercedes nissan opel panda peugeot renault seat skoda suzuki toyota volkswagen volvo vw';

/** Where a plate begins with letters and a hyphen, or with Cyrillic ones, the rest leads to it. */
const plates: readonly Rule[] = [
  plate(
    'de',
    /[A-Z]{1,2} ?\d{2,4}[EH]?(?<=(?<value>(?<![\p{L}\d])(?!DIN|ISO|[A-Z]{1,3}-(?:II|IV|VI|IX) )[A-ZÄÖÜ]{1,3}-[A-Z]{1,2} ?\d{2,4}[EH]?))/u,
  ),
  {
    ...plate(
      'de',
      /[A-Z]{1,2}-\d{1,5} ?[A-Z]{1,3}|(?:A[GIR]|B[ELS]|FR|G[ELR]|JU|LU|N[EW]|OW|S[GHOZ]|T[GI]|UR|V[DS]|Z[GH]) ?\d{1,3}[ '’]?\d{3}/u,
      `kennzeichen kz. kontrollschild* pkw lkw auto fahrzeug* wagen lenker* motorrad moped traktor ${cars}`,
    ),
    id: 'plate-at-ch', // "VB-417 KD", "ZH 812 345"
  },
  { ...plate('fr', /[12]-[A-Z]{3}-\d{3}/u), id: 'plate-be' },
  {
    ...plate(
      'fr it',
      /[A-Z]{2} ?\d{1,3}[ '’.]?\d{3}|[A-HJ-NP-TV-Z]{2} ?\d{3} ?[A-HJ-NP-TV-Z]{2}|\d{2,4} ?[A-Z]{2,3} ?\d{2}/u,
      `plaque* immatricul* véhicule* voiture* scooter* camion* fourgon* conduct* targ* auto* macchina veicol* parcheggi* furgon* moto* guida* condott* ${cars}`,
    ),
    id: 'plate-near-car',
  },
  plate('en', /[A-Z]{2}\d{2} [A-Z]{3}/u),
  {
    ...plate('en', /(?!RFC|ISO|DIN|IEC|CVE)[A-Z]{2,3}[ -]?\d{3,4}/u, 'tag tags plate rego'),
    id: 'plate-en-abroad',
  },
  plate('fr', /[A-HJ-NP-TV-Z]{2}-\d{3}-[A-HJ-NP-TV-Z]{2}/u),
  plate('es', /[A-Z]{1,2}-\d{4}-[A-Z]{1,2}/u),
  plate(
    'es',
    /\d{4}[ -]?[BCDFGHJ-NPR-TV-Z]{3}|[A-Z]{1,2}-?\d{4}-?[A-Z]{1,2}|[A-Z]{2} ?\d{3} ?[A-Z]{2}|[A-Z]{3}[ -]?\d{2,3}(?:-?[A-Z]|-\d{2})?|[A-Z]{4}[ -]?\d{2}/u,
    'matrícula* patente* placa* dominio coche* auto automóvil* carro* moto* vehículo* furgoneta* camión* camioneta* remolque* turismo*',
  ),
  plate(
    'nl',
    /[A-Z\d]{1,3}-(?:\d{2,3}-[A-Z]{1,3}|[A-Z]{2,3}-(?:\d{1,2}|[A-Z]{1,2}))/u,
    'kenteken* auto* voertuig* motor* bus',
  ),
  plate(
    'pt',
    /\d{2}-(?:[A-Z]{2}-\d{2}|\d{2}-[A-Z]{2})|[A-Z]{2}-\d{2}-[A-Z]{2}|[A-Z]{3}[ -]?\d[A-Z\d]\d{2}/u,
    'matrícula* placa* carro* viatura* automóvel* carrinha* camião caminhão caminhonete veículo* moto*',
  ),
  plate('pl', /[A-Z]{2,3} ?\d[A-Z\d]{3,4}/u, 'rej* auto* samoch* pojazd* motocykl*'),
  plate('cs sk', /\d[A-Z]\d ?\d{4}|[A-Z]{2}-?\d{3}[A-Z]{2}/u, 'spz rz ečv auto* vozidl* vůz vozu'),
  plate('ru', /\d{3} ?[АВЕКМНОРСТУХ]{2} ?\d{2,3}(?<=(?<value>[АВЕКМНОРСТУХ] ?\d{3} ?[АВЕКМНОРСТУХ]{2} ?\d{2,3}))/u),
];

/** The check digit of postal services all over the world: "QB448120935BR". */
function isPostalItem(value: string): boolean {
  // The nine digits between the two pairs of letters; the pattern of the rule has made sure that
  // they are digits. Eight are weighed, and the ninth is the check digit.
  const digits = [...value.slice(2, 11)].map(Number);
  const sum = [8, 6, 4, 2, 3, 5, 9, 7].reduce((total, weight, i) => total + weight * digits[i]!, 0);
  // Runs from 1 to 11, so two results do not fit one digit: 10 is written as 0 and 11 as 5. For
  // "QB448120935BR" the sum is 198, which 11 divides, so control is 11 and the last digit has to
  // be 5, as it is.
  const control = 11 - (sum % 11);
  return digits[8] === (control === 10 ? 0 : control === 11 ? 5 : control);
}

/** All values begin with a digit, or with a few capitals and a digit. */
export const vehiclesAndParcels: readonly Rule[] = [
  ...plates,
  { id: 'postal-item', label: 'private_id', pattern: /[A-Z]{2}\d{9}[A-Z]{2}/u, check: isPostalItem, confidence: 0.9 },
  {
    id: 'registered-letter-fr',
    label: 'private_id',
    pattern: /[12][A-Z] ?\d{3} ?\d{3} ?\d{4} ?\d/u,
    languages: ['fr'],
    confidence: 0.9,
  },
  { id: 'parcel-ups', label: 'private_id', pattern: /1Z[\dA-Z]{16}/u, confidence: 0.95 },
];

/**
 * Up to four capitals, a digit and at least seven more signs, with single spaces or hyphens
 * between: "12345678" is long enough, "1234567" is not. Many other numbers look the same, so the
 * rule depends on the words in after.
 */
export const labelledParcels: readonly Rule[] = [
  {
    id: 'parcel',
    label: 'private_id',
    pattern: /[A-Z]{0,4}\d(?:[ -]?[A-Z\d]){7,30}/u,
    after: parcelWords,
    confidence: 0.88,
  },
];
