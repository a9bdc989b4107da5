/** The coded reference lists, by category. */
export const basics = {
  interviewtype: coded('到店面试 视频面试 上门面试 电话面试'),
  complainttype: coded('服务态度 专业技能 迟到早退 卫生习惯 沟通问题 物品损坏 费用争议 其他'),
  merray: coded('未婚 已婚 离异 丧偶'),
  languageinfo: coded('普通话 四川话 重庆话 粤语 上海话 闽南话 客家话 湖南话 英语 日语 韩语'),
  heightcminfo: range(145, 185),
  weightkginfo: range(40, 90),
  certinfo: coded(
    '健康证 母婴护理师证 育婴师证 催乳师证 家政服务员证 养老护理员证 保育员证 护士资格证 产后康复师证 小儿推拿证 公共营养师证 中式烹调师证 中式面点师证 教师资格证 驾驶证',
  ),
  bloodtype: coded('A型 B型 AB型 O型 其他'),
  nation: coded(
    '汉族 蒙古族 回族 藏族 维吾尔族 苗族 彝族 壮族 布依族 朝鲜族 满族 侗族 瑶族 白族 土家族 哈尼族 哈萨克族 傣族 黎族 傈僳族 佤族 畲族 高山族 拉祜族 水族 东乡族 纳西族 景颇族 柯尔克孜族 土族 达斡尔族 仫佬族 羌族 布朗族 撒拉族 毛南族 仡佬族 锡伯族 阿昌族 普米族 塔吉克族 怒族 乌孜别克族 俄罗斯族 鄂温克族 德昂族 保安族 裕固族 京族 塔塔尔族 独龙族 鄂伦春族 赫哲族 门巴族 珞巴族 基诺族',
    0,
  ),
  familytype: coded('丈夫 妻子 父亲 母亲 儿子 女儿 兄弟 姐妹 公公 婆婆 其他亲属 朋友'),
  school: coded('小学 初中 高中 中专 大专 本科 硕士及以上'),
  experienceinfo: Object.entries({
    0: '1年以下',
    1: '1-3年',
    3: '3-5年',
    5: '5-8年',
    8: '8-10年',
    10: '10年以上',
  }).map(([years, name]) => ({ code: Number(years), name })),
  livetype: coded('住家 不住家 均可'),
  productunit: coded('小时 次 天 月 平方米 台 套 件 人', 1001),
}

/** Names with blanks between them, numbered in their order. */
export function coded(names: string, first = 1) {
  // Units count from 1001, so the ninth and last is 1009; peoples count from 0. A name put in the
  // middle shifts the codes of those behind it. This has to stay a function declaration, because
  // `basics` calls it further up while the module is still loading.
  return names.split(' ').map((name, index) => ({ code: first + index, name }))
}

/**
 * Both ends belong to it: 145 to 185 makes 41 entries, each with its number as the code and the
 * same number as text for the name. Hoisted for `basics`, too.
 */
function range(from: number, to: number) {
  return Array.from({ length: to - from + 1 }, (_, index) => ({
    code: from + index,
    name: String(from + index),
  }))
}
