/*
 * Supplies the Chinese family name pattern and a list of everyday words to the strategy for text
 * without spaces.
 */
import { wordSet } from '../../word-set';
import { createSpacelessStrategy } from '../create-spaceless-strategy';

/**
 * The lookahead in familyName demands a further character without taking it in: 欧阳明 matches as 欧阳,
 * while 欧阳 alone does not match. That is how 东方 can be in both places, as a surname before a given
 * name and as an ordinary word in neverNames. Words like 高兴 and 黄金 are listed because they begin
 * with common surnames.
 */
export const chinese = createSpacelessStrategy({
  language: 'zh',
  familyName:
    /^(?:欧阳|歐陽|司马|司馬|上官|诸葛|諸葛|东方|東方|皇甫|尉迟|尉遲|公孙|公孫|慕容|令狐|司徒|夏侯|端木|南宫|南宮)(?=.)/u,
  neverNames: wordSet(`
    中国 上海 北京 天津 重庆 广东 江苏 浙江 高明 高兴 高度 高级 高中 方便 方法 方面 方向 方式 方案 安全 安排 安静 文明 文化 文件 文字 白天 黄金 黄河 马上 马路 成功 成为 成立 成长 成本 成员 时间 时候
    时代 平安 平等 平时 平台 平均 和平 和谐 金融 金额 金属 石油 石头 水平 水果 江南 江山 华人 华东 华南 万一 万元 常常 常见 常用 于是 关于 关系 关键 任何 任务 任意 任命 项目 明天 明白 明显 明确 东方
    南方 公司 公安 公平 公开 周末 周年 周围 周期 张开 王国 陈述 陈列 许多 许可 何时 余额 温度 温暖 丁香 古代 程度 程序 包括 包含 严重 严格 连续 连接 武器 深圳 广州 成都 杭州 武汉 西安 南京 苏州 香港
    台北
  `),
});
