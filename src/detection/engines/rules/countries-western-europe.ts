/*
 * Gathers number rules for France, Belgium, Spain, Italy, the Netherlands and Portugal, and two
 * for Quebec, which are limited to French text. The constants are named after languages, so a
 * rule's place in a list does not limit where it applies; only its own languages field states
 * that. Validated or unmistakable shapes stand alone, and the rest carry near words, after words
 * or a language. Some shapes are listed twice with different evidence and a confidence to match.
 */
import { stdnum } from 'stdnum';
import { luhn, valid } from '../number-checks';
import type { Rule } from './rule';

/**
 * Validators by country, taken from stdnum. Belgium is used in the French list, as its rules sit
 * there.
 */
const { BE, ES, FR, IT, NL, PT } = stdnum;

/**
 * The social security number adds up to 15 digits, and its department may be 2A or 2B for Corsica.
 * fr-company takes nine digits, or 14 with the number of the establishment, and luhn serves both
 * lengths. The two Belgian person rules pass the national and the bis validator: with dots and
 * hyphen the number stands alone, as 11 bare digits it needs near words.
 */
const french: readonly Rule[] = [
  {
    id: 'fr-case',
    label: 'private_id',
    pattern: /\d{2}\/\d{5}/u,
    near: ['n°', 'rg', 'arrêt', 'pourvoi'],
    languages: ['fr'],
    confidence: 0.85,
  },
  {
    id: 'fr-social-security',
    label: 'private_id',
    pattern: /[12] ?\d{2} ?(?:0[1-9]|[1-9]\d) ?(?:\d{2}|2[AB]) ?\d{3} ?\d{3} ?\/? ?\d{2}/u,
    check: valid(FR!.nir!),
    confidence: 0.97,
  },
  {
    id: 'fr-company',
    label: 'private_id',
    pattern: /\d{3} ?\d{3} ?\d{3}(?: ?\d{5})?/u,
    check: luhn,
    near: ['siren', 'siret', 'rcs', 'immatriculé*', 'registre du commerce', 'r.c.s.'],
    confidence: 0.95,
  },
  {
    id: 'fr-tax-number',
    label: 'private_id',
    pattern: /[0-3]\d ?\d{2} ?\d{3} ?\d{3} ?\d{3}/u,
    near: ['fiscal*', 'spi', 'impôt*'],
    confidence: 0.9,
  },
  {
    id: 'fr-id-card',
    label: 'private_id',
    pattern: /\d{12}|[A-Z0-9]{9}/u,
    // The second alternative would also fit a heading of nine capitals, so two digits are
    // required: "NATIONALE" is refused and "A12BCDEFG" passes. Twelve digits always do.
    check: (value) => /\d.*\d/.test(value),
    near: ['cni', "carte d'identité", "carte nationale d'identité", 'pièce d’identité', "pièce d'identité"],
    confidence: 0.85,
  },
  {
    id: 'be-national',
    label: 'private_id',
    pattern: /\d{2}\.\d{2}\.\d{2}-\d{3}\.\d{2}/u,
    check: valid(BE!.nn!, BE!.bis!),
    confidence: 0.97,
  },
  {
    id: 'be-national-plain',
    label: 'private_id',
    pattern: /\d{11}/u,
    check: valid(BE!.nn!, BE!.bis!),
    near: ['registre national', 'rijksregister*', 'niss', 'insz', 'n.n.', 'nrn'],
    confidence: 0.95,
  },
  {
    id: 'be-company',
    label: 'private_id',
    pattern: /(?:BE ?)?[01]\d{3}\.?\d{3}\.?\d{3}/u,
    check: valid(BE!.vat!),
    near: ['bce', 'kbo', 'tva', 'btw', 'ondernemingsnummer', "numéro d'entreprise", 'rpm', 'rpr'],
    confidence: 0.95,
  },
];

/**
 * In iberian-council the group value holds the number without the prefix, "104.227" for "M.N.
 * 104.227", and stays unset for the form with a letter at both ends. es-dni-after-word has no
 * check, so its pattern is stricter about layout: \1 repeats the first separator, which accepts
 * "12.345.678-Z" and refuses "12.345 678-Z". The two company rules share pattern and check; near
 * words earn 0.95, Spanish text alone 0.85.
 */
const spanish: readonly Rule[] = [
  {
    id: 'es-dni',
    label: 'private_id',
    pattern: /\d{2}\.\d{3}\.\d{3} ?-? ?[A-Z]|\d{8}-[A-Z]|[XYZ]-?\d{7}-?[A-Z]/u,
    check: valid(ES!.dni!, ES!.nie!),
    confidence: 0.95,
  },
  {
    id: 'iberian-council', // "OM 51907", "M.N. 104.227": how doctors, nurses and lawyers are registered
    label: 'private_id',
    pattern:
      /(?:OMD?|OE|OPP|OF|M\.?N\.?|M\.?P\.?|RM|T\.?P\.?)(?: n\.?º)? (?<value>\d{1,3}(?:[.-]?\d{2,4}){1,3})|[A-Z]-\d{5}-[A-Z]/u,
    languages: ['es', 'pt'],
    confidence: 0.8,
  },
  {
    id: 'es-dni-plain',
    label: 'private_id',
    pattern: /\d{8} ?[A-Z]|\d{8}[a-z]|[xyz]\d{7}[a-z]/u,
    check: valid(ES!.dni!, ES!.nie!),
    languages: ['es'],
    confidence: 0.93,
  },
  {
    id: 'es-dni-near',
    label: 'private_id',
    pattern: /\d{8} ?[A-Z]/u,
    check: valid(ES!.dni!),
    near: ['dni', 'd.n.i.', 'nif', 'n.i.f.', 'documento'],
    confidence: 0.95,
  },
  {
    id: 'es-dni-after-word', // its letter may be misread
    label: 'private_id',
    pattern: /\d{2}([. ]?)\d{3}\1\d{3} ?-? ?[A-Z]|[XYZ][ -]?\d{7}[ -]?[A-Z]/u,
    after: ['dni', 'd.n.i.', 'nif', 'n.i.f.', 'nie', 'n.i.e.'],
    languages: ['es'],
    confidence: 0.95,
  },
  {
    id: 'es-company',
    label: 'private_id',
    pattern: /[ABCDEFGHJNPQRSUVW]-?\d{7}-?[0-9A-J]/u,
    check: valid(ES!.cif!),
    near: ['cif', 'c.i.f.', 'nif', 'n.i.f.', 'vat'],
    confidence: 0.95,
  },
  {
    // "Reformas Arrazola S.L. (B89069660)"
    id: 'es-company-written',
    label: 'private_id',
    pattern: /[ABCDEFGHJNPQRSUVW]-?\d{7}-?[0-9A-J]/u,
    check: valid(ES!.cif!),
    languages: ['es'],
    confidence: 0.85,
  },
  {
    id: 'es-social-security',
    label: 'private_id',
    pattern: /\d{2}[ /-]?\d{7,8}[ /-]?\d{2}/u,
    check: valid(ES!.nss!),
    near: ['seguridad social', 'nss', 's.s.', 'naf', 'afiliación'],
    confidence: 0.95,
  },
];

const italian: readonly Rule[] = [
  {
    id: 'it-tax-code',
    label: 'private_id',
    pattern: /[A-Z]{6} ?[0-9LMNPQRSTUV]{2} ?[ABCDEHLMPRST][0-9LMNPQRSTUV]{2} ?[A-Z][0-9LMNPQRSTUV]{3} ?[A-Z]/u,
    check: valid(IT!.codicefiscale!),
    confidence: 0.98,
  },
  {
    id: 'qc-health',
    label: 'private_id',
    pattern: /[A-Z]{4} ?\d{4} ?\d{4}/u,
    near: ['nam', 'ramq', 'assurance maladie'],
    languages: ['fr'],
    confidence: 0.9,
  },
  {
    id: 'qc-court',
    label: 'private_id',
    pattern: /\d{3}-\d{2}-\d{6}-\d{3}/u,
    languages: ['fr'],
    confidence: 0.9,
  },
  {
    id: 'it-tax-code-misread', // nothing else looks so
    label: 'private_id',
    pattern: /[A-Z]{6}\d{2}[ABCDEHLMPRST]\d{2}[A-Z]\d{3}[A-Z]/u,
    languages: ['it'],
    confidence: 0.9,
  },
  {
    id: 'it-vat',
    label: 'private_id',
    pattern: /(?:IT ?)?\d{11}/u,
    check: valid(IT!.iva!),
    near: ['p. iva', 'p.iva', 'p.i.', 'partita iva', 'codice fiscale', 'c.f.', 'cf', 'vat', 'registro imprese'],
    confidence: 0.95,
  },
  {
    id: 'it-id-card',
    label: 'private_id',
    pattern: /C[A-Z]\d{5}[A-Z]{2}|[A-Z]{2} ?\d{7}/u,
    near: ["carta d'identità", 'carta di identità', 'c.i.', 'cie', 'documento'],
    confidence: 0.9,
  },
  {
    id: 'it-case',
    label: 'private_id',
    pattern: /\d{1,6}\/\d{2,4}(?= ?R\. ?G\.)/u,
    confidence: 0.9,
  },
  { id: 'it-health-card', label: 'private_id', pattern: /80380\d{15}/u, check: luhn, confidence: 0.95 },
];

/**
 * nl-parcel matches the digits first and then looks back, so for "sectie B, nummer 1234" the match
 * is "1234" while value holds the whole phrase. nl-bsn allows three ways of grouping nine digits,
 * all put through the same validator. nl-vat needs neither a check nor near words, since NL in
 * front and a B before the last two digits mark it.
 */
const dutch: readonly Rule[] = [
  {
    id: 'nl-parcel',
    label: 'private_id',
    pattern: /\d{1,5}(?<=(?<value>sectie [A-Z]{1,2},? (?:nummer|nr\.?|no\.?) \d{1,5}))/u,
    languages: ['nl'],
    confidence: 0.9,
  },
  {
    id: 'nl-case', // "11482093 \\ CV EXPL 25-1877", "C/08/311204 / HA ZA 25-118"
    label: 'private_id',
    pattern: /(?:C\/\d{2}\/)?\d{6,8} ?[\\/] ?(?:[A-Z]{1,5} ){1,3}\d{2}[-/]\d{1,5}/u,
    confidence: 0.9,
  },
  {
    id: 'nl-bsn',
    label: 'private_id',
    pattern: /\d{9}|\d{4}[. ]\d{2}[. ]\d{3}|\d{3}[. ]\d{3}[. ]\d{3}/u,
    check: valid(NL!.bsn!),
    near: ['bsn', 'burgerservicenummer', 'sofinummer', 'sofi', 'rsin'],
    confidence: 0.95,
  },
  { id: 'nl-vat', label: 'private_id', pattern: /NL ?\d{9}B\d{2}/u, confidence: 0.95 },
  {
    id: 'nl-company',
    label: 'private_id',
    pattern: /\d{8}/u,
    near: ['kvk', 'k.v.k.', 'kamer van koophandel', 'handelsregister'],
    confidence: 0.9,
  },
  {
    id: 'nl-document',
    label: 'private_id',
    pattern: /[A-NP-Z]{2}[A-NP-Z0-9]{6}\d/u,
    near: ['paspoort*', 'identiteitskaart', 'documentnummer', 'id-kaart'],
    confidence: 0.9,
  },
];

/**
 * The tax number is validated, yet nine digits are common enough to need near words as well.
 * pt-citizen-number takes the eight digits with or without a ninth behind a blank and, like
 * pt-social-security, has no check, so both stay at 0.9.
 */
const portuguese: readonly Rule[] = [
  {
    id: 'pt-tax-number',
    label: 'private_id',
    pattern: /(?:PT ?)?\d{3} ?\d{3} ?\d{3}/u,
    check: valid(PT!.nif!),
    near: ['nif', 'nipc', 'contribuinte', 'n.i.f.', 'pessoa coletiva'],
    confidence: 0.95,
  },
  {
    id: 'pt-citizen-card',
    label: 'private_id',
    pattern: /\d{8} ?\d ?[A-Z0-9]{2}\d/u,
    // The pattern lets the two characters before the last be digits, so 12 plain digits would fit
    // it. The letter test comes first and refuses "123456789012" without calling the validator.
    check: (value) => /[A-Z]/.test(value) && valid(PT!.cc!)(value),
    confidence: 0.95,
  },
  {
    id: 'pt-citizen-number',
    label: 'private_id',
    pattern: /\d{8}(?: \d)?/u,
    near: ['cartão de cidadão', 'bilhete de identidade', 'identificação civil', 'cc n.º'],
    confidence: 0.9,
  },
  {
    id: 'pt-social-security',
    label: 'private_id',
    pattern: /[12]\d{10}/u,
    near: ['niss', 'segurança social'],
    confidence: 0.9,
  },
];

/**
 * Importers get one flat list, so ids should stay distinct across the five groups and not just
 * within one.
 */
export const westernEurope: readonly Rule[] = [...french, ...spanish, ...italian, ...dutch, ...portuguese];
