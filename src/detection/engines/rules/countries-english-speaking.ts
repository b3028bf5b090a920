/*
 * Lists number rules for the United States, Britain, Ireland, Canada, Australia, New Zealand,
 * South Africa and India, with British bank details and court dockets among them. Several numbers
 * appear twice: a strict form that stands by its punctuation or checksum, and a looser one that is
 * accepted because of near words. When one of such a pair is changed, the other usually still
 * covers part of the same text. Three regional lists are merged into a single export.
 */
import { stdnum } from 'stdnum';
import { luhn, nhsNumber, valid } from '../number-checks';
import type { Rule } from './rule';

/**
 * stdnum groups its validators by country code, and they are picked out here by name.
 */
const { AU, CA, GB, IE, IN, NZ, US, ZA } = stdnum;

/**
 * us-ssn wants hyphens and a valid number. us-ssn-near also takes blanks or no separator and has
 * no check: its words include "itin", and those numbers start with 9, a range that Social Security
 * numbers do not use. A Medicare number is 11 characters with optional hyphens, and its letters
 * leave out B, I, L, O, S and Z.
 */
const unitedStates: readonly Rule[] = [
  { id: 'us-ssn', label: 'private_id', pattern: /\d{3}-\d{2}-\d{4}/u, check: valid(US!.ssn!), confidence: 0.92 },
  {
    id: 'us-ssn-near',
    label: 'private_id',
    pattern: /\d{3}(?: ?- ?| )?\d{2}(?: ?- ?| )?\d{4}/u,
    near: ['ssn', 'social security', 'soc. sec.', 'itin', 'taxpayer'],
    confidence: 0.95,
  },
  {
    id: 'us-employer',
    label: 'private_id',
    pattern: /\d{2}-\d{7}/u,
    near: ['ein', 'employer identification', 'fein', 'tax id', 'irs'],
    confidence: 0.92,
  },
  {
    id: 'us-medicare',
    label: 'private_id',
    pattern:
      /[1-9][AC-HJKMNP-RT-Y][AC-HJKMNP-RT-Y0-9]\d-?[AC-HJKMNP-RT-Y][AC-HJKMNP-RT-Y0-9]\d-?[AC-HJKMNP-RT-Y]{2}\d{2}/u,
    confidence: 0.93,
  },
  {
    id: 'us-npi',
    label: 'private_id',
    pattern: /[12]\d{9}/u,
    // The check digit of an NPI is computed with 80840 in front of the ten digits. For 1234567893
    // the Luhn sum is 70 with the prefix, which passes, but 46 without it, which would refuse a
    // valid number.
    check: (value) => luhn(`80840${value}`),
    near: ['npi', 'provider identifier'],
    confidence: 0.93,
  },
  { id: 'us-dea', label: 'private_id', pattern: /[A-Z][A-Z9]\d{7}/u, near: ['dea'], confidence: 0.93 },
  {
    id: 'us-driving-licence',
    label: 'private_id',
    pattern: /[A-Z]{0,2}\d{3}[A-Z0-9-]{3,14}/u,
    near: ["driver's license", 'drivers license', 'driver license', 'dl no', 'dl:', 'dl #'],
    confidence: 0.85,
  },
];

/**
 * Q is missing from the letters of the two validated National Insurance rules, so the printed
 * sample "QQ 12 34 56 C" is caught only by the near rule, which takes any two capitals and has no
 * check. In a driving licence the digit after the first may be 5 or 6, because the month is raised
 * by 50 for women. gb-sort-code-and-account refuses what could be a date: "12-03-24 12345678" is
 * left to the rule with near words, while "40-12-34 12345678" passes.
 */
const britainAndIreland: readonly Rule[] = [
  {
    id: 'gb-national-insurance',
    label: 'private_id',
    pattern: /[A-CEGHJ-PR-TW-Z][A-CEGHJ-NPR-TW-Z] \d{2} ?\d{2} ?\d{2} ?[A-D]/u,
    check: valid(GB!.nino!),
    confidence: 0.95,
  },
  {
    id: 'gb-national-insurance-joined',
    label: 'private_id',
    pattern: /[A-CEGHJ-PR-TW-Z][A-CEGHJ-NPR-TW-Z]\d{6}[A-D]/u,
    check: valid(GB!.nino!),
    languages: ['en'],
    confidence: 0.9,
  },
  {
    id: 'gb-nhs',
    label: 'private_id',
    pattern: /\d{3}[ -]?\d{3}[ -]?\d{4}/u,
    check: nhsNumber,
    near: ['nhs', 'chi'],
    confidence: 0.95,
  },
  {
    id: 'gb-taxpayer',
    label: 'private_id',
    pattern: /\d{5} ?\d{5}/u,
    check: valid(GB!.utr!),
    near: ['utr', 'taxpayer reference', 'self assessment', 'hmrc'],
    confidence: 0.95,
  },
  {
    id: 'gb-driving-licence',
    label: 'private_id',
    pattern: /[A-Z]{1,5}9{0,4}\d[0156]\d[0-3]\d{2}[A-Z9]{2}\d[A-Z]{2}/u,
    confidence: 0.93,
  },
  {
    id: 'gb-vat',
    label: 'private_id',
    pattern: /(?:GB ?)?\d{3} ?\d{4} ?\d{2}/u,
    check: valid(GB!.vat!),
    near: ['vat'],
    confidence: 0.95,
  },
  {
    id: 'gb-company',
    label: 'private_id',
    pattern: /(?:SC|NI|OC)?\d{6,8}/u,
    near: [
      'company no',
      'company number',
      'registered in england',
      'registered number',
      'companies house',
      'registered no',
      'registration number',
      'registration no',
    ],
    confidence: 0.85,
  },
  {
    id: 'gb-national-insurance-near', // forms print a number that nobody has: "QQ 12 34 56 C"
    label: 'private_id',
    pattern: /[A-Z]{2} ?\d{2} ?\d{2} ?\d{2} ?[A-D]/u,
    near: ['ni', 'ni number', 'nino', 'national insurance'],
    languages: ['en'],
    confidence: 0.9,
  },
  { id: 'gb-nhs-in-groups', label: 'private_id', pattern: /\d{3} \d{3} \d{4}/u, near: ['nhs'], confidence: 0.9 },
  {
    id: 'gb-prisoner',
    label: 'private_id',
    pattern: /[A-Z]\d{4}[A-Z]{2}/u,
    near: ['hmp', 'prison', 'prisoner', 'yoi'],
    confidence: 0.85,
  },
  {
    id: 'us-docket', // "25-DR-00881", "3:19-cr-00077"
    label: 'private_id',
    pattern: /(?:\d{2,4}-[A-Z]{2,3}|(?!CVE|RFC)[A-Z]{2,3}-(?:19|20)\d{2})-\d{4,7}|\d:\d{2}-(?:cr|cv|mj|bk)-\d{4,6}/u,
    languages: ['en'],
    confidence: 0.85,
  },
  { id: 'gb-crime', label: 'private_id', pattern: /\d{2}\*\d{5,7}/u, languages: ['en'], confidence: 0.85 },
  { id: 'gb-sort-code', label: 'account_number', pattern: /\d{2}-\d{2}-\d{2}/u, near: ['sort code'], confidence: 0.93 },
  {
    id: 'gb-sort-code-and-account-near',
    label: 'account_number',
    pattern: /\d{2}-\d{2}-\d{2}[ ,/|]{1,3}\d{8}/u,
    near: ['pay', 'transfer', 'bank', 'refund', 'deposit', 'rent', 'bacs'],
    languages: ['en'],
    confidence: 0.9,
  },
  {
    id: 'gb-sort-code-and-account', // no day with a number behind it
    label: 'account_number',
    pattern: /(?![0-3]\d-[01]\d-)\d{2}-\d{2}-\d{2}[ ,/|]{1,3}\d{8}/u,
    languages: ['en'],
    confidence: 0.9,
  },
  {
    id: 'ie-pps',
    label: 'private_id',
    pattern: /\d{7}[A-W][A-IW]?/u,
    check: valid(IE!.pps!),
    near: ['pps', 'ppsn', 'personal public service'],
    confidence: 0.95,
  },
];

/**
 * Canadian, Australian and New Zealand numbers can all be nine digits, so near words such as
 * "sin", "tfn" and "ird" keep them apart. au-company covers an ABN of 11 digits and an ACN of
 * nine, hence its two validators, and tries the longer first. Aadhaar in groups of four needs no
 * near words but must use the same separator twice; 12 digits without a break need them.
 */
const elsewhere: readonly Rule[] = [
  {
    id: 'ca-social-insurance',
    label: 'private_id',
    pattern: /\d{3}[ -]?\d{3}[ -]?\d{3}/u,
    check: valid(CA!.sin!),
    near: ['sin', 'social insurance', 'nas', 'assurance sociale'],
    confidence: 0.95,
  },
  {
    id: 'au-tax-file',
    label: 'private_id',
    pattern: /\d{3} ?\d{3} ?\d{2,3}/u,
    check: valid(AU!.tfn!),
    near: ['tfn', 'tax file'],
    confidence: 0.95,
  },
  {
    id: 'au-company',
    label: 'private_id',
    pattern: /\d{2} ?\d{3} ?\d{3} ?\d{3}|\d{3} ?\d{3} ?\d{3}/u,
    check: valid(AU!.abn!, AU!.acn!),
    near: ['abn', 'acn'],
    confidence: 0.95,
  },
  {
    id: 'au-medicare',
    label: 'private_id',
    pattern: /[2-6]\d{3} ?\d{5} ?\d(?:[ /-]?\d)?/u,
    near: ['medicare'],
    confidence: 0.92,
  },
  {
    id: 'nz-tax',
    label: 'private_id',
    pattern: /\d{2,3}-?\d{3}-?\d{3}/u,
    check: valid(NZ!.ird!),
    near: ['ird'],
    confidence: 0.95,
  },
  {
    id: 'nz-health',
    label: 'private_id',
    pattern: /[A-HJ-NP-Z]{3}\d{4}/u,
    near: ['nhi', 'national health index'],
    confidence: 0.93,
  },
  {
    id: 'za-identity',
    label: 'private_id',
    pattern: /\d{6} ?\d{4} ?[01]\d{2}/u,
    check: valid(ZA!.idnr!),
    confidence: 0.9,
  },
  {
    id: 'in-aadhaar',
    label: 'private_id',
    pattern: /[2-9]\d{3} \d{4} \d{4}|[2-9]\d{3}-\d{4}-\d{4}/u,
    check: valid(IN!.aadhaar!),
    confidence: 0.9,
  },
  {
    id: 'in-aadhaar-near',
    label: 'private_id',
    pattern: /[2-9]\d{11}/u,
    check: valid(IN!.aadhaar!),
    near: ['aadhaar', 'aadhar', 'uidai', 'uid'],
    confidence: 0.95,
  },
  {
    id: 'in-tax',
    label: 'private_id',
    pattern: /[A-Z]{3}[ABCFGHLJPT][A-Z]\d{4}[A-Z]/u,
    check: valid(IN!.pan!),
    confidence: 0.92,
  },
];

/**
 * The lists are joined in the order written, with the ids and confidences of the rules untouched.
 */
export const englishSpeaking: readonly Rule[] = [...unitedStates, ...britainAndIreland, ...elsewhere];
