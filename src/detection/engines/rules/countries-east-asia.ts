/*
 * Holds the number rules for China, Taiwan, Hong Kong, Japan and Korea in one flat list. Long or
 * oddly shaped numbers with a check, such as a Chinese identity number, stand without context,
 * while short runs of digits are tied to near words in the local script, sometimes with English
 * ones beside them. Passports, licences and bank accounts have no check here, so their near words
 * carry the decision.
 */
import { stdnum } from 'stdnum';
import { holdsDate, japaneseMyNumber, valid } from '../number-checks';
import type { Rule } from './rule';

/**
 * These are stdnum's validators by country code; a country absent there would make the module fail
 * on load.
 */
const { CN, HK, JP, KR, TW } = stdnum;

/**
 * The two Taiwanese person rules trade evidence: one accepts 1, 2, 8 or 9 as the second character
 * but needs near words, the other accepts only 1 or 2 and needs Chinese text. tw-company shares
 * the word 統一編號 with the first, and the leading letter tells them apart. Both Chinese numbers have
 * 18 characters, and the company number leaves out I, O, S, V and Z.
 */
export const eastAsia: readonly Rule[] = [
  {
    id: 'cn-person',
    label: 'private_id',
    pattern: /[1-8]\d{5}(?:19|20)\d{9}[\dXx]/u,
    check: valid(CN!.ric!),
    confidence: 0.98,
  },
  {
    id: 'cn-company',
    label: 'private_id',
    pattern: /[1-9A-HJ-NPQRTUWXY][0-9A-HJ-NPQRTUWXY]\d{6}[0-9A-HJ-NPQRTUWXY]{10}/u,
    check: valid(CN!.uscc!),
    confidence: 0.95,
  },
  {
    id: 'cn-passport',
    label: 'private_id',
    pattern: /[EG][A-Z0-9]\d{7}/u,
    near: ['护照', 'passport', '護照'],
    confidence: 0.93,
  },
  {
    id: 'tw-person',
    label: 'private_id',
    pattern: /[A-Z][1289]\d{8}/u,
    check: valid(TW!.natid!),
    near: ['身分證', '身份證', '統一編號', '國民', '居留證'],
    confidence: 0.95,
  },
  {
    id: 'tw-person-written',
    label: 'private_id',
    pattern: /[A-Z][12]\d{8}/u,
    check: valid(TW!.natid!),
    languages: ['zh'],
    confidence: 0.93,
  },
  {
    id: 'tw-company',
    label: 'private_id',
    pattern: /\d{8}/u,
    check: valid(TW!.ubn!),
    near: ['統一編號', '統編'],
    confidence: 0.95,
  },
  {
    id: 'hk-person',
    label: 'private_id',
    pattern: /[A-Z]{1,2}\d{6}\([0-9A]\)/u,
    check: valid(HK!.hkid!),
    confidence: 0.97,
  },
  {
    id: 'jp-my-number',
    label: 'private_id',
    pattern: /\d{4}[ -]?\d{4}[ -]?\d{4}/u,
    check: japaneseMyNumber,
    near: ['マイナンバー', '個人番号', 'my number'],
    confidence: 0.96,
  },
  {
    id: 'jp-company',
    label: 'private_id',
    pattern: /\d{13}|\d-\d{4}-\d{4}-\d{4}|T\d{13}/u,
    // An invoice registration number is the 13-digit company number behind a T, so
    // "T1234567890123" is validated as "1234567890123". The pattern allows at most one T, so
    // replacing the first is enough.
    check: (value) => valid(JP!.cn!)(value.replace('T', '')),
    near: ['法人番号', '登録番号', 'インボイス'],
    confidence: 0.95,
  },
  { id: 'jp-driving-licence', label: 'private_id', pattern: /\d{12}/u, near: ['免許証', '免許'], confidence: 0.92 },
  { id: 'jp-passport', label: 'private_id', pattern: /[A-Z]{2}\d{7}/u, near: ['パスポート', '旅券'], confidence: 0.93 },
  { id: 'jp-pension', label: 'private_id', pattern: /\d{4}-\d{6}/u, near: ['基礎年金番号', '年金'], confidence: 0.93 },
  { id: 'kr-person', label: 'private_id', pattern: /\d{6}-[0-9]\d{6}/u, check: holdsDate(), confidence: 0.95 },
  {
    id: 'kr-company',
    label: 'private_id',
    pattern: /\d{3}-\d{2}-\d{5}/u,
    check: valid(KR!.brn!),
    near: ['사업자등록번호', '사업자', '등록번호'],
    confidence: 0.95,
  },
  {
    id: 'kr-passport',
    label: 'private_id',
    pattern: /[MSRGD]\d{3}[A-Z0-9]\d{4}/u,
    near: ['여권', 'passport'],
    confidence: 0.93,
  },
  {
    id: 'kr-driving-licence',
    label: 'private_id',
    pattern: /\d{2}-\d{2}-\d{6}-\d{2}/u,
    near: ['운전면허', '면허'],
    confidence: 0.95,
  },
  {
    id: 'kr-account',
    label: 'account_number',
    pattern: /[1-9]\d{1,5}-\d{2,6}-\d{2,8}(?:-\d{1,3})?/u,
    near: ['계좌*', '은행', '입금'],
    confidence: 0.9,
  },
];
