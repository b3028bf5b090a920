import { wordSet } from '../../word-set';
import { createSpacelessStrategy } from '../create-spaceless-strategy';

export const japanese = createSpacelessStrategy({
  language: 'ja',
  // Two signs of a name with three or four, three of a longer one: 田中太郎, 長谷川次郎.
  familyName: /^\p{Script=Han}{3}(?=\p{L}{2,3}$)|^\p{Script=Han}{2}(?=\p{L}{1,2}$)/u,
  neverNames: wordSet(`
    日本 東京 大阪 京都 中国 会社 大和 明日 今日 昨日 本人 高山 中山 山中 大島 大川 小川 山本町 金沢 広島 長野 千葉 福島 山口 宮城 石川 富山 香川 上野 中野 平野 大野 森林 水野 青山 田中町 はる ハル
    ハナ マサ トミ さくら ひかり のぞみ みどり あおい ゆき そら 名古屋 横浜 札幌 神戸 福岡 仙台 埼玉
  `),
});
