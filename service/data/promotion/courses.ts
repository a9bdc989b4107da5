/*
 * Turns compact rows into a list of courses with their lessons, once, when the module loads. Each
 * row names its type by number; `looks` gives that type a palette and extra icons, and the blanks
 * in the last column divide the lessons. Nothing here depends on a company, so the same objects
 * serve every reader.
 */
import type { Palette } from '../../files/artwork'

/**
 * The array is not in the order of `sortid`: as it stands it reads 2, 4, 1, 5, 3.
 */
export const courseTypes = [
  { typeid: 2, typename: '保洁收纳', sortid: 2 },
  { typeid: 4, typename: '家常烹饪', sortid: 4 },
  { typeid: 1, typename: '母婴护理', sortid: 1 },
  { typeid: 5, typename: '职业素养', sortid: 5 },
  { typeid: 3, typename: '养老照护', sortid: 3 },
]

/**
 * By `typeid`: the palette first, then the icons that take turns with the course's own in the
 * pictures of its lessons.
 */
const looks: Record<number, [Palette, ...icons: string[]]> = {
  1: ['pink', 'baby-bottle', 'two-hearts'],
  2: ['green', 'bucket', 'bubbles'],
  3: ['blue', 'hot-beverage', 'red-heart'],
  4: ['gold', 'carrot', 'leafy-green'],
  5: ['night', 'books', 'glowing-star'],
}

type Row = [
  typeid: number,
  icon: string,
  title: string,
  subtitle: string,
  price: number,
  before: number,
  sections: string,
]

// biome-ignore format: one course a line
const rows: Row[] = [
  [1, 'baby', '新生儿日常护理', '从出院回家到满月', 99, 199, '抱姿与包裹 喂奶与拍嗝 换尿布与臀部护理 洗澡与脐部护理 安全睡眠 哪些情况要就医'],
  [2, 'broom', '家庭保洁入门', '四小时做完三居室', 0, 99, '工具与毛巾分色 保洁的顺序 卧室与客厅 厨房 卫生间 请客户验收'],
  [3, 'old-woman', '老人居家照护', '照顾得周到又省力', 128, 128, '了解老人的习惯 协助起床与行走 助浴 预防跌倒 做好照护记录'],
  [4, 'pot-of-food', '一周家常菜', '三菜一汤不重样', 39.9, 69, '排菜单与买菜 刀工基础 快手小炒 红烧与清蒸 家常汤'],
  [5, 'handshake', '上户礼仪与沟通', '第一天就让客户放心', 0, 0, '仪容与着装 进门第一天 怎样问清要求 有了分歧怎么办'],
  [1, 'steaming-bowl', '月子餐搭配', '四周调养食谱', 88, 168, '第一周清淡开胃 第二周均衡营养 第三周适量进补 第四周回归日常'],
  [2, 't-shirt', '衣橱收纳整理', '找得到，放得回', 59, 99, '清空与分类 折叠与悬挂 换季收纳'],
  [1, 'teddy-bear', '婴幼儿早教游戏', '在家就能玩的启蒙', 69, 129, '抬头与翻身 爬行与站立 说话与阅读 动手游戏'],
  [2, 'snowflake', '家电清洗实操', '多一门手艺多一份收入', 199, 299, '断电与防护 挂式空调 油烟机 洗衣机 冰箱'],
  [3, 'bed', '卧床老人护理', '翻身、擦浴与喂饭', 158, 258, '定时翻身 床上擦浴 更换床单 协助进食'],
  [5, 'speech-balloon', '面试这样准备', '把经验说清楚', 0, 49, '一分钟自我介绍 客户常问的问题 视频面试'],
  [4, 'dumpling', '面点基础', '包子、饺子和馒头', 29.9, 59, '和面与发面 调馅 包与蒸'],
  [1, 'bowl-with-spoon', '宝宝辅食添加', '六个月起一步一步来', 49, 89, '第一口辅食 从泥到块 留意过敏'],
  [2, 'window', '玻璃清洁技巧', '不留水痕的手法', 19.9, 39, '高处作业安全 涂水与刮水 窗槽与纱窗'],
  [5, 'shield', '居家安全常识', '水电燃气不大意', 0, 0, '用电 用燃气 清洁剂不能混用 遇到火情'],
  [3, 'manual-wheelchair', '陪诊与出行', '带老人看病不慌张', 45, 79, '出门前的准备 使用轮椅 记下医嘱'],
  [1, 'breast-feeding', '产妇照护', '身体和心情都要顾', 118, 198, '产后起居 协助哺乳 留意情绪变化'],
  [2, 'basket', '衣物洗涤熨烫', '看懂每一张洗标', 35, 59, '认识面料 去除污渍 熨烫衬衫'],
  [4, 'fish', '老人营养餐', '少盐少油也好吃', 39, 69, '软烂易嚼的做法 少盐调味 一日三餐搭配'],
  [1, 'bathtub', '婴儿抚触与被动操', '每天十分钟', 29, 59, '准备与时机 全身抚触 被动操'],
  [2, 'couch-and-lamp', '家具与地板养护', '不同材质不同做法', 25, 49, '实木 皮革与布艺 石材'],
  [5, 'balance-scale', '读懂服务合同', '保护好自己的权益', 0, 29, '工作内容与休息 工资与保险 提前结束合同'],
]

/**
 * Ids come from the place of a row, so a row put in anywhere but at the end renumbers the courses
 * after it and their lessons.
 */
export const courses = rows.map(
  ([typeid, icon, title, subtitle, price, before, sections], place) => {
    const id = place + 1
    // A type without a look falls back to green and has no extra icons; each lesson then shows the
    // icon of the course.
    const [palette = 'green', ...beside] = looks[typeid] ?? []
    const icons = [icon, ...beside]
    // Course 3 has five lessons, 300 to 304; a course has room for a hundred before its ids run
    // into those of the next. With three icons the fourth lesson starts over: in course 1 it shows
    // scenes/pink-baby.svg again. A price of 0 frees all lessons, any other only the first.
    return {
      id,
      typeid,
      palette,
      icons,
      title,
      subtitle,
      price,
      before,
      sections: sections.split(' ').map((topic, lesson) => ({
        id: id * 100 + lesson,
        title: `第${lesson + 1}课 ${topic}`,
        topic,
        isFree: price === 0 || lesson === 0,
        picture: `scenes/${palette}-${icons[lesson % icons.length]}.svg`,
      })),
    }
  },
)
