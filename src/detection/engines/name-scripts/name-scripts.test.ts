import { expect, it } from 'vitest';
import { PiiDetector } from '../../pipeline/detector';
import { RegexEngine } from '../regex-engine';

/** The people that are hidden in a text, each place of them. */
async function peopleIn(text: string, language: string): Promise<string[]> {
  const detector = new PiiDetector([new RegexEngine()], { echo: { enabled: false } });
  const { detectedSpans } = await detector.detect(text, { language });
  return detectedSpans.filter(({ label }) => label === 'private_person').map((span) => span.text);
}

it.each([
  // A whole name needs nothing beside it.
  ['ja', '昨日、高橋美咲が書類を持って来た。', ['高橋美咲']],
  ['zh', '昨天李晓燕把文件送来了。', ['李晓燕']],
  ['ko', '어제 김민수가 서류를 가져왔다.', ['김민수']],
  ['ar', 'أمس أحضر محمد العلوي الأوراق.', ['محمد العلوي']],
  ['he', 'אתמול הביאה מיכל כהן את המסמכים.', ['מיכל כהן']],
  // Any other word is one behind a title.
  ['ja', '小鳥遊さんに連絡してください。', ['小鳥遊']],
  ['zh', '请联系欧阳女士和马师傅。', ['欧阳', '马']],
  ['ko', '두리 씨와 박 과장에게 전화하세요.', ['두리', '박']],
  ['ar', 'اتصل بالسيد راجيش، من فضلك.', ['راجيش']],
  ['he', 'נא להתקשר לד"ר סבטלוב, בבקשה.', ['סבטלוב']],
  // A strange name behind a relative is no ordinary word.
  ['ar', 'سألت جدتك تيغيست وأم هاشم عن الموعد.', ['تيغيست', 'أم هاشم']],
  ['he', 'חותנו פקאדו והשמאי אבו-רביע יגיעו מחר.', ['פקאדו', 'אבו-רביע']],
  // A name that is an ordinary word as well, set apart.
  ['he', 'נציג: עידן, מוקד השירות', ['עידן']],
  // Whoever is in a row with somebody.
  ['zh', '姓名：王芳、白雪、张伟。', ['王芳', '白雪', '张伟']],
  ['ko', '참석: 이영희 팀장, 박솔, 최보람', ['이영희', '박솔', '최보람']],
  // The readings, in brackets and behind a label.
  ['ja', '氏名：佐藤 健（さとう けん）', ['佐藤 健', 'さとう けん']],
  ['ar', 'حضر سامي وبدر الاجتماع أمس.', ['سامي', 'بدر']],
  // Who speaks in a chat.
  ['he', '[9:55] פקאדו: מי מביא קפה?', ['פקאדו']],
  ['ja', '18:02\t翼\t遅れる\n18:03\t岬\t了解', ['翼', '岬']],
  ['ko', '[가람] [오후 7:02] 다들 왔어?', ['가람']],
  ['ko', '오후 3:12, 금다솜 : 네 가능해요.', ['금다솜']],
  ['ko', '2024. 9. 3. 오전 8:14, 큰솔 : 잘 다녀왔어요?', ['큰솔']],
  ['ja', '7:14 林: おはようございます', ['林']],
  ['zh', '陈默：周六打球谁来？\n何苗：我不行。\n陈默：那还差一个。\n何苗：下周吧。', ['陈默', '何苗', '陈默', '何苗']],
  // A title is written together with the name.
  ['ko', '어제 박팀장이 위원장에게 전화했다.', ['박']],
  // What given names are made of tells one that no list holds.
  ['ja', '書類を菅田将暉に渡してください。', ['菅田将暉']],
  ['ko', '서류를 노홍철에게 주세요.', ['노홍철']],
  ['zh', '昨天遇到彭家煌，他说没事。', ['彭家煌']],
  // Any word for a person leads to a name.
  ['ja', '第二当事者 金 相宇(キム・サンウ、29歳)', ['金 相宇', 'キム・サンウ']],
  ['zh', '验光师Kelvin的态度恶劣。询问人:解放、曾红叶', ['Kelvin', '解放', '曾红叶']],
  ['ko', '아들 데이비드가 영희한테 전화했다.', ['데이비드', '영희']],
  ['ko', '서명: 야엘 김, 마이클 페데르센', ['야엘 김', '마이클 페데르센']],
  // Names from elsewhere, and what children are called.
  ['zh', '乙方签字:古丽娜尔·买买提。昨天妞妞来了。', ['古丽娜尔·买买提', '妞妞']],
])('finds people: %s %s', async (language, text, people) => {
  expect(await peopleIn(text, language)).toEqual(people);
});

it.each([
  ['ja', '患者：森 健一。森は昨日退院し、森林公園を歩いた。', ['森 健一', '森']],
  ['zh', '原告：欧阳志远。志远说，欧阳也来了。', ['欧阳志远', '志远', '欧阳']],
  ['ko', '성명: 제갈민서. 민서는 오늘 제갈 씨와 만났다.', ['제갈민서', '민서', '제갈']],
  ['ar', 'الشاهد: سامي الحلواني. ثم سألوا سامياً عن الوقت.', ['سامي الحلواني', 'سامياً']],
  ['he', 'לכבוד רונן ויצמן. שלחנו לרונן ולויצמן מכתב.', ['רונן ויצמן', 'רונן', 'ויצמן']],
])('finds whole names and their parts again: %s %s', async (language, text, people) => {
  expect(await peopleIn(text, language)).toEqual(people);
});

it.each([
  ['ja', 'お客様と皆さんは、山田町の森林で田中商店の担当者を待つ。'],
  ['zh', '高兴的顾客在王府井路的医院方便地付款，成功率很高。'],
  ['zh', '您有多张网卡，明天笑道：一共五张光盘。'],
  ['ko', '초기 버전\n\n 버전 0.54\n\n 버전 0.60\n\n 버전 0.99\n'],
  ['ko', '이용자는 설정을 변경하고 정보를 저장한다. 고객님, 이미지를 선택하세요.'],
  ['ar', 'على المدير العام حفظ الملف باسم آخر في المجلد الرئيسي.'],
  ['he', 'המנהל החדש ביקש לשמור את הקובץ בשם אחר.'],
  ['he', 'ניתן לשפר את נתיב הקובץ, ולגבי הגופן: כוכב אחד אינה בחירה.'],
])('takes no ordinary word, street or company for a name: %s %s', async (language, text) => {
  expect(await peopleIn(text, language)).toEqual([]);
});

it.each([
  ['ja', '田'],
  ['zh', '王'],
  ['ko', '김 '],
  ['ar', 'محمد '],
  ['he', 'כהן '],
])('reads a long text of one word in little time: %s %s', async (language, word) => {
  const before = process.cpuUsage();
  await peopleIn(word.repeat(200_000 / word.length), language);
  expect(process.cpuUsage(before).user / 1e6).toBeLessThan(10);
});
