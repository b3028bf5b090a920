/*
 * Builds rules that mark company names in running text as private_org, from legal forms, trades,
 * family endings and scripts written without capitals. Many patterns are assembled once, on load,
 * from the word lists in legal-forms by companySource and endingIn, so an edit to those lists
 * changes the rules here. The entries of tradesBefore and familyOfFirm are joined into the source
 * unescaped and act as regex syntax. Rules that rest on weaker evidence carry a language list, a
 * cue word or a lower confidence.
 */
import { companySource, cyrillicCompanySource } from '../company-patterns';
import { ambiguousLegalForms, familyOfFirm, legalForms, trades, tradesBefore } from './legal-forms';
import { endingIn } from './look-back';
import type { Rule } from './rule';

/** "National Insurance", "Vascular Surgery" */
const noCompany =
  /^(?:(?:United|Kingdom|National|Social|Health|Travel|Car|Home|Life|Motor|Property|Medical|Dental|Liability|Indemnity|Professional|Public|Private|General|Central|World|West|East|North|South|Left|Right|Food|Blood|Power|Data|Quality|Contents|Buildings|Pet|Vascular|Plastic|Oral|Maxillofacial|Cardiac|Cardiothoracic|Orthopaedic|Orthopedic|Paediatric|Pediatric|Colorectal|Breast|Day|Eye|Spinal|Trauma|Heart|Hip|Knee|Emergency|Elective|New|Local|Community|Hospital|Judges?|Your|My|Our|Their|His|Her|Its|No|Any|All|Each|Every|Mechanical|Civil|Heavy|Light|and|or|of|&) ?)+\p{L}+$/u;

/** "Fa. Schlüssel-Noack" */
export const namedFirms: readonly Rule[] = [
  {
    id: 'firm',
    label: 'private_org',
    pattern: /(?<=\p{L}\.? )\p{Lu}[\p{L}\d&'’-]{1,30}(?: (?:(?:[&+]|und|en) )?\p{Lu}[\p{L}\d'’-]{1,30}){0,3}/u,
    after: ['firma', 'fa.'],
    languages: ['de', 'nl'],
    confidence: 0.8,
  },
];

/**
 * A key of ambiguousLegalForms becomes both the id suffix and the sole language of its rule: "de"
 * would give company-de for German text. In the Japanese, Chinese and Korean patterns the match
 * starts at the legal form, and a lookbehind then collects the name before it into the group
 * value. Chinese also demands a limited form or a partnership, so a bare 公司 is not enough. The
 * Korean name behind the form is lazy and stops before a particle: "주식회사 가나다는 " yields "주식회사 가나다".
 */
export const companies: readonly Rule[] = [
  { id: 'company', label: 'private_org', pattern: new RegExp(companySource(legalForms), 'u'), confidence: 0.88 },
  ...Object.entries(ambiguousLegalForms).map(
    ([language, forms]): Rule => ({
      id: `company-${language}`,
      label: 'private_org',
      pattern: new RegExp(companySource(forms), 'u'),
      languages: [language],
      confidence: 0.82,
    }),
  ),
  {
    id: 'company-trade',
    label: 'private_org',
    pattern: new RegExp(companySource(trades, ''), 'u'),
    languages: ['en'],
    // Refuses phrases made of listed general words plus one last word of letters. "National
    // Insurance" matches noCompany and is dropped, whereas "Northgate Surgery" is kept: "North" is
    // listed, but the rest, "gate Surgery", contains a space and so cannot be the last word. The
    // regex has no g flag, so test keeps no position between calls.
    check: (value) => !noCompany.test(value),
    confidence: 0.75,
  },
  {
    id: 'company-behind-trade', // "Zimmerei Overkamp"
    label: 'private_org',
    pattern: new RegExp(
      `(?:${tradesBefore.join('|')}) (?!(?:Mon|Diens|Donners|Frei|Sams|Sonn)tag|Mittwoch|Legale|Dentistico|Tecnico|Medico|Edile|Funebri|Médical|Dentaire)(?:(?:De|Het|Van|Zum|Zur|Am|du|de la|des|della?|dei) )?\\p{Lu}[\\p{L}'’-]{2,30}(?: (?:(?:[&+]|en|und|et|e) )?\\p{Lu}[\\p{L}-]{2,30}){0,2}`,
      'u',
    ),
    languages: ['de', 'nl', 'fr', 'it'],
    confidence: 0.75,
  },
  {
    id: 'company-of-family', // "Gipser Baumgartner + Söhne"
    label: 'private_org',
    pattern: new RegExp(
      endingIn(
        "(?<!\\p{L})(?:\\p{Lu}[\\p{L}'’-]{1,30} ){0,3}\\p{Lu}[\\p{L}'’-]{1,30}",
        ` [&+] (?:${familyOfFirm.join('|')})(?!\\p{L})\\.?`,
      ),
      'u',
    ),
    languages: ['de', 'nl', 'fr', 'it'],
    confidence: 0.82,
  },
  {
    id: 'company-french',
    label: 'private_org',
    pattern:
      /(?:SARL|SASU?|EURL|SCI|SELARL|SNC) \p{Lu}[\p{L}&'’.-]{1,30}(?: (?:(?:de|du|des|la|le|et|&) )?\p{Lu}[\p{L}&'’.-]{1,30}){0,3}/u,
    languages: ['fr'],
    confidence: 0.82,
  },
  { id: 'company-cyrillic', label: 'private_org', pattern: new RegExp(cyrillicCompanySource, 'u'), confidence: 0.88 },
  {
    id: 'company-japanese',
    label: 'private_org',
    pattern:
      /(?:株式会社|有限会社|合同会社|合資会社)(?:(?<=(?<value>(?:(?<!\p{L})\p{Script=Hiragana}{2,8})?[\p{Script=Han}\p{Script=Katakana}ーA-Za-z0-9&・]{2,20}(?:株式会社|有限会社|合同会社|合資会社)))|[\p{Script=Han}\p{Script=Katakana}ーA-Za-z0-9&・]{2,20})/u,
    languages: ['ja'],
    confidence: 0.85,
  },
  {
    id: 'company-chinese',
    label: 'private_org',
    pattern:
      /(?:公司|合伙企业)(?<=(?<value>[^\s\p{P}与和及由向被是的为于对从在了并跟給给與為於對從]{2,25}(?:股份有限|有限责任|有限責任|有限)?(?:公司|合伙企业)))(?<=有限公司|限责任公司|限責任公司|合伙企业)/u,
    languages: ['zh'],
    confidence: 0.85,
  },
  {
    id: 'company-korean',
    label: 'private_org',
    pattern:
      /(?:주식회사|유한회사|\(주\)|㈜)(?:(?<=(?<value>[\p{L}\p{N}&]{2,20} ?(?:주식회사|유한회사|\(주\)|㈜)))| ?[\p{L}\p{N}&]{2,20}?(?=[은는이가을를의과와에로]?(?:[\s,.)]|$)))/u,
    languages: ['ko'],
    confidence: 0.85,
  },
  {
    id: 'company-hebrew',
    label: 'private_org',
    pattern: new RegExp(endingIn(`(?<!\\p{L})(?:[\\p{Script=Hebrew}\\p{N}"'.&-]{2,20} ){1,3}`, 'בע["״]מ'), 'u'),
    confidence: 0.8,
  },
  {
    id: 'company-arabic',
    label: 'private_org',
    pattern: /شركة (?:[\p{Script=Arabic}&]{2,20} ){1,6}(?:المحدودة|ذ\.م\.م|ش\.م\.م|ش\.م\.ع|المساهمة)/u,
    confidence: 0.85,
  },
];
