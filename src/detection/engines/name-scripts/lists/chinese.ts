/*!
 * The words in this file come from jieba, Copyright (c) 2013 Sun Junyi.
 *
 * MIT License
 *
 * Copyright (c) 2020-present LongYinan
 *
 * Permission is hereby granted, free of charge, to any person obtaining a copy
 * of this software and associated documentation files (the "Software"), to deal
 * in the Software without restriction, including without limitation the rights
 * to use, copy, modify, merge, publish, distribute, sublicense, and/or sell
 * copies of the Software, and to permit persons to whom the Software is
 * furnished to do so, subject to the following conditions:
 *
 * The above copyright notice and this permission notice shall be included in all
 * copies or substantial portions of the Software.
 *
 * THE SOFTWARE IS PROVIDED "AS IS", WITHOUT WARRANTY OF ANY KIND, EXPRESS OR
 * IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF MERCHANTABILITY,
 * FITNESS FOR A PARTICULAR PURPOSE AND NONINFRINGEMENT. IN NO EVENT SHALL THE
 * AUTHORS OR COPYRIGHT HOLDERS BE LIABLE FOR ANY CLAIM, DAMAGES OR OTHER
 * LIABILITY, WHETHER IN AN ACTION OF CONTRACT, TORT OR OTHERWISE, ARISING FROM,
 * OUT OF OR IN CONNECTION WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE
 * SOFTWARE.
 */

/*!
 * The words in this file come from @faker-js/faker.
 *
 * Faker - Copyright (c) 2022-2025
 *
 * This software consists of voluntary contributions made by many individuals.
 * For exact contribution history, see the revision history
 * available at https://github.com/faker-js/faker
 *
 * Permission is hereby granted, free of charge, to any person obtaining
 * a copy of this software and associated documentation files (the
 * "Software"), to deal in the Software without restriction, including
 * without limitation the rights to use, copy, modify, merge, publish,
 * distribute, sublicense, and/or sell copies of the Software, and to
 * permit persons to whom the Software is furnished to do so, subject to
 * the following conditions:
 *
 * The above copyright notice and this permission notice shall be
 * included in all copies or substantial portions of the Software.
 *
 * THE SOFTWARE IS PROVIDED "AS IS", WITHOUT WARRANTY OF ANY KIND,
 * EXPRESS OR IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF
 * MERCHANTABILITY, FITNESS FOR A PARTICULAR PURPOSE AND
 * NONINFRINGEMENT. IN NO EVENT SHALL THE AUTHORS OR COPYRIGHT HOLDERS BE
 * LIABLE FOR ANY CLAIM, DAMAGES OR OTHER LIABILITY, WHETHER IN AN ACTION
 * OF CONTRACT, TORT OR OTHERWISE, ARISING FROM, OUT OF OR IN CONNECTION
 * WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE SOFTWARE.
 *
 * ===
 *
 * From: https://github.com/faker-js/faker/commit/a9f98046c7d5eeaabe12fc587024c06d683800b8
 * To: https://github.com/faker-js/faker/commit/29234378807c4141588861f69421bf20b5ac635e
 *
 * Based on faker.js, copyright Marak Squires and contributor, what follows below is the original license.
 *
 * ===
 *
 * faker.js - Copyright (c) 2011-2020
 * Marak Squires
 * http://github.com/marak/faker.js/
 *
 * faker.js was inspired by and has used data definitions from:
 *
 *  * https://github.com/stympy/faker/ - Copyright (c) 2007-2010 Benjamin Curtis
 *  * http://search.cpan.org/~jasonk/Data-Faker-0.07/ - Copyright 2004-2005 by Jason Kohles
 *
 * Permission is hereby granted, free of charge, to any person obtaining
 * a copy of this software and associated documentation files (the
 * "Software"), to deal in the Software without restriction, including
 * without limitation the rights to use, copy, modify, merge, publish,
 * distribute, sublicense, and/or sell copies of the Software, and to
 * permit persons to whom the Software is furnished to do so, subject to
 * the following conditions:
 *
 * The above copyright notice and this permission notice shall be
 * included in all copies or substantial portions of the Software.
 *
 * THE SOFTWARE IS PROVIDED "AS IS", WITHOUT WARRANTY OF ANY KIND,
 * EXPRESS OR IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF
 * MERCHANTABILITY, FITNESS FOR A PARTICULAR PURPOSE AND
 * NONINFRINGEMENT. IN NO EVENT SHALL THE AUTHORS OR COPYRIGHT HOLDERS BE
 * LIABLE FOR ANY CLAIM, DAMAGES OR OTHER LIABILITY, WHETHER IN AN ACTION
 * OF CONTRACT, TORT OR OTHERWISE, ARISING FROM, OUT OF OR IN CONNECTION
 * WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE SOFTWARE.
 */

// Written by tools/make-name-lists.mjs

import { wordSet } from '../../../word-set';

/** Signs that many given names have */
export const givenSigns = wordSet(`
一 丁 万 三 东 中 丹 丽 乃 义 乐 乔 乙 乾 云 亚 亞 亦 京 亭 亮 仁 仙 仪 仲 伊 伟 伦 伯 佐 佩 佳 依 侠 侯 俊 俠 修 倩 倫 偉 健 傑 僧 儀 儒 允 兆 光 克 全 兰 兴 兹 军 冠 冬 冰 凤 凯 凱
刘 刚 剛 劉 勇 勋 勒 勤 勳 华 卓 博 卡 卫 卿 叔 叹 吉 君 启 吳 吴 呈 哥 哲 啟 啸 喬 嘆 嘉 嘯 国 國 圣 城 培 堂 堡 堯 塔 塞 壽 夢 天 夫 奇 奎 奕 奥 奧 妍 姆 姊 姐 娇 娜 娟 婷 嬌 子 孔
孙 孝 孟 孫 宁 宇 安 宋 宏 宗 宝 家 宸 宾 寧 寨 寶 寺 寿 尔 尧 尼 展 山 岩 岭 岳 峰 峻 崇 嶺 嶽 巖 川 州 巴 帅 希 帥 平 庄 庆 庙 康 廟 延 廷 建 开 弘 強 强 彤 彥 彦 彪 彬 德 志 忠 思
怡 恆 恒 恩 恭 悅 悦 惠 愚 慧 慶 懿 成 扬 抚 拉 振 揚 撫 擎 政 敏 敬 文 斌 斐 斯 新 方 旭 昆 昊 昌 明 昕 春 昭 晉 晋 晓 晟 晨 普 智 曉 曼 朗 朝 朱 李 杨 杰 東 松 林 果 柏 柱 栋 树 桂
桐 梁 梅 梓 梦 棟 森 楊 楚 楷 榕 榮 樂 樹 欣 欽 正 武 毅 氏 民 永 汉 汐 汝 江 沐 沫 河 治 泉 波 泰 泽 洁 洋 洛 津 洪 浩 海 涛 涵 淵 淼 渊 湖 湘 湾 源 溪 漢 潇 潔 澤 濤 瀚 瀟 灣 灵 炎
炫 炳 烨 焕 焱 然 煊 煜 煥 熙 熠 燁 燕 爵 爷 爺 爾 玄 玉 王 玥 玲 珈 珍 珠 琪 琳 琴 瑜 瑞 瑤 瑶 瑾 瓦 甫 田 癸 皓 眉 睿 碧 磊 祖 祥 祺 祿 禄 福 秀 秉 秋 程 穎 立 笑 紅 納 紫 紹 維 红
纳 绍 维 罗 羅 美 義 羽 翊 翔 翠 翰 耀 聖 聪 聰 肃 肅 胤 臣 致 興 航 良 艳 艺 芬 芳 苍 苑 苡 若 英 茂 茗 茲 荣 莉 莊 莱 莲 華 菲 萊 萍 萨 萬 萱 蒂 蒙 蒼 蓉 蓮 薩 藝 蘭 虎 融 衛 衡 裕
襄 詩 誉 語 誠 諾 謙 譽 诗 诚 语 诺 谦 豔 豪 貝 貞 貴 賓 賢 贝 贞 贤 贵 赫 超 越 軍 軒 輔 輝 轩 辅 辉 辛 辰 远 迪 逊 逸 遂 遜 遠 郎 金 鈞 鈺 銘 鋒 錦 錫 鎮 鑫 钦 钧 钰 铭 锋 锡 锦 镇
開 閣 阁 阳 阿 陵 陽 隆 雄 雅 雨 雪 雯 雲 雷 震 霖 霞 靈 青 靖 静 靜 韜 韬 順 顏 顺 颖 颜 風 风 飛 飞 香 馥 馨 馳 駒 騫 驰 驹 骞 魏 魯 鲁 鳳 鳴 鴻 鵬 鶴 鷺 鸣 鸿 鹏 鹤 鹭 麗 麟 黎 默
鼎 齊 齐 齡 龄 龍 龙
`);

/** Signs that given names have, and other words as often */
export const rareGivenSigns = wordSet(`
七 丕 世 丘 丛 丝 丞 严 丰 临 丸 主 举 久 之 乌 乘 九 习 乡 书 二 五 井 亨 亲 人 仆 介 从 仓 仔 仕 代 令 仰 任 伍 伏 伐 休 众 传 伸 佔 何 余 佛 來 侍 便 保 信 俭 倉 傅 備 傳 僕 儉 儿
兀 元 兄 充 先 兒 入 八 公 六 兵 其 典 养 兼 再 农 冲 冷 凌 凝 凡 刀 切 列 则 初 利 則 剑 劍 力 劝 功 加 努 劲 劳 势 勁 勃 勝 勞 勢 勸 化 北 匡 区 医 區 千 升 半 卒 南 卜 占 卢 印 卷
历 厚 原 县 友 双 发 取 叙 叢 口 古 召 可 台 史 右 叶 司 合 同 名 后 向 吓 吕 含 听 吾 呂 呆 告 周 命 咸 哈 唐 商 問 善 喊 喜 喝 嗣 嘴 嚇 嚴 四 回 因 园 围 固 图 圆 圍 園 圓 圖 土 圭
均 坚 坝 坡 坦 坪 垣 埃 執 基 堅 塘 增 墨 壁 壩 士 壮 壯 声 备 复 夏 大 太 头 夷 奈 奉 奏 契 奔 女 奴 奶 如 妃 妈 妙 妮 妹 姑 姓 姨 姬 威 娃 娘 娴 婆 婉 婴 媚 媛 媽 嫂 嫻 嬤 嬰 嬷 字
存 孚 季 学 學 守 官 定 宜 客 宣 室 宪 宫 宮 宰 容 宽 寄 寅 密 富 寒 察 寬 封 射 将 將 尉 尊 小 少 尖 尚 尹 尽 尾 居 屏 履 屯 岗 岚 岛 峡 峪 島 峽 崖 崗 嵐 嵩 巍 巡 巢 左 巧 巨 巾 布
帆 师 帕 帝 带 師 帮 帶 常 幫 干 幸 幹 幼 广 库 应 庚 府 庫 庭 庵 廉 廣 异 式 引 弗 弟 张 張 弼 归 录 彝 彩 彭 影 征 径 律 後 徑 得 從 御 復 微 徵 徽 心 必 忍 忙 念 忽 怀 怒 性 总 恺
惊 惜 惟 愈 愛 愷 慈 慎 慕 慰 憲 應 懷 戈 戴 房 才 扎 托 执 扶 承 抗 折 抢 护 抱 拔 招 拜 拱 拳 拿 挥 挺 捷 授 掌 採 提 揮 搖 搶 摇 摩 操 擒 改 攻 放 敗 敘 教 散 敦 斋 斗 施 旋 族 旗
无 日 旦 早 时 旺 昂 易 星 映 显 時 晃 晖 景 晴 晶 暉 曜 曲 書 曹 曾 月 朋 服 望 木 未 末 本 朴 权 杉 杏 村 杜 来 杲 杵 板 极 枝 枫 柔 柜 查 柳 标 校 根 格 桃 桑 桓 桢 桥 桦 梢 梨 植
椒 椿 楓 楠 楨 極 楼 榜 槐 樓 標 横 樸 樺 橋 橫 櫃 權 欢 欲 歡 步 歷 歸 死 殷 殿 母 毓 毛 水 汁 求 汗 池 汤 沃 沅 沙 沛 沟 沪 泓 法 注 洞 洲 派 济 浦 浪 浮 润 淇 淞 淮 深 淳 清 渐 渠
渡 温 港 游 湯 溝 溫 滅 满 滨 滩 滬 滿 演 漸 潛 潜 潤 潭 潮 澄 澍 濟 濱 灘 火 灭 灯 灿 炜 烈 烏 烟 焉 無 煒 煙 照 熊 燈 營 燦 燮 爱 父 牛 牧 特 状 狀 狗 狮 狼 献 獅 獻 率 玛 环 班 球
理 琏 琛 琦 琼 瑛 瑟 瑩 瑪 璉 璋 璐 璞 環 瓊 瓜 甘 甚 生 用 甲 申 男 留 略 異 疾 病 登 發 白 百 皆 皇 皋 皮 皱 皺 盈 益 监 盖 盘 盛 盡 監 盤 盧 直 相 真 眼 眾 督 知 石 破 碑 礼 祁 祚
神 祠 祯 禎 禧 禮 禹 离 科 秦 积 称 稱 穆 積 站 竟 章 端 竹 笙 笛 答 策 筠 简 管 箭 節 範 簡 米 粉 粮 精 糖 糧 紀 約 紋 純 素 索 統 絲 經 綠 綱 網 綸 綿 緒 線 縣 總 繡 繼 續 约 纪 纯
纲 纶 纹 线 经 统 绣 继 绪 续 绵 绿 网 置 羊 群 翁 習 翼 老 考 者 耕 耳 耶 耿 联 聚 聞 聯 聲 聽 肇 肉 肯 育 胆 背 胜 胡 脈 脉 腊 腾 膽 臘 臨 自 至 臺 舅 舉 舍 舒 舜 舞 舟 艾 节 芝 花
芹 芽 苌 苏 苗 范 茶 茹 草 荫 药 莫 莹 莺 莽 菊 菜 萇 营 萧 葆 葉 著 葛 蓋 蓝 蔚 蔭 蕭 蕾 薇 藍 藏 藤 藥 藩 藻 蘇 虚 虛 虞 虫 虹 蛇 蜀 蜂 蝶 蟠 蟲 行 衍 街 衝 衣 衫 裡 西 見 親 覺 觀
见 观 觉 言 訓 記 詔 詞 調 諫 諭 諸 謀 謂 謝 謨 譯 護 讓 让 训 记 词 诏 译 诸 调 谋 谏 谓 谕 谟 谢 谷 豆 豐 象 豫 財 貫 費 貽 賀 賈 賜 賽 贊 财 败 贯 费 贺 贻 贾 赐 赛 赞 赤 赵 起 趙
足 跃 路 跳 躍 載 輕 輪 轉 转 轮 轻 载 辞 辭 農 辽 达 迁 过 迎 运 进 连 迦 述 适 选 通 逢 連 進 逵 遇 遊 運 過 道 達 遙 遥 適 遵 遷 選 遼 邑 邦 郡 郭 鄉 酒 醫 采 里 重 野 釗 鈴 銀 銅
銓 銳 鋼 錄 錢 鍾 鎖 鎬 鏡 鏢 鐵 鐸 鑄 钊 钟 钢 钱 铁 铃 铎 铜 铨 银 铸 锁 锐 镐 镖 镜 長 长 門 闐 闖 门 问 闯 闻 阗 阵 阶 陆 陈 降 陣 陪 陳 陶 陸 階 随 隐 隨 隱 雀 雁 集 雍 雙 雞 離
霆 霍 霜 露 霸 非 韋 韓 韦 韩 音 韵 韶 韻 須 頓 領 頭 顯 须 顿 领 養 餘 館 馆 首 馬 駿 騎 騰 驚 马 骏 骑 骨 高 鬥 鬼 魚 鯨 鱼 鲸 鳥 鶯 鷹 鸟 鸡 鹰 鹹 鹿 麥 麦 麻 黃 黄 黑 鼐 鼓 齋 龜
龟
`);

/** Ordinary words that look like a name */
export const ordinaryWords = wordSet(`
万一 万万 万众 万余 万余元 万余名 万元 万公里 万千 万千瓦 万千米 万卷 万历 万县 万古 万台 万名 万向 万国 万圭 万头 万学文 万安 万宝 万家 万尾 万山 万州 万左右 万张 万方 万日元 万民 万港元 万状 万福 万科
万站 万米 万线 万维网 万美元 万象 万载 万达 万道 万里 万金 万门 严加 严守 严家 严密 严寒 严峻 严明 严查 严格 严肃 严重 于洋 付印 付托 付託 付費 付费 付錢 付钱 任一 任何 任何人 任命 任官 任性 任教 任用
任脈 任脉 任选 任選 何人 何來 何其 何如 何必 何方 何日 何时 何時 何来 何用 何者 何門 何门 何須 何须 余万 余万元 余公里 余力 余千米 余名 余家 余程 余米 余粮 余者 余脉 余钱 余音 余首 余鱼 关东 关中 关兴
关切 关卡 关口 关头 关子 关山 关岛 关帝 关平 关心 关注 关照 关爱 关联 关联方 关节 关节炎 关西 关连 关门 关露 刘彦彬 劉彥彬 包乾 包含 包围 包圍 包头 包子 包容 包干 包房 包扎 包月 包涵 包皮 包穀 包管 包紮
包藏 包衣 包谷 包金 包頭 史书 史学 史学家 史學 史學家 史家 史方 史書 史記 史记 史鏢頭 史镖头 叶县 叶家 叶肉 叶轮 向來 向善 向心 向来 向背 吳國 吳縣 吴县 吴国 周一 周三 周二 周五 周代 周六 周初 周口 周四
周围 周圍 周天 周家 周恩來 周恩来 周日 周易 周朝 周末 周济 周游 周濟 周至 周转率 周遊 周長 周长 唐代 唐初 唐宋 唐朝 唐末 嚴加 嚴守 嚴家 嚴密 嚴寒 嚴峻 嚴明 嚴查 嚴格 嚴肅 嚴重 塗改 夏代 夏历 夏县 夏商周
夏国 夏國 夏天 夏季 夏日 夏曆 夏朝 夏秋 夏秋季 夏縣 夏至 孔融 孟县 孟家 孟津 孟縣 季军 季梁 季節 季節性 季节 季节性 季軍 季風 季風區 季風性 季风 季风区 季风性 安七州 安东 安丰 安乐 安乡 安全 安南 安县 安国
安國 安宁 安定 安定門 安定门 安家 安寧 安居 安布 安庆 安徽 安心 安慰 安慶 安放 安東 安樂 安泰 安源 安溪 安生 安縣 安置 安西 安豐 安适 安適 安鄉 安阳 安陆 安陸 安陽 安頓 安顿 宋代 宋朝 尚书 尚可 尚存 尚无
尚書 尚未 尚無 岳家 常人 常任 常備 常备 常山 常州 常常 常服 常温 常溫 常理 常用 常綠 常绿 常見 常见 常言 常言道 庄严 庄家 庄重 庞大 康定 张北县 张本 张湾区 張北縣 張本 張灣區 徐州 徐海 成书 成亲 成人 成仙
成佛 成全 成功 成功率 成功者 成化 成名 成命 成因 成天 成家 成山 成岩 成巖 成帝 成心 成才 成敗 成文 成方 成日 成書 成本 成果 成法 成立 成群 成虫 成蟲 成行 成衣 成見 成親 成见 成語 成语 成败 成長 成長性
成长 成长性 成風 成风 成魚 成鱼 文中 文书 文人 文传 文傳 文化 文化区 文化區 文化史 文化宫 文化宮 文化站 文化節 文化节 文化路 文化館 文化馆 文华 文史 文告 文哥 文墨 文士 文字 文字学 文字學 文学 文学史 文学士
文学家 文学馆 文學 文學史 文學士 文學家 文學館 文官 文山 文山州 文峰 文帝 文广 文库 文庙 文庫 文廟 文廣 文思 文才 文教 文書 文本 文治 文法 文泰 文火 文献 文獻 文王 文理 文理科 文科 文章 文联 文聯 文臣 文艺
文華 文藝 文言 文言文 文豪 文辞 文辭 文选 文選 文采 文集 文静 文靜 文風 文风 文龍 文龙 方便 方军 方可 方向 方向性 方向盘 方向盤 方圆 方圓 方城 方士 方子 方家 方山 方巾 方式 方志 方才 方柱 方格 方法 方法学
方法學 方生 方略 方知 方程 方程式 方舟 方药 方藥 方言 方誌 方越 方軍 方阵 方陣 於洋 施主 施加 施展 施放 施治 施济 施濟 施用 施行 易县 易名 易学 易學 易得 易縣 曾經 曾经 杨苗洲 林中 林区 林區 林县 林家
林带 林帶 林縣 林裡 林里 柳城 柳家 柳州 柳江 柴刀 柴火 柴草 柴門 柴门 楊苗洲 樊城 樊城区 樊城區 武人 武備 武力 武士 武备 武大 武夷 武夷山 武学 武學 武安 武官 武将 武將 武川 武师 武師 武库 武庫 武昌 武昌区
武昌區 武汉 武漢 武艺 武藝 武行 武陵 武陵山 武麻 段家 殷切 毕升 毕天 毕生 毕竟 毛利率 毛头 毛子 毛孔 毛尖 毛病 毛皮 毛線 毛线 毛虫 毛蟲 毛衣 毛錢 毛钱 毛頭 江东 江中 江北 江华 江南 江南西 江口 江城 江夏
江夏区 江夏區 江天 江宁 江安 江寧 江山 江州 江左 江心 江東 江水 江汉 江汉区 江河 江津 江海 江淮 江湖 江漢 江漢區 江苏 江華 江蘇 江西 江道 江門 江门 江陵 江陵县 江陵縣 汤药 沈城 沈阳 洪大 洪山区 洪山區 洪州
洪熙 洪积 洪積 涂改 温习 温厚 温县 温婉 温存 温室 温家 温州 温带 温庭 温柔 温标 温格 温水 温润 温病 温言 湯藥 溫厚 溫婉 溫存 溫室 溫家 溫州 溫帶 溫庭 溫柔 溫格 溫標 溫水 溫潤 溫病 溫縣 溫習 溫言 瀋陽
焦土 焦山河 焦糖 牛头 牛奶 牛家 牛皮 牛肉 牛頭 王国 王國 王室 王家 王者 田径 田徑 田裡 田里 申明 申花 申述 畢天 畢昇 畢生 畢竟 白人 白令 白区 白區 白圭 白城 白天 白头 白子 白家 白山 白带 白帶 白影 白族
白日 白板 白果 白沙洲 白沟 白沫 白河 白河县 白河縣 白洋 白浪 白海 白溝 白眼 白粉 白糖 白肉 白花 白菜 白蛇 白衣 白費 白费 白酒 白金 白頭 白须 白馬 白马 白骨 白鬚 石人 石刀 石化 石台 石坝 石墨 石壁 石壩
石头 石头城 石子 石安 石室 石山 石岛 石島 石崖 石帮主 石幫主 石星 石板 石板沟 石板溝 石桥 石橋 石河 石湖 石碑 石經 石经 石臺 石門 石门 石頭 石頭城 石首 石鼓 祁县 祁山 祁縣 祁连 祁连山 祁連 祁連山 秦代 秦国
秦國 秦家洲 秦山 秦州 秦朝 秦河 秦淮河 程式 程志 程文 程陆 程陸 章法 章程 章節 章节 简介 简便 简化 简历 简史 简捷 简明 简易 简本 简朴 简洁 简略 简直 简称 简管家 简约 简述 範圍 範幫主 範式 範本 簡介 簡便
簡化 簡史 簡捷 簡明 簡易 簡本 簡樸 簡歷 簡潔 簡略 簡直 簡稱 簡管家 簡約 簡述 紀元 紀律 紀念 紀念室 紀念日 紀念碑 紀念館 紀錄 纪元 纪录 纪律 纪念 纪念室 纪念日 纪念碑 纪念馆 罗兰 罗列 罗加 罗城 罗安江 罗家
罗山 罗干 罗得岛 罗海 罗湖 罗田县 罗网 罗西 罗马 羅列 羅加 羅城 羅安江 羅家 羅山 羅幹 羅得島 羅海 羅湖 羅田縣 羅網 羅蘭 羅西 羅馬 胡须 芦花 苏东坡 苏中 苏丹 苏北 苏区 苏南 苏宁 苏州 苏式 苏拉 苏星河 苏木
苏林 苏格兰 苏维埃 苏联 苏里南 苏非 范围 范帮主 范式 范本 莊嚴 莊家 莊重 莫亚 莫亞 莫名 莫大 莫非 萬一 萬元 萬公里 萬千 萬千瓦 萬千米 萬卷 萬古 萬名 萬向 萬國 萬圭 萬學文 萬安 萬家 萬寶 萬尾 萬山 萬州
萬左右 萬張 萬方 萬日元 萬曆 萬民 萬港元 萬狀 萬眾 萬福 萬科 萬站 萬米 萬維網 萬線 萬縣 萬美元 萬臺 萬萬 萬象 萬載 萬道 萬達 萬里 萬金 萬門 萬頭 萬餘 萬餘元 萬餘名 葉家 葉縣 葉肉 葉輪 葛洲坝 葛洲壩 董家
董源 蓝本 蓝海 藍本 藍海 蘆花 蘇中 蘇丹 蘇北 蘇區 蘇南 蘇寧 蘇州 蘇式 蘇拉 蘇星河 蘇木 蘇東坡 蘇林 蘇格蘭 蘇維埃 蘇聯 蘇里南 蘇非 許久 許家 许久 许家 賀海 贺海 週一 週三 週二 週五 週六 週四 週日 週末
週轉率 邓州 邢台 邢臺 郑克 郑州 郑重 鄧州 鄭克 鄭州 鄭重 金丝 金代 金元 金兵 金冠 金利 金华 金发 金口 金台 金国 金國 金城 金声 金子 金字 金学 金學 金家 金富 金川 金州 金库 金庫 金文 金斯敦 金星 金根 金榜
金正日 金沙江 金熙 金牛 金石学 金石學 金絲 金聲 金臺 金花 金華 金蛇 金蝶 金融 金融学 金融學 金象 金輪 金輪法 金轮 金轮法 金鈴 金銀 金錢 金钱 金铃 金银 金門 金门 金雞 金領 金领 金馬 金马 金髮 金魚 金鱼 金鸡
錢塘 鐘頭 鐘鼓 钟头 钟鼓 钱塘 關中 關切 關卡 關口 關子 關山 關島 關帝 關平 關心 關愛 關東 關注 關照 關節 關節炎 關聯 關聯方 關興 關西 關連 關門 關露 關頭 陆海 陆游 陆相 陆续 陆航 陆路 陆运 陶土 陶方 陶者
陸海 陸游 陸相 陸續 陸航 陸路 陸運 雷区 雷區 雷州 雷管 雷音 韓國 韓城 韓江 韓語 韓非 韩国 韩城 韩江 韩语 韩非 顧念 顧源 顾念 顾源 餘公里 餘力 餘千米 餘名 餘家 餘程 餘米 餘糧 餘者 餘脈 餘萬 餘萬元 餘錢
餘音 餘首 餘魚 馬亞 馬來亞 馬列 馬力 馬口 馬山 馬島 馬步 馬燈 馬球 馬約 馬裡 馬路 馬頭 马亚 马列 马力 马口 马头 马山 马岛 马来亚 马步 马灯 马球 马约 马路 马里 高一 高中 高举 高兴 高利 高原 高原区 高原區
高发 高台 高士 高声 高大 高官 高家 高密 高寒 高射 高尚 高居 高山 高山族 高峻 高州 高干 高幹 高教 高新 高校 高楼 高樓 高欢 高歡 高法 高洁 高深 高温 高溫 高潔 高球 高發 高程 高端 高考 高者 高聲 高臺 高興
高舉 高見 高见 高調 高调 高貴 高贵 高远 高遠 高鐵 高铁 高阳 高陽 高音 高高 高齡 高龄 鬍鬚 魏国 魏國 魯南 魯國 魯西南 鲁南 鲁国 鲁西南 黃原 黃土 黃土崗 黃安 黃家 黃山 黃島 黃州 黃州區 黃教 黃水 黃沙 黃河
黃浦江 黃海 黃瓜 黃興 黃花 黃花菜 黃豆 黃連 黃道 黃酒 黃金 黃門 黃陵 黃魚 黄兴 黄原 黄土 黄土岗 黄安 黄家 黄山 黄岛 黄州 黄州区 黄教 黄水 黄沙 黄河 黄浦江 黄海 黄瓜 黄花 黄花菜 黄豆 黄连 黄道 黄酒 黄金
黄门 黄陵 黄鱼 黎族 黎阳 黎陽 齊名 齊國 齊射 齊心 齊發 齊集 齐发 齐名 齐国 齐射 齐心 齐集 龍井 龍京沙 龍口 龍城 龍大 龍尾 龍山 龍嶺 龍捲 龍服 龍江 龍泉 龍潭 龍灣 龍燈 龍眼 龍脈 龍舟 龍華 龍門 龍門山 龍頭
龍骨 龐大 龙井 龙京沙 龙华 龙卷 龙口 龙城 龙大 龙头 龙尾 龙山 龙岭 龙服 龙江 龙泉 龙湾 龙潭 龙灯 龙眼 龙脉 龙舟 龙门 龙门山 龙骨
`);
