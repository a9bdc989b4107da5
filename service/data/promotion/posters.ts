/*
 * Turns compact rows into the list of posters, each with a type, a palette, icons and the texts to
 * be set on it. The work is done once, when the module loads, and the outcome is the same for
 * every company. The rows refer to `posterTypes` by `typeid`, and several columns pack a list into
 * one text with blanks.
 */
import type { Palette } from '../../files/artwork'

/**
 * `sortid` is not the same as `typeid`: types 2 and 3 change places when sorted by it. The array
 * itself follows neither.
 */
export const posterTypes = [
  { typeid: 3, typename: '服务推广', sortid: 2 },
  { typeid: 1, typename: '节日问候', sortid: 1 },
  { typeid: 4, typename: '每日问候', sortid: 4 },
  { typeid: 2, typename: '招聘招生', sortid: 3 },
]

/**
 * `icons` and `points` are lists with blanks between the entries, so no single entry may contain
 * one. `slogan` may, since it is not split.
 */
type Row = [
  typeid: number,
  name: string,
  palette: Palette,
  icons: string,
  heading: string,
  slogan: string,
  points: string,
]

// biome-ignore format: one poster a line
const rows: Row[] = [
  [1, '春节', 'red', 'red-paper-lantern red-envelope firecracker', '新春大吉', '干干净净迎新年 团团圆圆过大年', '阖家安康 万事顺意 年年有余'],
  [3, '深度保洁', 'green', 'house-with-garden broom bubbles', '深度保洁', '把家务交给我们 把周末留给家人', '自带工具 准时上门 不净重做'],
  [3, '金牌月嫂', 'pink', 'baby baby-bottle teddy-bear', '金牌月嫂', '宝宝睡得香 妈妈恢复好', '持证上岗 体检合格 随时可换'],
  [2, '招聘阿姨', 'gold', 'woman-cook money-bag megaphone', '诚聘阿姨', '月嫂 · 育儿嫂 · 保姆 · 钟点工', '订单充足 按时发薪 就近安排'],
  [1, '中秋节', 'night', 'moon-cake rabbit full-moon', '月满中秋', '愿每一盏灯下 都是团圆', '花好月圆 人和家兴'],
  [3, '家电清洗', 'blue', 'snowflake wrench bubbles', '家电清洗', '空调 · 油烟机 · 洗衣机 · 冰箱', '拆机深洗 高温除菌 明码标价'],
  [3, '老人陪护', 'gold', 'old-woman hot-beverage red-heart', '暖心陪护', '您在外安心 爸妈在家舒心', '起居照料 陪同就医 营养三餐'],
  [1, '母亲节', 'pink', 'bouquet wrapped-gift two-hearts', '感恩母亲', '这一天 让妈妈歇一歇', '健康常伴 笑口常开'],
  [4, '早安', 'blue', 'sunflower hot-beverage sun', '早安', '窗明几净 就是一天好心情', '认真生活 好事发生'],
  [2, '月嫂培训', 'green', 'graduation-cap books trophy', '月嫂开班', '学一门手艺 多一份底气', '小班实操 名师带教 推荐上户'],
  [3, '育儿嫂', 'blue', 'teddy-bear baby-bottle rainbow', '专业育儿', '陪宝宝走好每一小步', '科学喂养 早教启蒙 作息培养'],
  [1, '端午节', 'green', 'dragon-face canoe herb', '端午安康', '艾叶挂门前 粽香满人间', '岁岁平安 事事顺遂'],
  [3, '做饭阿姨', 'gold', 'pot-of-food broccoli fish', '回家吃饭', '推开门 就有一桌热乎饭', '荤素搭配 口味可选 饭后收拾'],
  [1, '国庆节', 'red', 'fireworks party-popper glowing-star', '欢度国庆', '您放心出游 家里有我们', '假期不休 提前预约'],
  [3, '年前大扫除', 'red', 'broom bucket red-paper-lantern', '扫尘迎新', '年前档期紧 早约早安心', '全屋除尘 玻璃清洁 厨卫去污'],
  [2, '招聘保洁师', 'blue', 'handshake sponge soap', '招保洁师', '时间自己排 多劳就多得', '带薪培训 工具免费 上岗有险'],
  [1, '重阳节', 'gold', 'old-man blossom maple-leaf', '九九重阳', '最好的孝顺 是常常陪伴', '福寿绵长 身体康健'],
  [3, '收纳整理', 'pink', 't-shirt basket package', '收纳整理', '每样东西 都有自己的家', '衣橱规划 换季整理 搬家还原'],
  [1, '元宵节', 'night', 'red-paper-lantern rabbit full-moon', '喜乐元宵', '一碗汤圆 一年圆满', '灯火可亲 家人常在'],
  [4, '晚安', 'night', 'couch-and-lamp potted-plant star', '晚安', '忙了一天 家是最暖的地方', '放下疲惫 一夜好梦'],
]

/**
 * The first row becomes poster 1 with three icons and three points, while its slogan stays one
 * text with the blank inside. Ids follow the place of the rows, so a new poster belongs at the end
 * if the others are to keep theirs. The columns are taken by position and have to match the order
 * in `Row`.
 */
export const posters = rows.map(
  ([typeid, postername, palette, icons, heading, slogan, points], place) => ({
    id: place + 1,
    typeid,
    postername,
    palette,
    icons: icons.split(' '),
    heading,
    slogan,
    points: points.split(' '),
  }),
)
