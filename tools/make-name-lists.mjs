/*
 * Collects personal names in Japanese, Chinese, Korean, Arabic and Hebrew and writes them as
 * TypeScript word lists, keeping what is also an ordinary word apart from what is more surely a
 * name. A function for each script, or one shared by Arabic and Hebrew, reads its dictionaries,
 * sorts the words by cost, frequency or the forms they are met in, and hands named lists to write.
 * That function adds the licence notices and replaces the file. The paths are relative, so it has
 * to run from the root of the project, with the dictionaries installed.
 */
import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { allLocales } from '@faker-js/faker';
import * as arabic from './names/arabic.mjs';
import * as hebrew from './names/hebrew.mjs';

/*
 * Writes the lists of names in src/detection/engines/name-scripts/lists/ from free dictionaries. Only who changes the lists
 * needs it. It is run on Debian:
 *
 *     apt-get install mecab-ipadic libhangul-data tesseract-ocr-kor tesseract-ocr-ara tesseract-ocr-heb
 *     npm install --no-save @node-rs/jieba opencc-js
 *     node tools/make-name-lists.mjs
 */

const folder = 'src/detection/engines/name-scripts/lists';
const lineLength = 120;

/** All lists but the Japanese ones hold names of one library. */
function write(file, ownNotice, lists) {
  // Turns an entry such as surnames: ['Surnames', words] into an exported constant of that name,
  // with the first item as its comment.
  const parts = Object.entries(lists).map(([name, [comment, words]]) => {
    const lines = [''];
    // Callers may pass duplicates: the Set drops them here. Sorting keeps the file the same when
    // the same words come in another order.
    for (const word of [...new Set(words)].sort()) {
      if (lines.at(-1).length + word.length > lineLength) lines.push('');
      lines[lines.length - 1] += `${lines.at(-1) && ' '}${word}`;
    }
    return `/** ${comment} */\nexport const ${name} = wordSet(\`\n${lines.join('\n')}\n\`);\n`;
  });
  const head = `// Written by tools/make-name-lists.mjs\n\nimport { wordSet } from '../../../word-set';\n`;
  const fakerNotice =
    file === 'japanese' ? '' : notice('@faker-js/faker', readFileSync('node_modules/@faker-js/faker/LICENSE', 'utf8'));
  writeFileSync(`${folder}/${file}.ts`, `${ownNotice}${fakerNotice}${head}\n${parts.join('\n')}`);
}

/** A comment that the build keeps. */
const notice = (source, licence) =>
  `/*!\n${`The words in this file come from ${source}.\n\n${licence.trim()}`.replace(/^/gm, ' * ').replace(/ +$/gm, '')}\n */\n\n`;

/** Names of the Japanese dictionary. What is more often another word or a place stands apart. */
function writeJapanese() {
  // For a word, its lowest cost as a surname, as a given name and as anything else. The first two
  // keys are the dictionary's own marks for surname and given name, so a line's field can pick its
  // map directly.
  const cheapest = { 姓: new Map(), 名: new Map(), other: new Map() };
  const foreignNames = [];
  const dictionary = '/usr/share/mecab/dic/ipadic';
  for (const file of readdirSync(dictionary).filter((name) => name.endsWith('.csv')))
    for (const line of new TextDecoder('euc-jp').decode(readFileSync(`${dictionary}/${file}`)).split('\n')) {
      // The fields used are the word, its cost, the class that marks names of persons, and whether
      // that is a surname or a given name. In this dictionary a lower cost means a likelier word.
      const [word, , , cost, , , kind, part] = line.split(',');
      if (kind === '人名' && /^\p{Script=Katakana}[\p{Script=Katakana}ー]+$/u.test(word)) foreignNames.push(word);
      // A person's name marked as neither surname nor given name finds no map, and the check below
      // passes it over, as it does the empty line at a file's end.
      const costs = kind === '人名' ? cheapest[part] : cheapest.other;
      if (word && costs) costs.set(word, Math.min(Number(cost), costs.get(word) ?? Infinity));
    }
  const split = (costs, form) => {
    const names = [...costs.keys()].filter((name) => form.test(name));
    // A name at cost 5000 that is another word at 4000 counts as the other word. Equal costs leave
    // it a name, and so does having no other use, since a comparison with undefined is false.
    const isOther = (name) => cheapest.other.get(name) < costs.get(name);
    return [names.filter((name) => !isOther(name)), names.filter(isOther)];
  };
  const [surnames, alsoSurnames] = split(cheapest.姓, /^[\p{Script=Han}々ヶノ]+$/u);
  // Either Han signs or at least two Hiragana. Names in Katakana fit neither form and are gathered
  // in foreignNames above.
  const [givenNames, alsoGivenNames] = split(cheapest.名, /^(?:[\p{Script=Han}々]+|\p{Script=Hiragana}{2,})$/u);
  const licence = readFileSync('/usr/share/doc/mecab-ipadic/copyright', 'utf8')
    .split('\n\nFiles: debian/*')[0]
    .replace(/^.*?\nLicense: [^\n]*\n/s, '')
    .replace(/^ \.?/gm, '');
  write('japanese', notice('the dictionary IPADIC', licence), {
    surnames: ['Surnames', surnames],
    alsoSurnames: ['Surnames that are more often a place or another word', alsoSurnames],
    givenNames: ['Given names', givenNames],
    alsoGivenNames: ['Given names that are more often another word', alsoGivenNames],
    foreignNames: ['Names from elsewhere', foreignNames],
  });
}

/** The signs of which Chinese given names are made, and the ordinary words that look like a name made of them. */
async function writeChinese() {
  const { default: OpenCC } = await import('opencc-js');
  const toTraditional = OpenCC.Converter({ from: 'cn', to: 'tw' });
  // Gives the simplified and the traditional form of a word. Where both are the same, write drops
  // the second.
  const inBoth = (words) => words.flatMap((word) => [word, toTraditional(word)]);
  const surnames = new Set(allLocales.zh_CN.person.last_name.generic);
  // A line holds a word, its count and its kind, parted by spaces. Counts stay strings: the
  // comparisons below turn them into numbers, but sums need Number.
  const words = readFileSync('node_modules/@node-rs/jieba/dict.txt', 'utf8')
    .split('\n')
    .map((line) => line.split(' '))
    .filter(([word]) => /^\p{Script=Han}+$/u.test(word));
  const inNames = new Map();
  const inText = new Map();
  const add = (counts, sign, count) => counts.set(sign, (counts.get(sign) ?? 0) + count);
  for (const [word, count, kind] of words) {
    // A name here is a surname and one or two signs more. 王小明 adds one to 小 and one to 明, however
    // frequent the name is, while signs of other words below are weighted by the word's count.
    // Names of persons, places and organisations stay out of that second count.
    const isName = kind === 'nr' && word.length > 1 && word.length < 4 && surnames.has(word[0]);
    if (isName) for (const sign of word.slice(1)) add(inNames, sign, 1);
    else if (!/^n[rst]/.test(kind)) for (const sign of word) add(inText, sign, Number(count));
  }
  const sum = (counts) => [...counts.values()].reduce((total, count) => total + count, 0);
  const [names, text] = [sum(inNames), sum(inText)];
  // How much larger a sign's share is among names than in text, in powers of two. A sign with 1%
  // of the names and 0.1% of the text gets about 3.3. One that no text has counts as met 20 times,
  // which avoids a division by zero.
  const lead = ([sign, count]) => Math.log2(count / names / ((inText.get(sign) ?? 20) / text));
  const modern = Object.values(allLocales.zh_CN.person.first_name).flat().join('');
  // A lead of 2.5 is a share about 5.7 times as large as in text. The minimum of 25 names keeps
  // out signs that lead by chance.
  const frequent = [...inNames].filter((entry) => entry[1] >= 25 && lead(entry) > 2.5).map(([sign]) => sign);
  // Signs added by hand, whatever their counts say. The Set below removes those that were found
  // already.
  const more =
    '淑芬娟娣娥萍霞芳兰珍翠琴玲凤惠雄财旺根福贵繁芝璇岚虹蕾薇凡妮茜瑶莹璐倩彤欣怡涵轩昊晨浩杰鑫磊鹏涛斌辉颖雯媛佳琪琳瑜珊萱梓睿谦翔枫昕旭晖骏腾煜烨炜玮苑';
  const signs = [...new Set([...frequent, ...modern, ...more])];
  // Eight names are enough here, and a lead above -2 admits signs down to a quarter of their share
  // in text. They are listed apart, as they say less about a name.
  const rareSigns = [...inNames]
    .filter((entry) => entry[1] >= 8 && lead(entry) > -2 && !signs.includes(entry[0]))
    .map(([sign]) => sign);
  const all = new Set([...signs, ...rareSigns]);
  // Words that the signs alone would take for a full name: a surname first, then one or two signs
  // of given names.
  const likeNames = words.filter(
    ([word, count, kind]) =>
      !kind.startsWith('nr') &&
      count > 30 &&
      word.length > 1 &&
      word.length < 4 &&
      surnames.has(word[0]) &&
      [...word.slice(1)].every((sign) => all.has(sign)),
  );
  // For a given name of two signs, the surnames it is met with. 王小明 and 李小明 put 王 and 李 under 小明,
  // and that size of two lets it into givenNames below, unless it is an ordinary word. A name met
  // with one surname is left out.
  const owners = new Map();
  for (const [word, , kind] of words)
    if (kind === 'nr' && word.length === 3 && surnames.has(word[0]))
      owners.set(word.slice(1), new Set([...(owners.get(word.slice(1)) ?? []), word[0]]));
  const ordinary = new Set(words.filter(([, count, kind]) => kind !== 'nr' && count > 20).map(([word]) => word));
  const givenNames = [...owners].filter(([name, { size }]) => size > 1 && !ordinary.has(name)).map(([name]) => name);
  // No surname is asked for here, so far more words would fit. The count must therefore be above
  // 200, not 30.
  const likeGivenNames = words.filter(
    ([word, count, kind]) =>
      !kind.startsWith('nr') && count > 200 && word.length === 2 && [...word].every((sign) => all.has(sign)),
  );
  const licence = readFileSync('node_modules/@node-rs/jieba/LICENSE', 'utf8');
  write('chinese', notice('jieba, Copyright (c) 2013 Sun Junyi', licence), {
    givenNames: ['Given names that people of several families have', inBoth(givenNames)],
    givenSigns: ['Signs that many given names have', inBoth(signs)],
    rareGivenSigns: ['Signs that given names have, and other words as often', inBoth(rareSigns)],
    ordinaryWords: ['Ordinary words that look like a name', inBoth(likeNames.map(([word]) => word))],
    wordsLikeGivenNames: ['Ordinary words that look like a given name', inBoth(likeGivenNames.map(([word]) => word))],
  });
}

/** The words that the OCR engine expects most in a language. */
function frequentWords(code) {
  const run = (program, ...options) => spawnSync(program, options, { encoding: 'utf8' });
  // Unpacks the language's data into files under /tmp. The next step needs two of them, the
  // character set and the word graph, to write the words out one to a line.
  run('combine_tessdata', '-u', `/usr/share/tesseract-ocr/5/tessdata/${code}.traineddata`, `/tmp/${code}.`);
  run('dawg2wordlist', `/tmp/${code}.lstm-unicharset`, `/tmp/${code}.lstm-word-dawg`, `/tmp/${code}.txt`);
  return new Set(readFileSync(`/tmp/${code}.txt`, 'utf8').split('\n'));
}

/**
 * Words that are met in several forms, as "נתיב" in "הנתיבים", are ordinary ones. Names hardly ever are: what they take on
 * is "and" and "to" alone.
 */
function ordinaryWords(frequent, beginnings, endings) {
  // Callers put an empty string first among beginnings and endings, so the bare word is one of its
  // own forms.
  const formsOf = (word) => beginnings.flatMap((beginning) => endings.map((ending) => beginning + word + ending));
  return [...frequent].filter(
    (word) => /^[\p{L}'"]{2,}$/u.test(word) && formsOf(word).filter((form) => frequent.has(form)).length > 2,
  );
}

const wordsOf = (text) => text.trim().split(/\s+/);

/**
 * Names in a language whose nouns have an article: what is met with it, as in "האור", is an ordinary word as well, and so
 * is what has one by itself, as "الأمين".
 */
function writeNames(file, code, article, { first_name: given, last_name: family }, own) {
  const frequent = frequentWords(code);
  const sureNames = new Set(wordsOf(own.sureNames));
  const ordinaryNames = new Set(wordsOf(own.ordinaryNames));
  // The sure names are asked first and overrule the rest. Otherwise a name is ordinary when it has
  // fewer than three letters, begins with the Arabic article, is listed by hand, or is frequent
  // with the language's article before it.
  const isOrdinary = (name) =>
    !sureNames.has(name) &&
    (name.length < 3 || name.startsWith('ال') || ordinaryNames.has(name) || frequent.has(article + name));
  const listOf = (names, more) =>
    [...Object.values(names).flat(), ...wordsOf(more)].filter((name) => name.length > 1 && !/[ً-ْ _]/.test(name));
  // The two texts are joined with nothing between them, so white space has to stand at the seam or
  // two names would become one.
  const givenNames = listOf(given, own.givenNames + own.foreignNames);
  // A name that is both given and family is listed once, as a given name, unless it is ordinary:
  // then it stands in both lists of doubtful names.
  const familyNames = listOf(family, own.familyNames).filter((name) => !givenNames.includes(name) || isOrdinary(name));
  const names = new Set([...givenNames, ...familyNames]);
  const beginnings = wordsOf(own.beginnings);
  const endings = wordsOf(own.endings);
  // Runs after the names are known, so that a name met in several forms does not land among the
  // ordinary words as well.
  const ordinary = ordinaryWords(frequent, ['', ...beginnings], ['', ...endings]).filter((word) => !names.has(word));
  const licence = readFileSync(`/usr/share/doc/tesseract-ocr-${code}/copyright`, 'utf8');
  write(file, notice(`tesseract-ocr-${code}`, licence), {
    givenNames: ['Given names', givenNames.filter((name) => !isOrdinary(name))],
    alsoGivenNames: ['Given names that are ordinary words as well', givenNames.filter(isOrdinary)],
    familyNames: ['Family names', familyNames.filter((name) => !isOrdinary(name))],
    alsoFamilyNames: ['Family names that are ordinary words as well', familyNames.filter(isOrdinary)],
    ordinaryWords: ['Other words, without what they take on', ordinary],
    beginnings: ['What words take on before them', beginnings],
    endings: ['What words take on behind them', endings],
  });
}

/** What a Korean text is full of, and looks like a name or the beginning of one. */
function writeKorean() {
  const { last_name: family, first_name: given } = allLocales.ko.person;
  const surnames = new Set(family.generic);
  const frequent = frequentWords('kor');
  const lines = readFileSync('/usr/share/libhangul/hanja/hanja.txt', 'utf8').split('\n');
  // The dictionary carries its licence in its own comment lines, which the word filter below
  // rejects as they are not Hangul.
  const licence = lines
    .filter((line) => line.startsWith('#'))
    .join('\n')
    .replace(/^# ?/gm, '');
  const entries = lines.map((line) => line.split(':'));
  // People stand in the dictionary too: 金庾信.
  const isPerson = (signs) =>
    /^[金李朴崔鄭趙尹張林韓申徐權黃安宋柳洪全高文孫梁裵白許南沈盧河郭成車朱禹具辛任田閔兪陳池嚴蔡元千方孔康玄咸卞楊廉邊呂秋魯都石薛馬吉延魏表明奇潘王房琴玉陸印孟諸卓陶太殷片龍芮奉慶]/.test(
      signs,
    ) && !/[者人性員器機書地式院所費率期]$/.test(signs);
  // Keeps frequent words of two or three syllables that begin with a surname. The check for
  // persons applies to three syllables alone, so a word of two stays whatever its signs are.
  const ordinary = entries
    .filter(
      ([word, signs = '']) =>
        /^(?:\p{Script=Hangul}{2}|\p{Script=Hangul}{3})$/u.test(word) &&
        surnames.has(word[0]) &&
        frequent.has(word) &&
        !(word.length === 3 && isPerson(signs)),
    )
    .map(([word]) => word);
  // The syllables of the library's given names. An ordinary word is written below if what follows
  // its first syllable is made of these, since another word would hardly be taken for a name.
  const mayBeGiven = new Set(
    Object.values(given)
      .flat()
      .flatMap((name) => [...name]),
  );
  // Further given names, parted by white space, which join the library's own. Their syllables do
  // not count in mayBeGiven.
  const older = `
    영숙 순자 정숙 영희 정희 영자 미경 은주 경숙 현숙 영호 성호 정호 영수 상철 성수 광수 종수 병철 재호 창호 미숙 혜숙 명숙 옥순 말순 춘자 명자 경자 복순 기철 동철 철수 만수 춘식 영식 경식 병호 상호 태호 용호 진호 영철 상훈 성훈 영훈 정훈 기훈 상우 진우 영미 은미 정미 선미 현미 경미 미란 영란 정란 혜란
    보영 선영 은영 미영 주영 수영 혜영 진영 희영 윤희 선희 은희 미희 경희 명희 진희 영순 정순 금순 덕수 봉수 인수 창수 남수 길동 동욱 정욱 성욱 재욱 상욱 병욱 은정 미정 윤정 현정 희정 민정 혜정 선정 연주 미주 영주 경주 혜은 은경 혜경 보경 선경 용준 영준 성준 상준 호준 종민 상민 경민 영민 용민 종호 기호 석호
    규호 광호 종석 윤석 진석 영석 형석 원석 동석 만식 두식 종식 창식 기수 경수 정수 명수 진수 동수 희수 홍수 상수 창민 기태 상태 병태 성진 형진 재진 영진 우진 상진 경진 혜진 미진 은진 효진
  `;
  write('korean', notice('the dictionary of libhangul', licence), {
    familyNames: ['Family names', surnames],
    givenNames: ['Given names', [...Object.values(given).flat(), ...older.trim().split(/\s+/)]],
    ordinaryWords: [
      'Ordinary words that look like a name',
      ordinary.filter((word) => [...word.slice(1)].every((sign) => mayBeGiven.has(sign))),
    ],
  });
}

writeJapanese();
await writeChinese();
writeKorean();
// The code picks both the OCR data and its licence folder, and the article is what isOrdinary puts
// before a name. The last argument brings the lists kept by hand for that language.
writeNames('arabic', 'ara', 'ال', allLocales.ar.person, arabic);
writeNames('hebrew', 'heb', 'ה', allLocales.he.person, hebrew);
