/*
 * Proposes people's names in Chinese text with points for each, and supplies the labels, titles
 * and checks by which the finder weighs them. `namesAt` yields competing readings of one place;
 * the finder adds the points of `before` and `behind`, drops what falls short and asks `isWord`
 * last. A reading can begin before the place that was asked for, so it has to be stored by its own
 * `start`. The lists and prefix tables are built once at load. The sticky patterns are shared, so
 * `lastIndex` must be set before each match.
 */
import { beginsLike } from '../../begins-like';
import type { Range } from '../../ranges';
import { wordSet } from '../../word-set';
import { latinNamesAt } from './latin-name';
import { givenNames, givenSigns, ordinaryWords, rareGivenSigns, wordsLikeGivenNames } from './lists/chinese';
import type { NameScript, ScoredName } from './name-script';
import { leadPoints, Signs } from './signs';
import { isOneWord as isOneWordIn, wordBorders } from './word-borders';

/** Surnames that are hardly anything else, in simplified and traditional signs. */
const surnames = new Set(
  `王李张刘陈杨赵吴周徐孙朱胡郭林罗郑梁谢宋唐许韩冯邓曹彭肖萧蔡潘董袁叶蒋杜苏魏吕丁沈姚卢傅姜崔谭廖范汪陆贾韦邱侯邹熊秦阎薛尹黎陶贺郝龚邵钱赖覃汤庞颜倪聂翟殷詹耿俞祝阮柯裴霍涂翁冉骆靳鲍喻祁蒲滕饶牟缪褚娄窦戚岑卞佟臧闵邬栾隋刁巫寇甄虞敖
  禹扈鄢郜蔺藺逯郗亓谌諶庹昝綦訾缑郄邴奚嵇芮钮鈕郦酈郏邸揭闫閆阚闞巩佘邝邢葛樊庄岳欧纪尤尉
  張劉陳楊趙吳孫羅鄭謝許韓馮鄧蕭葉蔣蘇呂盧譚陸賈韋鄒閻賀龔錢賴湯龐顏聶駱饒繆婁竇閔鄔欒鞏鄺莊歐紀`.replace(/\s/g, ''),
);
/** Surnames that are ordinary words as well. */
const alsoSurnames = new Set(
  `付幸官盖蓋习習涂塗危印厉厲储儲桓郁惠阙闕隗庾竺荆茹匡晁鞠逄裘仝冼曾高马黄何田于余程任钟石金戴夏方孟白江段雷史龙顾毛万严洪武莫孔常温康施文牛安齐易乔伍章鲁申关兰焦左柳甘包宁尚符舒梅童凌毕单季成苗谷盛曲蓝路游辛柴蒙华房屈解艾阳时穆农司卓古吉简车项连芦麦景党宫费卜冷晏席卫米柏宗瞿桂应苟边姬师仇商沙荣桑郎丛仲池查麻苑迟杭粟计計满滿冀栗
  馬黃鍾龍顧萬嚴溫齊喬魯關蘭寧畢單藍華解陽時農簡車項連蘆麥黨宮費衛應邊師榮叢遲`.replace(/\s/g, ''),
);
/** Words that are met as a surname nearly as often. */
const frequentSurnames = new Set('黄黃何高马馬曾余田任程戴夏金江白方于钟鍾');
const longSurnames = wordSet(`
  欧阳 歐陽 司马 司馬 上官 诸葛 諸葛 皇甫 尉迟 尉遲 公孙 公孫 慕容 令狐 司徒 夏侯 端木 南宫 南宮 长孙 長孫 宇文 轩辕 軒轅 百里 东郭 東郭 呼延 独孤 獨孤 闻人 聞人 澹台 澹臺 公冶 宗政 濮阳 濮陽 淳于 单于 申屠 太史 拓跋 乐正 樂正 西门
  西門 范姜 張簡 张简
`);
/** Surnames of Japanese, as they are written in Chinese. */
const japaneseSurnames = wordSet(`
  佐藤 铃木 鈴木 高桥 高橋 田中 伊藤 渡边 渡邊 山本 中村 小林 加藤 吉田 山田 山口 松本 井上 木村 斋藤 齋藤 清水 山崎 中岛 中島 池田 桥本 橋本 前田 藤田 小川 冈田 岡田 村上 近藤 石井 坂本 远藤 遠藤 青木 藤井 西村 福田 三浦 冈本 岡本 松田 中川 原田 竹内 森田
`);

/** Who has a title, but no name. */
const nobody = wordSet(`
  网卡 網卡 光标 光標 转义 轉義 置中 博客 子集 超集 高亮 蒙板 一词 一詞 一笑 吉安 宝贝 寶貝 文明 成语 成語 柏林 国文 國文 振振 云云 飞红 三叔 小钱 小利 智慧 明智 明文 泰文 良方 涵义 涵義 语义 語義 新行 东东 甲方 乙方 丙方 克隆 正切 二 三 四 五 六 七 八 九 大 两位 兩位 诸位 諸位 几位 幾位 一位 三位 少爷 少爺 明天 明日 老师 老板 老人 老婆 老公 老乡 老家 老大 老二 老三 老伴 老年 老是 老头 老实 老爷 老太 老外 老总 老虎 老鼠 小学 小时 小心 小说 小组 小区 小孩 小姐 小朋友 小伙 小数 小型 小写 小于 小费 小麦 小吃 小计 小节 小路 小康 小米 小熊 小龙 小白 小曲 小江 阿姨 阿拉
  老師 老闆 老鄉 老頭 老實 老爺 小學 小時 小說 小組 小區 小夥 小數 小寫 小於 小費 小麥 小計 小節 小龍 各位 这位 那位 這位 大哥 大姐 大爷 大叔 大夫 医生 醫生 护士 護士 经理 經理 师傅 師傅 老先生 老太太
`);

const roles = `
  原告 被告 被告人 被害人 受害人 证人 嫌疑人 犯罪嫌疑人 律师 医生 医师 主治医师 护士 患者 病人 联系人 负责人 经办人 代理人 委托代理人 法定代表人 法人代表 代表 主任 经理 总经理 董事长 校长 院长 局长 科长 处长 队长 组长 班长 班主任 老师 教练 教授 博士 法官
  审判长 审判员 书记员 检察官 民警 警官 记者 作者 司机 保安 收银员 老板 老板娘 房东 租客 租户 业主 住户 邻居 同事 同学 朋友 好友 室友 客户 顾客 乘客 员工 秘书 导游 工程师 设计师 技术员 妻子 丈夫 儿子 女儿 父亲 母亲 哥哥 弟弟 姐姐 妹妹
  同桌 孙子 孫子 孙女 孫女 外甥 侄子 姪子 警员 警員 巡佐 姑姑 舅媽 舅妈 爷爷 奶奶 外公 外婆 叔叔 阿姨 舅舅 姑姑 阿公 阿嬤 阿嬷 校护 校護 表哥 表弟 表姐 表妹 之子 之女 之妻 之夫 之父 之母 其弟 其兄 其妻 其夫 其父 其母 其子 其女
  證人 律師 醫生 醫師 主治醫師 護士 聯絡人 負責人 經辦人 代表人 經理 總經理 董事長 校長 院長 局長 科長 處長 隊長 組長 班長 老師 教練 書記官 檢察官 記者 司機 老闆 老闆娘 房東 業主 住戶 鄰居 同事 同學 室友 客戶 顧客 員工 秘書 導遊 工程師
  設計師 兒子 女兒 父親 母親 爺爺 丈夫
`;
const fields = `
  编辑 会计 翻译 顾问 編輯 會計 翻譯 顧問 姓名 名字 户名 收款人 付款人 报警人 报案人 申请人 被申请人 上诉人 被上诉人 签名 签字 签收人 记录 记录人 主持人 主持 到会 出席 参会 参加 列席 请假 缺席 甲方 乙方 丙方 出租方 承租方 出租人 承租人 买方 卖方 担保人 见证人 收件人 寄件人 收件者 寄件者 发件人 抄送 联系方式
  报告人 审核 审核人 制表 制表人 填表人 经手人 监护人 家长 紧急联系人 投保人 被保险人 受益人 接警民警 承办人 主刀 麻醉师 责任护士
  戶名 報警人 報案人 申請人 被申請人 上訴人 被上訴人 簽名 簽字 記錄 記錄人 紀錄 參會 參加 請假 出租方 買方 賣方 擔保人 見證人 發件人 報告人 審核 審核人 製表 填表人 經手人 監護人 家長 緊急聯絡人 投保人 被保險人 訂房人 訂購人 聯絡人
`;

/**
 * Exactly 5 points mark a label with its colon. `isInField` compares with that very number, so
 * another value here would end the special treatment of fields.
 */
const before = new Signs(
  [5, `${fields} ${roles}`, ':'],
  [5, '~人 ~者 ~员 ~員 ~师 ~師 ~长 ~長 ~医 ~醫 采访 採訪 专访 專訪', ':'],
  [4.5, '~员 ~員 ~师 ~師'],
  [
    4,
    '学生 學生 实习生 實習生 网友 網友 质检 質檢 报案人 報案人 舅舅 外甥 孙子 孫子 同桌 邻居 鄰居 女友 男友 室友 居民 村民 市民 保安 作家 主管 妹妹 管家 保姆 老太太',
  ],
  [4, roles],
  [4, '爸 爸爸 妈 妈妈 媽 媽媽 大伯 小叔 我先生 您先生 她先生 你先生 我太太 您太太 他太太 老公 老婆'],
  [4.5, '亲爱的 親愛的'],
  [4, '自称姓 姓 名叫 叫做 我叫 他叫 她叫 自稱姓'],
  [3, '名为 名為 我是 由 委托 委託'],
);

/**
 * Negative points are a veto and not just a deduction: `isWord` refuses 王 before 村 whatever the
 * other points are. Entries with 1 only show that a name may end here, while those with 5 or 6
 * also let a single sign pass as a name.
 */
const behind = new Signs(
  [6, '姐 哥'],
  [
    5,
    `
    先生 女士 小姐 太太 老师 医生 大夫 护士 经理 总 主任 组长 班长 师傅 律师 法官 教授 博士 同学 同志 校长 院长 局长 科长 处长 队长 部长 厂长 村长 店长 警官 民警 叔 叔叔 姨 婶 嫂 伯 伯伯 爷爷 奶奶 阿姨 大哥 大姐 大爷 大叔 大妈 大娘 师母 师兄 师姐 教练 工程师 某 某某 夫妇
    姊 姑姑 舅舅 婶子 嬸子 舅妈 舅媽 警员 警員 Sir 一家 老先生 老太太
    老師 醫生 護士 經理 總 組長 班長 師傅 律師 同學 校長 院長 局長 科長 處長 隊長 部長 廠長 村長 店長 嬸 爺爺 大爺 大媽 師母 師兄 教練 工程師 夫婦 您好 你好 醫師 医师 師傅 老板 老闆 会计 會計 妈妈 媽媽 爸爸
    `,
  ],
  [2, '称 说 道 表示 认为 反映 回忆 问 答 稱 說 認為 問 陈述 辩称 证实 通报 主张 提出 告诉'],
  [
    1,
    `, 。 、 ; : ( ) ⏎ 的 和 与 與 及 或 在 是 了 也 都 于 於 就 把 被 给 給 向 跟 对 對 从 從 因 已 将 將 女 男 送 来 來 去 到 让 讓 请 請 今天 昨天 一起 刚 剛 上午 下午 晚上 每天 马上 馬上 叫 可以 承认 承認 写 寫 打 带 帶 拿 会 會 能 要 想 没 沒 有 先 又 还 還 再 住 坐 做 才 / -`,
  ],
  [
    -6,
    `
    市 县 区 省 镇 乡 村 路 街 巷 里 弄 山 河 江 湖 海 岛 桥 港 寺 庙 站 机场 公司 集团 大学 学院 中学 小学 医院 银行 饭店 酒店 宾馆 小区 花园 广场 大厦 公园 工厂 厂 店 党 国 朝 代 族 语 式 性 化 者
    縣 區 鎮 鄉 橋 島 廟 機場 集團 大學 學院 中學 小學 醫院 銀行 飯店 賓館 社區 花園 廣場 大廈 公園 工廠 廠 黨 國 語
    `,
  ],
);

const isBorder = wordBorders('zh');
const isOneWord = (text: string, place: Range) => isOneWordIn(isBorder, text, place);
const han = /\p{Script=Han}/u;
/**
 * These keep a guessed name from running on into the sentence: in "隋意说" the guess ends before 说.
 */
const noGivenSign =
  /[的了是在和与與及或等们們我你他她它这這那不也都就还還有到说說把被道对對向为為着著过過得没沒请請叫让讓笑来來去听聽教问問像]/;
/** The word finder joins them with names that it doesn't know: "和志|远". */
const and = /[和与與跟]/;
const foreignName = /(?:[·・•](?:(?![的了是在和与與及或等也都說说从從])\p{Script=Han}){1,7}){1,3}/uy;
const stranger = /\p{Script=Han}{2,4}?(?=女士|先生|小姐|太太)/uy;
const longestForeignPart = 5;
/** By which names from elsewhere are written. */
const foreignSigns =
  '阿埃艾奥巴鲍贝比彼宾波伯博布查达戴丹德迪蒂丁杜恩尔法菲费芬弗夫福盖戈格古哈汉赫亨霍基吉加贾杰卡凯坎康考科克肯库奎拉莱兰劳勒雷里丽利莉莲列琳娄卢鲁伦罗洛马玛迈曼梅米蜜姆莫穆娜纳奈南妮尼涅努诺帕潘佩珀普奇乔切瑞萨塞桑瑟沙莎施史舒丝斯索塔泰坦汤特提廷图托瓦万威维韦沃乌西希锡夏谢辛休雅亚扬耶伊依因尤泽扎詹兹佐孜木吾买合奧貝賓達爾費蓋漢賈傑凱考庫萊蘭勞麗蓮婁盧魯倫羅馬瑪邁納喬瑞薩絲湯圖萬維韋烏錫謝亞揚澤茲買';
const foreignNames = wordSet(`
  托马斯 托馬斯 汤姆 湯姆 琳达 琳達 玛丽 瑪麗 约翰 約翰 大卫 大衛 迈克 麥克 杰克 傑克 安娜 露西 彼得 保罗 保羅 艾米 艾米丽 艾米麗 丽莎 麗莎 杰森 傑森 凯文 凱文 罗伯特 羅伯特 詹姆斯 威廉 乔治 喬治 亨利 查理 尼克 索菲 蘇菲 玛利亚 瑪利亞 马里奥 卡洛斯 迈克尔 麥可 史蒂夫 丹尼尔 丹尼爾 爱丽丝 愛麗絲
  伊万 伊萬 安德烈 娜塔莎 麦克 杰西卡 傑西卡 珍妮 珍妮佛 珍妮弗 艾玛 艾瑪 艾伦 艾倫 克里斯 马丁 馬丁 卢卡斯 盧卡斯 凯瑟琳 凱薩琳 史密斯 瑪格麗特 玛格丽特 穆罕默德 法蒂玛 伊莎贝尔 亚历克斯 亞歷克斯 瓦西里 谢尔盖 卡特琳娜
`);
/** Children are called by them, doubled: "妞妞". */
const petSigns = new Set('妞豆果糖圆圓毛乐樂欢歡甜壮虎');
const beforeDot = new RegExp(`[${foreignSigns}皮勃摩赖賴琪蒙理治约翰卫衛易保珍安玉麦麥琼瓊逊遜顿頓森林大路彼得王金朴]`);
const foreignSign = new RegExp(`[${foreignSigns}]`);
const transcribedName = new RegExp(`[${foreignSigns}]{3,6}`, 'y');

/**
 * Returns `start` itself where no surname begins, so callers compare the two. Pairs go first:
 * "司马光" gives `start + 2`, although 司 alone is a surname too.
 */
const surnameEnd = (text: string, start: number): number =>
  start +
  (longSurnames.has(text.slice(start, start + 2)) || japaneseSurnames.has(text.slice(start, start + 2))
    ? 2
    : Number(surnames.has(text[start]!) || alsoSurnames.has(text[start]!)));
const surnamePoints = (surname: string) =>
  surname.length > 1 ? 4 : surnames.has(surname) ? 3 : frequentSurnames.has(surname) ? 2 : 1;
const signPoints = (sign: string) => (givenSigns.has(sign) ? 2 : rareGivenSigns.has(sign) ? 1 : 0);

/** One or two signs of a given name. */
function* givenNamesAt(text: string, start: number): Generator<ScoredName> {
  // The points add up over the signs: two usual ones yield 2 for the first and then 4 for both. A
  // sign worth nothing ends the search, as a longer name would contain it as well.
  let points = 0;
  for (let end = start + 1; end <= start + 2 && han.test(text[end - 1] ?? ''); end++) {
    const sign = signPoints(text[end - 1]!);
    if (!sign) return;
    points += sign;
    yield { start, end, points };
  }
}

/** A sure surname with any signs behind it that are no word: "隋意". */
function* unknownGivenNamesAt(text: string, start: number, from: number, points: number): Generator<ScoredName> {
  if (!isBorder(text, from)) return;
  for (let end = from + 1; end <= from + 2; end++) {
    const sign = text[end - 1] ?? '';
    if (!han.test(sign) || noGivenSign.test(sign) || behind.at(text, end - 1)) return;
    // "唐晓芙", "彭家煌": one sign tells, and the word finder knows no word there.
    const isTold = end > from + 1 && isBorder(text, from + 1) && isBorder(text, end);
    // A surname of 3 points thus reaches 6 with one usual sign (3 + 1 + 2), but stays at 3 where
    // the borders don't show two loose signs.
    const extra = isTold ? 1 + Math.max(signPoints(text[from]!), signPoints(sign)) : 0;
    yield { start, end, points: points + extra, isUnknown: true };
  }
}

/** "卡洛斯·门德斯", found by its dot. */
function* foreignNamesAround(text: string, dot: number): Generator<ScoredName> {
  foreignName.lastIndex = dot;
  const rest = foreignName.exec(text)?.[0];
  let start = dot;
  // Walks back at most five signs. In "卡洛斯·门德斯" the dot is at 3, `start` goes to 0 and `rest` has
  // 4 signs, so the name is 0 to 7.
  while (start > dot - longestForeignPart && beforeDot.test(text[start - 1] ?? '')) start--;
  if (rest && start < dot) yield { start, end: dot + rest.length, points: 20 };
}

/** "米尔扎提" */
function* transcribedNamesAt(text: string, start: number): Generator<ScoredName> {
  transcribedName.lastIndex = start;
  const name = transcribedName.exec(text)?.[0];
  // A run counts only from its first sign, or later signs would yield shorter names of their own.
  // Three signs get 2 points, four to six get 5.
  if (name && !foreignSign.test(text[start - 1] ?? ''))
    yield { start, end: start + name.length, points: name.length > 3 ? 5 : 2, isUnknown: true };
}

/** Behind a label and in a row, a name may be any word: "患者:温暖", "胡图、白雪". */
const isInField = (text: string, { start, end }: Range): boolean =>
  !han.test(text[end] ?? '') &&
  (text[start - 1] === '、' || (text[start - 1] === ':' && before.endingAt(text, start)?.points === 5));

function* namesInFieldAt(text: string, start: number, surname: number): Generator<ScoredName> {
  for (let end = surname + 1; end <= surname + 2; end++)
    if (isInField(text, { start, end })) yield { start, end, points: 3 };
}

/** "伊藤女士", where a sentence begins or goes on behind a comma */
function* strangersAt(text: string, start: number): Generator<ScoredName> {
  // The title that the pattern demands adds its own 5 points through `behind`, so 伊藤 in "伊藤女士"
  // comes to 6.
  stranger.lastIndex = start;
  const name = stranger.exec(text)?.[0];
  if (name && !han.test(text[start - 1] ?? '') && !noGivenSign.test(name))
    yield { start, end: start + name.length, points: 1, isUnknown: true };
}

/** Whether a surname with a given name is another word. The word finder knows some people as well: "胡志明". */
function isOrdinary(text: string, start: number, given: number, end: number): boolean {
  if (ordinaryWords.has(text.slice(start, end)) || wordsLikeGivenNames.has(text.slice(given, end))) return true;
  // A sure surname and two signs that the word finder knows as one word are still a person.
  // Otherwise a missing border behind the surname means an ordinary word.
  const isPerson = end === given + 2 && surnames.has(text[start]!) && isOneWord(text, { start, end });
  return !isBorder(text, given) && !isPerson;
}

function* namesAt(text: string, start: number): Generator<ScoredName> {
  yield* foreignNamesAround(text, start);
  yield* strangersAt(text, start);
  yield* latinNamesAt(text, start);
  for (let end = start + 2; end <= start + 4; end++)
    if (foreignNames.has(text.slice(start, end))) yield { start, end, points: 6 };
  // Four signs or more end the search, so "米尔扎提" isn't also read as the surname 米 with a given
  // name.
  for (const name of transcribedNamesAt(text, start)) {
    yield name;
    if (name.end > start + 3) return;
  }
  if (text[start] === text[start + 1] && (givenSigns.has(text[start]!) || petSigns.has(text[start]!)))
    yield { start, end: start + 2, points: 5, isUnknown: true };
  // "大刘"
  if (text[start] === '大' && surnames.has(text[start + 1] ?? '') && !han.test(text[start + 2] ?? ''))
    yield { start, end: start + 2, points: 4 };
  // "小刘" gets 6 because a surname of one sign follows; any other sign must have points as a given
  // sign to get past 4. With 阿 the flag is left off, so `isWord` doesn't compare the name with
  // known words.
  if (/[小老阿]/.test(text[start]!)) {
    const end = start + 2;
    const isSurname = surnameEnd(text, start + 1) === end;
    const points = isSurname ? 6 : 4 + signPoints(text[start + 1] ?? '');
    if (points > 4) yield { start, end, points, isUnknown: text[start] !== '阿' };
    return;
  }
  const end = surnameEnd(text, start);
  if (end > start) {
    const points = surnamePoints(text.slice(start, end));
    yield { start, end, points };
    yield* namesInFieldAt(text, start, end);
    // In "刘先生" the title follows at once, and going on could take its signs for a given name.
    if (behind.leadAt(text, end)) return;
    if (points > 2) yield* unknownGivenNamesAt(text, start, end, points);
    for (const given of givenNamesAt(text, end)) {
      const isWord = isOrdinary(text, start, end, given.end);
      // Two signs must bring more than 2 points, one sign more than 1. 刘 with two usual signs
      // makes 3 + 4 + 1 = 8; if the whole is an ordinary word, it makes 3 + 4 - 2 = 5.
      const isWhole = !isWord && given.points > (given.end > end + 1 ? 2 : 1);
      const extra = isWhole ? 1 : isWord ? -2 : 0;
      yield { start, end: given.end, points: points + given.points + extra, isUnknown: isWord };
    }
    if (givenNames.has(text.slice(end, end + 2)) && !isOrdinary(text, start, end, end + 2))
      yield { start, end: end + 2, points: 6 };
  }
  // Without a surname it takes two usual signs, or a usual and a rare one that the word finder
  // doesn't join. A lone sign gets 0.5 and depends on what stands beside it.
  for (const given of givenNamesAt(text, start))
    if (
      (given.points === 4 || (given.points === 3 && !isOneWord(text, { start, end: given.end }))) &&
      !wordsLikeGivenNames.has(text.slice(start, given.end))
    )
      yield { ...given, points: 5 };
    else if (given.end === start + 1) yield { ...given, points: 0.5 };
}

/** The word finder joins the end of a title with the name: "同|事项|英杰". */
const leadBefore = (text: string, start: number) => (before.endingAt(text, start)?.points ?? 0) >= leadPoints;

/** "张" counts sheets: "多张光盘". */
const counted = /[一二两兩三四五六七八九十多每几幾这這那\d] ?$/;
const isCount = (text: string, start: number) =>
  /[张張]/.test(text[start]!) && counted.test(text.slice(Math.max(0, start - 2), start));

/** "傅" is no surname in "朱师傅". */
const isInsideTitle = (text: string, start: number) => (behind.leadAt(text, start - 1)?.end ?? 0) > start;

const pairs = Array.from([...givenSigns, ...petSigns], (sign) => sign + sign);
/**
 * The finder asks this table at every place; otherwise it tries a place only for an outer reason,
 * such as a line start, a label or a title. A new kind of name whose beginning isn't listed here
 * would be missed in the middle of a sentence.
 */
const mayBeName = beginsLike([
  ...surnames,
  ...alsoSurnames,
  ...longSurnames,
  ...japaneseSurnames,
  ...foreignNames,
  ...givenNames,
  ...pairs,
  ...'小老阿·・•',
]);

/**
 * `longest` is how many signs the finder goes back from a title. `reading` takes "(Li Na)" behind
 * a name and must end with a single closing sign, because the finder cuts off the last character
 * matched.
 */
export const chinese: NameScript = {
  namesAt,
  mayBegin: mayBeName,
  longest: 4,
  alone: 1.5,
  reading: /^ ?\([A-Z][A-Za-z]+(?:[ ,-]{1,2}[A-Za-z]+){0,3}[),]/,
  before,
  behind,
  beginsWord: isBorder,
  endsWord: isBorder,
  isWord: (text, place) => {
    const name = text.slice(place.start, place.end);
    const points = behind.at(text, place.end)?.points ?? 0;
    // A single sign needs a title worth 5 behind it or 姓 in front: 刘 can pass in "刘总", but not in
    // "刘说".
    if (nobody.has(name) || points < 0 || (name.length === 1 && points < 5 && text[place.start - 1] !== '姓'))
      return false;
    // A field skips the border and word checks below, but not the refusals above: in "患者:老师" 老师 is
    // still nobody.
    if (isInField(text, place)) return true;
    if (name.endsWith('道') && /[:"“「]/.test(text[place.end] ?? '')) return false;
    const isTitled = points >= leadPoints && surnameEnd(text, place.start) > place.start;
    if (
      isInsideTitle(text, place.start) ||
      isCount(text, place.start) ||
      (place.isUnknown && !isTitled && isOneWord(text, place))
    )
      return false;
    // In front, a joining 和 or a label makes up for a missing border; behind, a title does.
    const begins = isBorder(text, place.start) || and.test(text[place.start - 1]!) || leadBefore(text, place.start);
    return begins && (isBorder(text, place.end) || points >= leadPoints);
  },
  *partsOf(name) {
    yield name;
    const parts = name.split(/[·・• ]/);
    if (parts.length > 1) yield* parts;
    const end = surnameEnd(name, 0);
    if (end > 1) yield name.slice(0, end);
    const given = { start: end, end: name.length };
    // Without a surname `end` is 0, so the rest is the whole name and may be yielded a second
    // time.
    const rest = name.slice(end);
    if (rest.length > 1 && !isOneWord(name, given) && !wordsLikeGivenNames.has(rest)) yield rest;
  },
};
