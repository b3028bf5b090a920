/*
 * Finds Korean personal names in running text and scores how much each looks like one. namesAt
 * reads the run of Hangul that begins at a position, tries its prefixes and yields those that end
 * the word or have a particle or title attached. One stretch can be yielded several times with
 * different points, so a candidate is not a verdict. isWord then turns down titles and everyday
 * words that nothing beside them supports, and before and behind hold that support. The sticky
 * patterns are shared by the whole module, so lastIndex has to be set before each exec.
 */
import { beginsLike } from '../../begins-like';
import type { Range } from '../../ranges';
import { wordSet } from '../../word-set';
import { foreignNames, givenNamesLikeWords, moreGivenNames } from './korean-names';
import { familyNames as listedFamilyNames, givenNames as listedGivenNames, ordinaryWords } from './lists/korean';
import type { NameScript, ScoredName } from './name-script';
import { leadPoints, Signs } from './signs';

/**
 * The string is spread into single syllables, so each of its characters becomes a family name of
 * its own.
 */
const familyNames = new Set([...listedFamilyNames, ...'두묵궉옹빙궁뇌']);
const givenNames = new Set([...listedGivenNames, ...moreGivenNames]);
/** Family names of one syllable that many people have. */
const commonFamilyNames = new Set(
  '김이박최정강조윤장임한오서신권황안송류유홍전고문손양배백허남심노하곽성차주우구민진엄채원천방공현함변염추탁피제표명',
);
/**
 * Entries need exactly two syllables, because familyEnd compares just the first two of a word.
 */
const longFamilyNames = wordSet('남궁 황보 제갈 사공 선우 독고 서문 동방');

/** Who has a title, but no name. */
const nobody = wordSet(`
  회장 부회장 부사장 부원장 부팀장 주인 진짜 정말 오늘 내일 아기 여기서 거기서 이미지 버전 버그 리스트 여러 변수 정수형 정규식 기본 이것 저것 소장 학부모 학생 고객 손님 선생 사장 부장 과장 대리 팀장 원장 교수 담당자 대표 회원 환자 부모 어머 아버 할머 할아버 형 누 오빠 언니 아저 아주머 아가 여러분 사모 이모 고모 삼촌 동생 친구 하느 임금 스승 도련 기사 간호사 의사 변호사 판사 검사 아들 딸 며느 장모 장인 저희 이용자 사용자 작성자 관리자 이름 성함 참고 손 주 형 경비 이웃 시골 동네 택시 우리 막내 둘째 셋째 첫째 큰 작은 옆집 윗집 아랫집 총무 고문 사무장 실무관 사무관 주무관 지점장 센터장 본부장 전무 상무 편집장 치료사 배송 친할 외할 외 모 그리고 그래서 그런데 하지만 밤새 뉴스 윈도우
`);

/**
 * Roles count with a colon, without one, and with 는 or 은 behind them, so a word added here takes
 * effect in several rows of the signs below.
 */
const roles = `
  목격자 피의자 용의자 담임 보건교사 원고 피고 피고인 피해자 가해자 증인 참고인 고소인 피고소인 신청인 피신청인 변호사 변호인 소송대리인 대리인 판사 재판장 의사 간호사 주치의 담당의 전문의 배우자 환자 담당자 담당 대표 대표이사 사장 부장 차장 과장 대리 팀장 실장 원장 교장 교감 교수 지도교수 조교 강사 목사 신부 경위 경감
  경사 순경 형사 기자 작가 감독 코치 직원 사원 인턴 신입 동료 친구 선배 후배 집주인 임대인 임차인 매도인 매수인 보증인 연대보증인 상속인 보호자 남편 아내 아들 딸 아버지 어머니 할머니 할아버지 형 누나 오빠 언니 동생 남동생 여동생 이모 고모 삼촌 외삼촌 조카 며느리 사위 손자 손녀 아빠 엄마
  전공의 레지던트 점원 경리 경비 소대장 중대장 담임교사 교사 편집장 총무 사무장 지점장 매니저 아비 어미
  운전기사 배달원 경비원 통역사 물리치료사 약사 사회복지사 요양보호사
`;
/**
 * Unlike roles, these count only in front of a colon, except 예금주, which is also listed without
 * one.
 */
const fields = `
  성명 이름 성함 예금주 보낸_사람 받는_사람 보낸이 받는이 발신자 수신자 수신 참조 참석 참석자 불참 불참자 작성 작성자 기록 기록자 보고자 승인자 검토자 발표 발표자 추천인 신청자 계약자 가입자 피보험자 수익자 환자명 보호자명 비상연락처 주문자 수령인 받는_분 보내는_분 입회자 진행 사회 서기
`;

/**
 * Each row opens with its weight. A label with a colon weighs 5, while a role with 는 or 은 weighs
 * 3, as it may just be the topic of a sentence.
 */
const before = new Signs(
  [5, `${fields} ${roles}`, ':'],
  [5, `${fields} ${roles}`, '_:'],
  [5, '~인 ~자 ~원 ~장 ~사 ~사람 ~분', ':'],
  [5, `${roles} 예금주`],
  [4, '~팀장 ~반장 ~조장 ~과장 ~기사 ~직원'],
  [4.5, '제_이름은 내_이름은'],
  [3, '이름은 이름이 성함은 성함이'],
  [3, roles, '는'],
  [3, roles, '은'],
);

/**
 * Weights run from 6 for 씨 or 님 down to 0.5 for a comma or bracket, which says little about the
 * word before it.
 */
const behind = new Signs(
  [6, '모_씨 모씨 씨 님 쌤 할머니 할아버지 아저씨 아주머니 아줌마 언니 오빠 누나 여사 어르신'],
  [
    5,
    `
    군 선생님 선생 고객님 사장 사장님 부장 부장님 차장 차장님 과장 과장님 대리 대리님 팀장 팀장님 실장 실장님 소장 소장님 원장 원장님 교장 교수 교수님 박사 변호사 판사 검사님 의사 간호사 대표 대표님 이사님 회장 회장님 국장 국장님 점장 점장님 매니저 주임 주임님 형사 경위 경감 경사 순경
    편집장 총무 고문 사무장 실무관 사무관 주무관 지점장 센터장 본부장 전무 상무 치료사 중위 대위 소위 소령 중령 대령 이병 일병 상병 병장 하사 중사 상사 총무님 고문님 사무장님 실무관님 사무관님 주무관님 지점장님 센터장님 본부장님 전무님 상무님 편집장님 치료사님
    목사 목사님 신부님 여사님 형 형님 이모 고모 삼촌 드림 올림 기사님 감독 선수 기자 작가님 의원 장관 코치 조교 배상 서방 조장 조장님 반장 반장님 사모님 삼촌 샘 학생 어머님 아버님 원생 기사 수간호사 선배 선배님 후배
    `,
  ],
  [5, '이_오빠 이_언니 이_형 이_누나 이_엄마 이_아빠 이형 이오빠 이언니 엄마 아빠'],
  [0.5, ', . ( ) / ⏎'],
);

/** What is written together with a name: "민수는", "가람이가", "민준아". */
const particles = wordSet(`
  은 는 이 가 을 를 의 에 에게 에게서 한테 한테서 께 께서 께서는 와 과 랑 이랑 하고 도 만 로 으로 부터 까지 아 야 이는 이가 이를 이의 이에게 이한테 이도 이와 이랑 이야 이네 네 입니다 이다 이며 이고 인데 씨 씨가 씨는 씨를 씨의 씨에게 씨도 씨와 님 님이 님은 님께 님께서 님의 님도 에게는 에게도
  이하고 이만 이랑은 이네서 네서 이형 이언니 이오빠 이누나 과의 와의 이나 보다 처럼 에서 에서는 에서도 라고 이라고 라는 이라는 이란 란
`);

/** What only people have behind them: "정우가", "영남이도". */
const personalParticles = wordSet(`
  가 는 야 아 이야 한테 이한테 에게 에게는 랑 이랑 께서 이가 이는 이도 이를 이와 이네 이만 이랑은 이에게 이하고 이라고 라고 이라는 라는
`);

/** What only people have behind them, though their name is a word: "은주에게", "하늘이는". */
const surelyPersonal = wordSet(`
  한테 이한테 에게 에게는 이랑 이가 이는 이도 이를 이네 이에게 이하고 이라고
`);

/** Words of every sentence that people are called by too. Only a title or a role beside them tells. */
const everydayWords = wordSet('하나 우리 사랑 하늘 가을 여름 겨울 바다 나라 이제 그대 아름');

/** How no name ends, but verbs and nouns with what is written together with them. */
const ordinaryEnding =
  /(?:[를는의에가과와도만로된될할한함]|[^가노]을|에서|으로|니다|세요|지만|면서|하고|하기|이나|하며|해서|하여|라고|지요|어요|아요)$/;

/** Words end like that more often than given names. */
const wordEnd = /[자서식별하지운인이은가용나적장]$/;

/** What is written together with a family name alone. */
const attachedTitle =
  /^(?:사장|부장|차장|과장|대리|팀장|실장|소장|원장|교장|교수|박사|변호사|판사|검사|간호사|대표|회장|국장|점장|주임|형사|선생|감독|여사|반장|사무장|총무)/;

const hangul = /[가-힣]/;
/**
 * Sticky, so it matches at lastIndex or not at all. A run of 15 syllables is cut to its first 12.
 */
const hangulRun = /[가-힣]{1,12}/y;
/** What the syllables of given names are, at their first and at their second place. */
const [firstSyllables, secondSyllables] = [0, 1].map(
  (at) => new Set(Array.from(listedGivenNames, (name) => (name.length === 2 ? name[at]! : '')).filter(Boolean)),
) as [Set<string>, Set<string>];

/**
 * Gives the number of syllables the family name takes, or 0 without one. Two syllables are tried
 * first, so 남궁민 gives 2 even if 남 is a family name too.
 */
const familyEnd = (word: string): number =>
  longFamilyNames.has(word.slice(0, 2)) ? 2 : Number(familyNames.has(word[0] ?? ''));

function wordAt(text: string, start: number): string {
  // Within a word the result is empty, so namesAt finds names only where a word begins.
  if (hangul.test(text[start - 1] ?? '')) return '';
  hangulRun.lastIndex = start;
  return hangulRun.exec(text)?.[0] ?? '';
}

/** "씨와는", "선생님께도" */
const lastParticle = /(?:는|도|만|요|까지)$/;

/** "씨였는데", "이든이래" */
const copula = /^(?:씨|님)?이?(?:었|였|래|라며|라던|뿐|입니|에요|예요)[가-힣]{0,3}$/;

/**
 * One last particle may be taken off before the second lookup: 한테는 is not listed, but 한테 is.
 */
const isParticle = (rest: string): boolean =>
  particles.has(rest) || particles.has(rest.replace(lastParticle, '')) || copula.test(rest);

const endsThere = (word: string, end: number) => end === word.length || isParticle(word.slice(end));

/** Whether a word is an ordinary one with its ending: "정보를", "사용하는". */
const isOrdinary = (word: string): boolean =>
  [word.length, 2, 3].some((length) => {
    // A longer stem than three syllables counts only if it is the whole word.
    const rest = word.slice(length);
    // The pattern admits verb endings that are no particles: 사용하는 passes as 사용 with a rest that
    // begins with 하.
    return ordinaryWords.has(word.slice(0, length)) && (endsThere(word, length) || /^[하되한할함해된들적]/.test(rest));
  });

/** "박팀장", "김씨", but not "이사장" and "위원장". */
const isTitled = (word: string, family: number): boolean =>
  /^(?:[씨님쌤]|모씨)/.test(word.slice(family)) ||
  (commonFamilyNames.has(word.slice(0, family)) &&
    !/^(?:[남전주]|이사장|조교수|정교수)/.test(word) &&
    attachedTitle.test(word.slice(family)));

/**
 * Gives 3 for a listed name, 2 for a pair of syllables that listed names have in the same places,
 * else 0. With 민수 and 지훈 listed, 민훈 would get 2.
 */
function givenPoints(given: string): number {
  if (givenNames.has(given)) return 3;
  return given.length === 2 && given[1] !== '기' && firstSyllables.has(given[0]!) && secondSyllables.has(given[1]!)
    ? 2
    : 0;
}

/** Few words but those from elsewhere have them. */
const foreignSyllable = /[르츠크트프브드즈쉬뮐뒤쿠코토티카타파키케페쇼슈첸젠센벨넬켈렌]/;
const isLikeForeign = (word: string) =>
  word.length > 2 && foreignSyllable.test(word) && !/[은는이가을를의]$/.test(word) && !isOrdinary(word);

function* foreignSurnamesAt(start: number, from: number, word: string): Generator<ScoredName> {
  for (let length = 2; length <= word.length; length++)
    if ((foreignNames.has(word.slice(0, length)) || isLikeForeign(word.slice(0, length))) && endsThere(word, length))
      yield { start, end: from + length, points: 6 };
}

/** "응우옌 티 흐엉" */
const vietnameseName =
  /(?:응우옌|응웬|쩐|팜|레|부이|호앙|황|판|당)(?: [가-힣]){1,2}(?: [가-힣]{1,2})?(?=[^가-힣]|[은는이가을를의과와](?! [씨님]))/y;

function* namesAt(text: string, start: number): Generator<ScoredName> {
  const word = wordAt(text, start);
  if (!word) return;
  vietnameseName.lastIndex = start;
  const vietnamese = vietnameseName.exec(text)?.[0];
  // Some of the pattern's surnames, such as 황, are Korean syllables too, so the first word must
  // also be a listed foreign name.
  if (vietnamese && foreignNames.has(word)) yield { start, end: start + vietnamese.length, points: 9 };
  const family = familyEnd(word);
  // The 3 also covers family names of two syllables. Without a family name the value is not used.
  const commonness = word[0] === '김' ? 6 : family === 1 && !commonFamilyNames.has(word[0]!) ? 2 : 3;
  const ordinary = Number(isOrdinary(word));
  for (let length = 1; length <= Math.min(5, word.length); length++) {
    // In "박팀장" the rest 팀장 is no particle, so endsThere alone would drop the family name.
    const isTitledFamily = length === family && isTitled(word, family);
    if (!isTitledFamily && !endsThere(word, length)) continue;
    const end = start + length;
    const name = word.slice(0, length);
    const given = name.slice(family);
    if (!given) {
      // A family name with a mere particle yields nothing: "이가" is seldom a person called 이.
      if (word.length === length || isTitledFamily) yield { start, end, points: length > 1 ? 2 : 1 };
      continue;
    }
    if (givenNames.has(name)) {
      const rest = word.slice(length);
      // "하늘이는" gets 6 through 이는, but "하늘은" stays at 2, since 하늘 is an everyday word.
      const isSubject =
        surelyPersonal.has(rest) ||
        (!everydayWords.has(name) && !givenNamesLikeWords.has(name) && (length > 1 || personalParticles.has(rest)));
      yield { start, end, points: isSubject ? 6 : 2, isUnknown: true };
    }
    if (family === 1 && foreignNames.has(given) && given.length > 2) yield { start, end, points: 6 };
    if (foreignNames.has(name)) {
      const isPersonal = length > 1 && personalParticles.has(word.slice(length));
      yield { start, end, points: isPersonal || length > 2 ? 6 : 3.5 };
      // "마리아 산토스"
      const next = wordAt(text, end + 1);
      // A space at end means the first name has no particle. For "마리아 산토스" at 0, end is 3, the
      // surname is read from 4, and the range yielded is 0 to 7.
      if (text[end] === ' ' && next.length > 1 && next.length < 8) yield* foreignSurnamesAt(start, end + 1, next);
      // "야엘 김"
      if (text[end] === ' ' && length > 1 && commonFamilyNames.has(next)) yield { start, end: end + 2, points: 6 };
    }
    // Candidates yielded above stand. This only skips the scoring by family name and syllables.
    if (ordinaryEnding.test(name) && !givenNames.has(given)) continue;
    if (family && given.length <= 2) {
      // In "남궁민은" the last syllable is taken for a particle. The shorter 남궁민 was already yielded
      // one round earlier.
      if (length === word.length && family > 1 && /[은는을를]$/.test(given)) continue;
      const points = givenPoints(given);
      if (family > 1 && !ordinary) yield { start, end, points: 6 };
      if (points === 0 && length > 2 && /[은이도만]$/.test(given)) continue;
      const isAnimate = surelyPersonal.has(word.slice(length)) && commonFamilyNames.has(word[0]!);
      // "설명서" begins with a word.
      const isLikeName =
        points > 2 || ((points > 1 || isAnimate) && !ordinaryWords.has(name.slice(0, 2)) && !wordEnd.test(given));
      // Lifts full names above their sum: a rare family name with a listed given name would get
      // just 2 + 3 = 5 below, whereas 김 reaches 6 + 3 = 9.
      if (isLikeName && length === family + 2 && !ordinary) yield { start, end, points: 6 };
      // A single given syllable costs one point, and an ordinary word costs one or two. With
      // commonness at least 2, the result does not fall below 0.
      const familyPoints = length === 2 ? commonness - 1 - ordinary : commonness - 2 * ordinary;
      yield { start, end, points: familyPoints + points, isUnknown: points === 0 };
    } else if (length > 1) {
      const rest = word.slice(length);
      // Without a usable family name, only a personal particle, or a sign one character after the
      // bare word, raises the points to 1.
      const isPersonal = !ordinary && (personalParticles.has(rest) || (!rest && !!behind.leadAt(text, end + 1)));
      yield { start, end, points: isPersonal ? 1 : 0.4, isUnknown: true };
    }
  }
}

/**
 * The role has to end right before a single space, and weak signs below leadPoints do not count.
 */
const isBehindRole = (text: string, start: number): boolean =>
  text[start - 1] === ' ' && (before.endingAt(text, start - 1)?.points ?? 0) >= leadPoints;

const mayBeName = beginsLike([...familyNames, ...givenNames, ...foreignNames]);

export const korean: NameScript = {
  namesAt,
  mayBegin: (text, at) => mayBeName(text, at) && !hangul.test(text[at - 1] ?? ''),
  longest: 6,
  alone: 1,
  before,
  behind,
  reading: /^ ?\((?:\p{Script=Han}{2,5}|[A-Z][A-Za-z]+(?:[ ,-]{1,2}[A-Za-z]+){0,3})\)/u,
  beginsWord: (text, at) => !hangul.test(text[at - 1] ?? ''),
  endsWord: (text, at) => {
    // wordAt would not do here: it returns nothing when Hangul stands before the position, as it
    // does between a name and its particle.
    hangulRun.lastIndex = at;
    const rest = hangulRun.exec(text)?.[0];
    return !rest || isParticle(rest);
  },
  isWord: (text, { start, end }: Range) => {
    const word = wordAt(text, start);
    const name = text.slice(start, end);
    // Names of several words are accepted at once, because the checks below measure only the first
    // word.
    if (name.includes(' ')) return true;
    const isTitledFamily = familyEnd(word) === end - start && isTitled(word, end - start);
    if (!word || nobody.has(name) || !(isTitledFamily || endsThere(word, end - start))) return false;
    // An everyday word needs a personal particle, a title behind it or a role before it. For "하늘
    // 씨" the title is looked up one past end, to skip the space.
    return (
      surelyPersonal.has(word.slice(end - start)) ||
      !everydayWords.has(name) ||
      !!behind.leadAt(text, end + Number(text[end] === ' ')) ||
      isBehindRole(text, start)
    );
  },
  // "남궁민수" gives itself, 남궁 and 민수, but "김민수" only itself and 민수: a single syllable is too common
  // to stand for a person.
  *partsOf(name) {
    yield name;
    const parts = name.split(' ');
    if (parts.length > 1) yield* parts;
    const family = familyEnd(name);
    if (family > 1) yield name.slice(0, family);
    if (family && name.length - family > 1) yield name.slice(family);
  },
};
