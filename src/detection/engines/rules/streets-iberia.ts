import { endingIn } from './look-back';
import type { Rule } from './rule';
import { street } from './streets';

/* Addresses of Spain, Portugal and Latin America: the street, the number, and then a long tail of floor, flat, block and district. */

const word = "(?:\\p{L}[\\p{L}\\p{M}.'’ºª-]{0,24}|\\d{1,2}(?= de ))";
const capital = "\\p{Lu}[\\p{L}\\p{M}'’-]{1,24}";
const place = `${capital}(?:[ -](?:(?:d[aeo]s?|del|de l[ao]s?|l[ao]s?|y|e) )?${capital}){0,3}`;
/** Where a line, a column or a sentence ends. */
const itemEnd = '(?=[ \\t]*(?:[;)|\\n]| {2}|\\.(?:\\s|$)|$))';
const code = '["“]?(?:\\d{1,4}[A-Za-z]?|[A-Z]\\d{0,2})["”]?(?![\\p{L}\\d])';
const numberSign = '(?:[Nn]\\.?[º°o]s?\\.?|[Nn]r[oº]?\\.?|[Nn][úu]m\\.?|número|#|km\\.?) ?';

/** "Calle Mayor 3, 2º B, 28013 Madrid": a street of one of the `kinds`, and what may stand behind its number. */
const streetWith = (language: string, kinds: string, behind: readonly string[], postcode: string): Rule =>
  street(
    language,
    `(?:${kinds})(?<=(?<![\\p{L}.])(?:${kinds}))(?: |(?<=[./]))(?:${word} ){0,6}?(?:${capital}|[A-Z]-?\\d{1,4}),? ` +
      `(?:km\\.? ?\\d{1,3}[.,]\\d{1,3}(?!\\d)|(?:${numberSign})?\\d{1,5}(?: ?[/-] ?\\d{1,4}|[ -]?[A-Z](?!\\p{L})|[a-z](?!\\p{L}))?(?![\\p{L}\\d]|[.,:]\\d)|[Ss]/[Nn]\\.?[º°]?|${behind[1]})` +
      `(?:(?:,| -)? ?(?:${behind.join('|')})){0,6}` +
      `(?: (?:de|en|em) ${place}(?: ?\\(${place}\\))?)?` +
      `(?:(?:(?:,| -) ?${place}){1,3} ?[/,-] ?[A-Z]{2}(?!\\p{L}))?` +
      `(?:(?:,| -)? {0,2}${postcode}(?: ${place})?)?` +
      `(?:(?:(?:,| -|/) ?${place}){1,2}(?:[/-][A-Z]{2}| ?\\(${place}\\))?${itemEnd})?`,
  );

const floor =
  '\\d{1,2} ?\\.?[ºª°](?:[ .-]{0,2}(?:["“]?[A-F]["”]?|[Ii]zqda?|[Ii]zq|[Dd]cha|[Dd]t[oa]|[Ee]sq|[Ff]te|[Dd]ireito|[Ee]squerdo|\\d{1,2}[ªº]?)(?!\\p{L})\\.?)?';

const unit = `(?:[Pp]iso|[Pp]uerta|[Pp]t[ao]\\.?|[Ee]sc(?:alera|\\.)?|[Bb]loque|[Bb]lq?\\.|[Pp]ortal|[Ll]ocal|[Ii]nt(?:erior|\\.)?|[Dd]e?pt[oa]\\.?|[Dd]epartamento|[Aa]pto\\.?|[Aa]partamento|[Oo]f(?:icina|\\.)|[Tt]orre|[Cc]asa|[Ll]ote|[Mm]anzana|[Mm]z\\.?|[Uu]nidad|[Bb]uzón|[Ee]tapa|[Nn]ave|[Ee]dificio|[Ee]dif\\.) ${code}`;

export const iberianStreets: readonly Rule[] = [
  streetWith(
    'es',
    '[Cc]alle|CALLE|Gran(?= Vía)|[Cc]/|C\\.|[Cc]l\\.|[Aa]ven?ida|AVENIDA|[Aa]vd?a?\\.|AVD?A?\\.|[Aa]vda|Av|[Pp]aseo|[Pp]º|[Pp]laza|PLAZA|[Pp]l?za\\.|[Cc]amino|[Cc]tra\\.|[Cc]arretera|[Rr]onda|[Uu]rb\\.|[Tt]ravesía|[Gg]lorieta|[Cc]uesta|[Cc]allejón|[Cc]allejuela|[Pp]asaje|PASAJE|[Pp]s?je\\.|[Cc]arrer|[Rr]úa|[Bb]oulevard|[Bb]ulevar|[Bb]lvd?\\.|[Bb]v\\.|[Cc]alzada|[Cc]alz\\.|[Pp]rivada|[Pp]riv\\.|[Cc]errada|[Pp]rol(?:ongación|\\.)|[Rr]etorno|[Cc]osta(?:nera|nilla)|[Mm]anzana|[Pp]artida|[Vv]ía|[Pp]olígono|[Pp]ol\\.',
    [
      floor,
      unit,
      '(?:P\\.?B\\.?(?: ["“]?[A-Z]["”]?)?|planta baja|bajos?|ático|entlo\\.?|entresuelo|principal|pral\\.?|fondo|frente|izqda|izq|dcha)(?!\\p{L})\\.?(?: [A-D](?!\\p{L}))?',
      `(?:[Cc]ol(?:onia|\\.)|[Bb]arrio|B[º°]|[Uu]rb(?:anización|\\.)|[Ff]racc(?:ionamiento|\\.)|[Ss]ector|[Vv]illa|[Cc]omuna(?: de)?|[Pp]ol(?:ígono|\\.)(?: [Ii]nd(?:ustrial|\\.))?|[Cc]onjunto|[Dd]elegación) ${place}`,
    ],
    '(?:C\\.?P\\.?:? ?)?\\d{4,5}(?!\\d),?',
  ),
  streetWith(
    'pt',
    '[Rr]ua|RUA|R\\.|[Aa]venida|AVENIDA|[Aa]v\\.|AV\\.|Av|[Pp]raça|[Pp]raceta|[Pp]ç\\.ª?|[Pp]ct\\.ª?|[Tt]ravessa|[Tt]v?\\.|[Tt]rav\\.|[Ll]argo|[Ll]g\\.|[Ee]strada|[Ee]str?\\.|[Aa]lameda|[Aa]l\\.|[Bb]eco|[Cc]alçada|[Rr]odovia|[Vv]iela|[Ll]adeira|[Uu]rbanização|[Uu]rb\\.|[Qq]uinta|[Bb]airro|[Ll]ugar|[Cc]olônia|[Ss]ervidão',
    [
      floor,
      `(?:[Aa]p(?:arta?mento|artº|t?º?)?(?:to)?\\.?|[Aa]ndar|[Ss]ala|[Bb]l(?:oco|\\.)?|[Cc]asa|[Cc]j\\.?|[Cc]onj(?:unto|\\.)|[Ll]oja|[Ll]ote|[Ll]t\\.?|[Qq]uadra|[Qq]d\\.?|[Tt]orre|[Pp]orta|[Ff]ração|[Ee]d(?:ifício|\\.)) ${code}`,
      'r/c(?: (?:[Ee]sq|[Dd]t[oº]|[Dd]ir)\\.?[º°]?| [A-D](?!\\p{L}))?|(?:fundos|frente|sobrado|cave|sobreloja|térreo)(?!\\p{L})',
      `(?:[Bb]airro|[Vv]ila|[Jj]d\\.|[Jj]ardim|[Uu]rb(?:anização|\\.)|[Pp]arque|[Ss]etor|[Cc]entro|[Dd]istrito|[Cc]ondomínio|[Rr]esidencial) ${place}|[Cc]entro(?!\\p{L})`,
    ],
    '(?:CEP:? ?)?(?:\\d{4,5}-\\d{3}|(?!19|20)\\d{4}(?= \\p{Lu})|\\d{2}\\.\\d{3}-\\d{3}),?',
  ),
  // "en Los Aromos 0562, Puente Alto", "Piso en Cerrillo Jaime, bloque 7, 3º izquierda"
  street(
    'es',
    endingIn(
      `(?<=(?<!\\p{L})(?:en|por) )(?:(?:L[oa]s?|El) )?${capital}(?: (?:(?:d[ae]l?|de l[ao]s?) )?${capital}){0,3}`,
      `(?:,? ${unit}|(?!(?: 19| 20)\\d{2}(?!\\d)) \\d{2,5}(?!\\d), ${place}${itemEnd})(?:,? (?:${unit}|${floor}))*`,
    ),
    'house-es',
  ),
  // "Carrera 15 # 82-30", "Calle 26 Sur No. 12-45, apto 302"
  street(
    'es',
    `(?:[Cc]alle|[Cc]ll?\\.?|CALLE|[Cc]arrera|CARRERA|[Cc]ra\\.?|CRA\\.?|[Kk]ra?\\.?|[Aa]venida|[Aa]v\\.?|[Tt]ransversal|[Tt]v\\.?|[Dd]iagonal|[Dd]g\\.?) ?\\d{1,3} ?[A-Z]?(?:(?: bis| BIS)? ?[A-Z]?)(?: (?:[Ss]ur|[Nn]orte|[Ee]ste|[Oo]este))? ?(?:#|[Nn][º°o]\\.?|[Nn]ro\\.?) ?\\d{1,3} ?[A-Z]?(?: ?- ?\\d{1,3})?(?: x \\d{1,3}[A-Z]?(?: y \\d{1,3}[A-Z]?)?)?(?:,? (?:${['[Aa]pto\\.?', '[Aa]partamento', '[Cc]asa', '[Tt]orre', '[Bb]loque', '[Ii]nt(?:erior|\\.)', '[Oo]f(?:icina|\\.)', '[Pp]iso', '[Ll]ocal'].join('|')}) ${code}){0,3}(?:,? [Bb]arrio ${place})?(?:, ${place}${itemEnd})?`,
    'street-grid-es',
  ),
];
