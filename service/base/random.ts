import { base, Faker, zh_CN } from '@faker-js/faker'

/** Names, numbers and choices that are the same at each start; every collection has its own seed. */
export const random = (seed: number) => new Faker({ locale: [zh_CN, base], seed })

const surnames =
  '王李张刘陈杨黄赵周吴徐孙马朱胡郭何高林罗郑梁谢宋唐许韩冯邓曹彭曾肖田董袁潘蒋蔡余杜叶程苏魏吕丁任沈姚卢傅钟姜崔谭廖范汪陆金石戴贾韦夏邱方侯邹熊孟秦白江阎薛尹段雷黎史龙陶贺顾毛郝龚邵万钱严武孔向汤单解仇区查'

export const surname = (faker: Faker) => faker.helpers.arrayElement([...surnames])
