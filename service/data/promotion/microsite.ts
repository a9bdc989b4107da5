/*
 * Puts together the public pages of an agency: advertisements, a banner and the blocks of its
 * contact page. The collection chooses by company code and builds its entries with `advertisement`
 * and `block`. Wide pictures are described once in `bills`, and an advertisement finds its picture
 * there by name. The results hold paths of pictures, not the pictures themselves.
 */
import { companyCollection } from '../../base/memory'
import { midnight } from '../../base/time'
import type { Palette } from '../../files/artwork'

/** `url` and `thumbUrl` are paths of pictures. */
export type Advertisement = {
  title?: string
  subtitle?: string
  url: string
  thumbUrl?: string
  /**
   * In seconds, like `endtime`. Either may be missing, which leaves that side open: of the four
   * below one has neither, one has both, one only a start and one only an end.
   */
  starttime?: number
  endtime?: number
}

/** Type 0 has the path of a picture as its `data`, type 2 a text. */
export type BlockItem = { id: number; type: number; data: string }

/** Type 0 shows how the agency is reached, 1 its items as a carousel, 2 as a grid. */
export type Block = { id: number; type: number; title: string; items: BlockItem[] }

type Microsite = {
  advertisements: (Advertisement & { id: number })[]
  /**
   * Has no id, unlike those in the list, and is left out for companies that have none.
   */
  secondAdvertisement?: Advertisement
  /** Path of the picture above the blocks of the contact page. */
  banner: string
  blocks: Block[]
}

/**
 * At least one icon is required, because `advertisement` makes the thumbnail from the first.
 */
type Bill = { palette: Palette; heading: string; slogan: string; icons: [string, ...string[]] }

/**
 * Taking the icons as rest arguments of the tuple type lets the compiler refuse a bill without
 * any.
 */
const bill = (palette: Palette, heading: string, slogan: string, ...icons: Bill['icons']) => ({
  palette,
  heading,
  slogan,
  icons,
})

/** What the wide pictures show, by the name of their file. */
export const bills: Record<string, Bill> = {
  nursing: bill(
    'pink',
    '金牌月嫂',
    '把妈妈和宝宝都照顾好',
    'breast-feeding',
    'baby-bottle',
    'teddy-bear',
  ),
  cleaning: bill(
    'green',
    '焕新大扫除',
    '边边角角，一尘不染',
    'house-with-garden',
    'broom',
    'bubbles',
  ),
  elders: bill('gold', '安心陪护', '像家人一样陪在身边', 'old-woman', 'teapot', 'red-heart'),
  cooling: bill('blue', '空调清洗', '吹出来的风更干净', 'snowflake', 'sponge', 'droplet'),
  about: bill(
    'night',
    '家的好帮手',
    '用心服务每一个家庭',
    'house-with-garden',
    'potted-plant',
    'sparkling-heart',
  ),
  checked: bill(
    'blue',
    '实名核验',
    '身份、健康，逐一把关',
    'identification-card',
    'stethoscope',
    'shield',
  ),
  trained: bill(
    'gold',
    '持证上岗',
    '先培训，再考核，后上户',
    'graduation-cap',
    'books',
    'sports-medal',
  ),
  followed: bill('green', '定期回访', '不合适，随时换', 'telephone-receiver', 'memo', 'handshake'),
}

/**
 * The name has to be a key of `bills`: the cast keeps the compiler quiet about an unknown one, and
 * taking it apart would then throw. For "cleaning" the url is bills/cleaning.svg and the thumbnail
 * scenes/green-house-with-garden.svg, from the palette and first icon of that bill.
 */
function advertisement(id: number, name: string, title: string, subtitle: string) {
  const { palette, icons } = bills[name] as Bill
  return {
    id,
    title,
    subtitle,
    url: `bills/${name}.svg`,
    thumbUrl: `scenes/${palette}-${icons[0]}.svg`,
  }
}

/**
 * Tells pictures from texts by their ending alone, so contents can be mixed freely in one list.
 * The six items of block 2 get the ids 200 to 205, in the order in which they are written. Without
 * contents the block has an empty list of items.
 */
const block = (id: number, type: number, title: string, contents: string[] = []) => ({
  id,
  type,
  title,
  items: contents.map((data, place) => ({
    id: id * 100 + place,
    type: data.endsWith('.svg') ? 0 : 2,
    data,
  })),
})

/**
 * C1001 gets the full site, C1002 a single advertisement and the contact block, and any other
 * company empty lists and an empty banner, so that readers find the same fields in each case.
 */
export const microsite = companyCollection<Microsite>(({ company }) => {
  // Shared by two of the cases: C1002 shows it without dates, while C1001 spreads it into a new
  // object with a start and an end.
  const cleaning = advertisement(2, 'cleaning', '全屋深度保洁', '新客首单立减 50 元')
  const contact = block(3, 0, '联系我们')
  if (company.companycode === 'C1002')
    return { advertisements: [cleaning], banner: '', blocks: [contact] }
  if (company.companycode !== 'C1001') return { advertisements: [], banner: '', blocks: [] }
  // The dates count from the day on which this runs, so the cleaning offer began seven days before
  // and has three weeks to go, whenever that is.
  return {
    advertisements: [
      advertisement(1, 'nursing', '月嫂档期开放预约', '到店面试，满意再签约'),
      { ...cleaning, starttime: midnight(-7), endtime: midnight(21) },
      { ...advertisement(3, 'elders', '老人居家陪护', '可先试工三天'), starttime: midnight(-30) },
      // Over, and so no longer on the site.
      { ...advertisement(4, 'cooling', '空调清洗季', '第二台半价'), endtime: midnight(-3) },
    ],
    secondAdvertisement: {
      title: '老客户推荐有礼',
      subtitle: '亲友签约，送保洁一次',
      url: 'scenes/red-wrapped-gift.svg',
      thumbUrl: 'scenes/red-wrapped-gift.svg',
    },
    banner: 'bills/about.svg',
    blocks: [
      block(1, 1, '服务保障', ['bills/checked.svg', 'bills/trained.svg', 'bills/followed.svg']),
      block(2, 2, '我们擅长', [
        'scenes/pink-baby.svg',
        '母婴护理\n月嫂、育婴师，科学照护每一天',
        '家常好饭\n按家人的口味，搭配一日三餐',
        'scenes/gold-pot-of-food.svg',
        'scenes/green-broom.svg',
        '居家保洁\n自带工具，验收满意再离开',
      ]),
      contact,
    ],
  }
})
