/*
 * Sets up the tags and sources with which a company can mark its customers, numbered by `coded`
 * and stored with text codes.
 */
import { companyCollection } from '../../base/memory'
import { coded } from '../reference/basics'

/**
 * Adding 100 keeps the second group apart from the first: code 3 becomes '103' beside '3'.
 */
export const tags = companyCollection(() => [
  ...coded('高意向 急需用人 预算充足 价格敏感 老客户 老客户介绍 难沟通 需要回访').map(tag => ({
    code: String(tag.code),
    tagname: tag.name,
    sysdata: 1,
  })),
  ...coded('双胞胎 二胎家庭 有宠物 有老人 近地铁 只要住家 周末面试 已加微信 长期合作').map(tag => ({
    code: String(100 + tag.code),
    tagname: tag.name,
    sysdata: 0,
  })),
])

export const sources = companyCollection(() =>
  coded(
    '门店到访 电话咨询 微信 朋友介绍 老客户介绍 小程序 美团 大众点评 抖音 小红书 58同城 地推活动 社区合作 医院合作',
  ).map(source => ({
    sourcecode: String(source.code),
    sourcename: source.name,
    sysdata: source.code <= 6 ? 1 : 0,
  })),
)
