/*
 * Proposes people's names in Japanese text with points for each, and decides which of them are
 * refused as words. Listed surnames and given names are joined across an optional space and their
 * points add up; names in no list get few points, so they depend on a label, a title or a reading
 * beside them. The usual given signs and the prefix tables are computed from the lists at load.
 * The sticky patterns are shared and go through `matchAt`, which sets their position first.
 */
import { beginsLike } from '../../begins-like';
import type { Range } from '../../ranges';
import { wordSet } from '../../word-set';
import { alsoGivenNames, alsoSurnames, foreignNames, givenNames, surnames } from './lists/japanese';
import type { NameScript, ScoredName } from './name-script';
import { Signs } from './signs';
import { isOneWord, wordBorders } from './word-borders';

/** Who has a title, but no name: "お客様", "皆さん". */
const nobody = wordSet(`
  客 皆 神 奥 母 父 祖父 祖母 姉 兄 爺 婆 娘 息子 孫 患者 業者 店員 店長 大家 運転手 医者 看護師 先生 担当 担当者 各位 貴 貴社 御社 弊社 会員 利用者 仏 王 嫁 旦那 子供 子 友達 相手 職人 弟子 兄弟 親 隣 多 同 某 両 諸 一
  仕 模 有 何 赤 妹 弟 甥 姪 叔父 叔母 孫娘 坊 主婦 本人 社員 学生 生徒 みな おば おじ おかあ おとう おねえ おにい おばあ おじい ばあ じい あか おまわり ユーザー ユーザ メンバー スタッフ オーナー ドライバー メーカー パパ ママ
`);

const relatives = `
  同僚 上司 部下 友人 親友 知人 隣人 親父 妻 夫 主人 長男 次男 三男 長女 次女 三女 母 父 兄 弟 姉 妹 祖父 祖母 叔父 叔母 伯父 伯母 息子 娘 孫 甥 姪 先代 後任 前任 婚約者 彼氏 彼女 後輩 先輩 同級生 弟子 新人 担当
`;
const professions = `
  患者 被告 被告人 原告 被害者 加害者 目撃者 証人 弁護士 弁護人 医師 主治医 看護師 薬剤師 担当者 担当医 担任 代表者 代表取締役 取締役 社長 部長 課長 係長 主任 店長 院長 校長 教頭 園長 所長 会長 理事長 理事 監事 教授 准教授 講師 裁判官 裁判長
  検察官 書記官 巡査 巡査部長 警部 警部補 警察官 記者 聞き手 話し手 保護者 相続人 被相続人 依頼人 代理人 訴訟代理人 賃貸人 賃借人 貸主 借主 売主 買主 連帯保証人 保証人 申立人 相手方 議長 書記 司会 幹事 執刀医 研修医 技師 理学療法士
  作業療法士 保健師 助産師 介護士 ヘルパー ケアマネ ケアマネジャー 営業 受付 大工 運転手 監督 コーチ
`;
const fields = `
  氏名 名前 お名前 担当 記入者 記録者 記録 作成者 作成 報告者 報告 署名 申請者 申込者 契約者 名義人 口座名義 名義 代表 参加者 出席者 出席 参加 欠席 欠席者 同行者 紹介者 宛先 差出人 送信者 受信者 受取人 送り主 届け先 緊急連絡先 姓名 フリガナ
  ふりがな お客様 確認者 承認者 立会人 続柄
`;

/**
 * The company forms with -6 only lower the sum, by as much as a sure surname and given name of 3
 * points each bring. Negative points in `behind` work differently: there `isWord` refuses the name
 * outright.
 */
const before = new Signs(
  [5, fields, ':'],
  [5, '~者 ~人 ~員 ~師 ~士 ~医', ':'],
  [3.5, '~者 ~人 ~員 ~師 ~士 ~医 当直 見習い 新入り 助手'],
  [3.5, '~者 ~人 ~員 ~師 ~士 ~医', 'の'],
  [0, '両者の 前者の 後者の 二人の 一人の 個人の 本人の 他人の'],
  [4, '氏名 お名前 担当 名義 口座名義 フリガナ ふりがな 差出人 宛先 宛名 署名 代表', '_'],
  [4, professions],
  [4, `${professions} ${relatives}`, ':'],
  [4, `${professions} ${relatives}`, 'の'],
  [3, '名前は 名は 氏名は'],
  [-6, '株式会社 有限会社 合同会社 医療法人 学校法人 社団法人 財団法人'],
);

const behind = new Signs(
  [6, 'さん 様 くん ちゃん 君 氏 おじさん おばさん おじいちゃん おばあちゃん おじいさん おばあさん 兄さん 姉さん'],
  [
    5,
    `
    殿 先生 選手 容疑者 被告 被告人 弁護士 医師 看護師 教授 准教授 講師 社長 部長 課長 係長 主任 店長 院長 校長 園長 所長 会長 次長 室長 支店長 工場長 監督 巡査 警部 裁判官 検事 議員 夫妻 師長 技師 棟梁 主事 専務 常務
    `,
  ],
  [1, `は が と も を に へ の や ら から まで より 、 。 , . ( ) 「 」 / ⏎ です`],
  [-6, 'する した して し さ でき すれ 化 者 的 中 用 後 前 時 様子 様式 様々 氏名 君主 殿堂'],
  [
    -6,
    `
    市 区 町 村 県 郡 駅 川 山 島 寺 神社 通り 街道 橋 港 湖 温泉 空港 大学 高校 中学 小学校 病院 医院 クリニック 歯科 商店 商会 商事 工業 産業 建設 電機 製作所 銀行 証券 株式会社 有限会社 工務店 酒造 支店 本店 営業所 事務所 地区 地方 丁目 番地 団地 ビル 公園 不動産 家
    `,
  ],
);

const isBorder = wordBorders('ja');
const han = /[\p{Script=Han}々ヶ]/u;
const hanRun = /[\p{Script=Han}々ヶ]{1,4}/uy;
const hiragana = /\p{Script=Hiragana}/u;
const hiraganaRun = /\p{Script=Hiragana}{2,6}/uy;
const kana = /[ァ-ヺー]/;
const foreignName = /[ァ-ヺー]{2,12}(?:[・=][ァ-ヺー]{1,12}){0,4}/y;
/** As banks write it: "シミズ ゲンイチロウ" */
const kanaPair = /[ァ-ヺー]{2,8} [ァ-ヺー]{2,8}(?![ァ-ヺー・ ])/y;
/** The "とも子" of "村上 とも子" */
const mixedGiven =
  /(?=\p{Script=Han}?\p{Script=Hiragana})[\p{Script=Han}\p{Script=Hiragana}]{2,4}(?![\p{Script=Han}\p{Script=Hiragana}])/uy;
/** The "こころ" of "薬袋 こころ(みない こころ)" */
const givenWithReading = /[\p{Script=Han}\p{Script=Hiragana}]{1,4}(?= ?\([ぁ-ゖ]{1,8} [ぁ-ゖ]{1,8}\))/uy;
/**
 * Limits the lists as well: `finderOf` compares at most four letters, so a longer entry would
 * never be found.
 */
const longestPart = 4;

/**
 * Names of one letter are left out, or the finder would try every place with such a letter. They
 * can still be found at line starts and beside labels and titles.
 */
const startsName = beginsLike([...surnames, ...alsoSurnames, ...givenNames].filter(({ length }) => length > 1));

/** What many given names are made of. */
const givenSigns = new Set<string>();
const signCounts = new Map<string, number>();
// Hiragana is dropped before counting, and a sign joins the set at its sixth occurrence.
// Occurrences are counted, not names.
for (const sign of [...givenNames].join('').replace(/\p{Script=Hiragana}/gu, '')) {
  signCounts.set(sign, (signCounts.get(sign) ?? 0) + 1);
  if (signCounts.get(sign)! > 5) givenSigns.add(sign);
}

/** Three points for a name that is nothing else, fewer for one that is a word too, has a single letter or stands in kana. */
function pointsIn(sure: ReadonlySet<string>, other: ReadonlySet<string>): ReadonlyMap<string, number> {
  const isShort = (name: string) => name.length === 1 || /^\p{Script=Hiragana}/u.test(name);
  const points = new Map<string, number>();
  // The sure names come second and overwrite these, so a name in both lists gets the higher
  // points.
  for (const name of other) points.set(name, isShort(name) ? 1 : 2);
  for (const name of sure) points.set(name, isShort(name) ? 2 : 3);
  return points;
}

/** Makes what finds the names of a list that begin at a place. Quick where there is none. */
function finderOf(names: ReadonlyMap<string, number>) {
  const mayBegin = beginsLike(names.keys());
  return function* (text: string, start: number): Generator<ScoredName> {
    if (!mayBegin(text, start)) return;
    for (let end = start + 1; end <= Math.min(text.length, start + longestPart); end++) {
      const points = names.get(text.slice(start, end));
      if (points) yield { start, end, points };
    }
  };
}
const surnamesAt = finderOf(pointsIn(surnames, alsoSurnames));
const givenPoints = pointsIn(givenNames, alsoGivenNames);
const givenNamesAt = finderOf(givenPoints);

/** A name that is nothing else needs only a comma or the like behind it. */
const withSureness = (name: ScoredName): ScoredName => (name.points === 3 ? { ...name, points: 5 } : name);

/**
 * Returns an empty string where nothing matches, so callers can simply add its length. The pattern
 * must be sticky, or `exec` could match at a later place.
 */
function matchAt(pattern: RegExp, text: string, start: number): string {
  pattern.lastIndex = start;
  return pattern.exec(text)?.[0] ?? '';
}

/** "グエン・ヴァン・ナム" */
function* foreignNamesAt(text: string, start: number): Generator<ScoredName> {
  const name = matchAt(foreignName, text, start);
  if (!name || nobody.has(name) || kana.test(text[start - 1] ?? '')) return;
  // One known part vouches for the whole name, which then skips `mayBeUnknownName` because the
  // flag is off.
  const isKnown = name.split(/[・=]/).some((word) => foreignNames.has(word));
  yield { start, end: start + name.length, points: isKnown ? 2 : 1, isUnknown: !isKnown };
  const pair = matchAt(kanaPair, text, start);
  if (pair) yield { start, end: start + pair.length, points: 1 };
}

/** What is in no list: "月見里", "こころ". */
function* unknownNamesAt(text: string, start: number): Generator<ScoredName> {
  const end = start + matchAt(hanRun, text, start).length;
  // The run takes at most four signs. If a fifth follows, this is no complete run and nothing is
  // yielded.
  if (end > start && !han.test(text[start - 1] ?? '') && !han.test(text[end] ?? ''))
    yield { start, end, points: end === start + 1 ? 0.5 : 1, isUnknown: true };
  for (let last = start + matchAt(hiraganaRun, text, start).length; last > start + 1; last--)
    yield { start, end: last, points: 0.5, isUnknown: true };
}

function* namesAt(text: string, start: number): Generator<ScoredName> {
  yield* foreignNamesAt(text, start);
  for (const name of unknownNamesAt(text, start)) {
    yield name;
    // The space is what lets an unlisted surname become part of a full name: a given name worth 3
    // behind it makes 3 + 2 = 5 points.
    if (text[name.end] !== ' ') continue;
    for (const { end, points } of givenNamesAt(text, name.end + 1)) yield { start, end, points: points + 2 };
    const { length } = matchAt(givenWithReading, text, name.end + 1);
    if (length) yield { start, end: name.end + 1 + length, points: 6 };
  }
  for (const name of givenNamesAt(text, start)) yield withSureness(name);
  for (const surname of surnamesAt(text, start)) {
    yield withSureness(surname);
    const next = surname.end + Number(text[surname.end] === ' ');
    const isLong = surname.end > start + 1 && isBorder(text, surname.end);
    const gapPoints = next > surname.end || isLong ? 1 : 0;
    // "菅田将暉"
    const signs = text.slice(next, next + 2);
    if (isLong && signs.length === 2 && [...signs].every((sign) => givenSigns.has(sign)))
      yield { start, end: next + 2, points: surname.points + 3 };
    // A sure surname, a sure given name of one letter and a space make 3 + 2 + 1 = 6. The raw
    // points are used here, since the 5 of `withSureness` are meant for a name without its other
    // half.
    for (const { end, points } of givenNamesAt(text, next))
      yield { start, end, points: surname.points + points + gapPoints };
    const { length } = next > surname.end ? matchAt(mixedGiven, text, next) : '';
    if (length) yield { start, end: next + length, points: surname.points + 2 };
    // "鍋谷 栄展"
    const given = { start: next, end: next + matchAt(hanRun, text, next).length };
    // `every` is true of an empty run, hence the test of `given.end` below. A run with unusual
    // signs passes only if the word finder doesn't know it as one word.
    const isLikeGiven = [...text.slice(next, given.end)].every((sign) => givenSigns.has(sign));
    if (next > surname.end && given.end > next && (isLikeGiven || !isOneWord(isBorder, text, given)))
      yield { start, end: given.end, points: surname.points + 2 + gapPoints };
  }
}

/** How words of every sentence end. */
const wordEnd = /(?:[こそあど]の|ため|こと|もの|よう|から|まで|など|ない|する|いる|ある|れる|った|その他)$/;

/** Whether a name of one letter is a word here: "森は", but not "森林". */
const standsAlone = (text: string, { start, end }: Range) =>
  !han.test(text[start - 1] ?? '') && (!han.test(text[end] ?? '') || (behind.at(text, end)?.points ?? 0) > 1);

/** A child may be called by any word of the language, but a known word in Chinese signs is no name. */
function mayBeUnknownName(text: string, place: Range): boolean {
  const first = text[place.start]!;
  if (han.test(first)) return place.end === place.start + 1 || !isOneWord(isBorder, text, place);
  if (wordEnd.test(text.slice(place.start, place.end))) return false;
  // Up to three letters with no hiragana before them may pass as they are, as "こころ" does; longer
  // or attached ones must be one word for the word finder.
  const isWhole = !hiragana.test(text[place.start - 1] ?? '') && place.end <= place.start + 3;
  return !hiragana.test(first) || isWhole || isOneWord(isBorder, text, place);
}

/**
 * The finder goes back `longest` letters from a title, so a surname and a given name of four
 * letters each with a space between them still fit: 4 + 1 + 4 = 9.
 */
export const japanese: NameScript = {
  namesAt,
  mayBegin: startsName,
  longest: 9,
  alone: 1.5,
  before,
  behind,
  reading: /^ ?\([ぁ-ゖァ-ヺー]{1,12}(?:[ ・][ぁ-ゖァ-ヺー]{1,12}){0,3}[),、]/,
  beginsWord: isBorder,
  endsWord: isBorder,
  // Both ends must be word borders, with no exception beside labels or titles. A name of one
  // letter must also pass `standsAlone`, and an unknown one `mayBeUnknownName`.
  isWord: (text, place) => {
    const name = text.slice(place.start, place.end);
    if (nobody.has(name) || !isBorder(text, place.start) || !isBorder(text, place.end)) return false;
    if (place.isUnknown && !mayBeUnknownName(text, place)) return false;
    return (behind.at(text, place.end)?.points ?? 0) >= 0 && (name.length > 1 || standsAlone(text, place));
  },
  *partsOf(name) {
    yield name;
    const parts = name.split(/[ ・=]/);
    if (parts.length > 1) yield* parts;
    // Splits a name without a space wherever a listed surname leaves a listed given name: 佐藤健
    // gives 佐藤 and 健 if both are listed. More than one split may fit.
    for (const surname of surnamesAt(name, 0)) {
      const rest = name.slice(surname.end);
      if (givenPoints.has(rest)) yield* [name.slice(0, surname.end), rest];
    }
  },
};
