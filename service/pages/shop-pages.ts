/*
 * Builds whole HTML documents on insurance, certificates and health checks. Each entry of the
 * exported map takes the request's query and returns the page as text, or undefined when the query
 * names nothing that can be shown. The fixed pages join banner and card fragments and hand them to
 * html. The policy and the invoice go through policyDocument, which finds the paid policy and
 * formats the lines that its callback picks from it.
 */
import { escaped } from '../base/escaped'
import { dayText } from '../base/time'
import { companies } from '../data/company/companies'
import { insuranceProducts, type Policy, policies, policyNo } from '../data/shops/insurances'

const html = (title: string, body: string) =>
  `<!doctype html><html lang="zh-CN"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><title>${title}</title><link rel="stylesheet" href="/html/style.css">${body}</html>`

/**
 * The line goes in as markup, so a caller may pass tags, as the insurance page does to break its
 * slogan in two. The tone becomes a second class of the header.
 */
const banner = (title: string, line: string, icon: string, tone = '') =>
  `<header class="offer ${tone}"><img src="/files/icons/${icon}.svg" alt=""><h1>${title}</h1><p>${line}</p></header>`

const card = (title: string, content: string) =>
  `<section class="card"><h2>${title}</h2>${content}</section>`

const steps = (...lines: string[]) => `<ol>${lines.map(line => `<li>${line}</li>`).join('')}</ol>`

/**
 * Lines appear in the order in which the keys are written. The values pass through escaped, while
 * the labels are keys fixed in this code and go in as they are.
 */
const facts = (lines: Record<string, string | undefined>) =>
  Object.entries(lines)
    .map(([label, text]) => `<p><span class="quiet">${label}：</span>${escaped(text)}</p>`)
    .join('')

/** A document of a policy that has been paid. */
function policyDocument(
  title: string,
  lines: (policy: Policy, buyer: string) => Parameters<typeof facts>[0],
) {
  // The outer call runs once per kind of document, while the map is built; this inner function
  // runs for each request and looks the policy up again.
  return (query: URLSearchParams) => {
    const company = companies().find(({ companycode }) => companycode === query.get('company'))
    // Company and number must both match and the policy must be paid, so an unpaid policy ends as
    // undefined just like an unknown number. A parameter that is absent reads as null and matches
    // no code.
    const policy =
      company &&
      policies({ company }).find(policy => policy.paid && policyNo(policy) === query.get('no'))
    if (!policy) return undefined
    // The buyer is the title on the policy, or the company's name where that is null or undefined;
    // an empty title would be kept.
    const content = facts(lines(policy, policy.title ?? company.companyname))
    return html(
      title,
      `<h1>${policy.insurer}</h1>${card(title, content)}<p class="quiet">演示文件，不具有法律效力</p>`,
    )
  }
}

/**
 * Money is counted in hundredths of a yuan: 12345 reads 123.45元 and 500 reads 5.00元.
 */
const yuan = ({ money }: Policy) => `${(money / 100).toFixed(2)}元`

/** The web host's pages on insurance, certificates and health checks, by their path under "/index/". */
export const shopPages: Record<string, (query: URLSearchParams) => string | undefined> = {
  'insurance/index': () =>
    html(
      '家政险投保说明',
      banner('家政保险', '阿姨安心<br>雇主放心', 'umbrella') +
        card(
          '如何投保',
          steps('选择保险产品和期限。', '添加阿姨，核对身份证号。', '当天完成支付，次日零时生效。'),
        ) +
        card(
          '如何换人',
          '<p>按年投保的保单，可在“历史保单”中申请换人，上保和下保的人数须相同，次日生效。</p>',
        ) +
        card(
          '如何理赔',
          steps(
            '出险后48小时内向保险公司报案。',
            '保留病历、发票和现场照片。',
            '材料齐全后10个工作日内赔付。',
          ),
        ),
    ),

  'insurance/productdesc': query => {
    const product = insuranceProducts.find(
      ({ insurancecode }) => insurancecode === query.get('insurancecode'),
    )
    if (!product) return undefined
    // The texts of the product go in as markup here, without passing through escaped as the values
    // in facts do.
    const items = product.protectItems.map(({ name, defaultValue, description }) =>
      card(`${name} ${defaultValue}`, `<p>${description}</p>`),
    )
    const exclusions = steps(
      '故意行为或违法犯罪。',
      '醉酒，或受毒品影响。',
      '投保前已有的疾病和伤残。',
    )
    return html(
      '保险条款',
      `<h1>${product.insurancename}条款</h1>${items.join('')}${card('责任免除', exclusions)}`,
    )
  },

  'insurance/policy': policyDocument('电子保单', (policy, buyer) => ({
    保单号: policyNo(policy),
    险种: policy.product.insurancename,
    投保人: buyer,
    被保险人: policy.insured
      .flatMap(({ username, leaves }) => (leaves === Infinity ? username : []))
      .join('、'),
    保险期间: `${dayText(policy.starttime)} 至 ${dayText(policy.endtime)}`,
    保险费: yuan(policy),
  })),

  'insurance/invoice': policyDocument('电子发票', (policy, buyer) => ({
    购买方: buyer,
    项目: `保险服务 ${policy.product.insurancename}`,
    价税合计: yuan(policy),
    开票日期: dayText(policy.createtime),
    备注: `保单号 ${policyNo(policy)}`,
  })),

  'certificate/help': () =>
    html(
      '考试报证说明',
      banner('考试报证', '培训、考试、拿证一站完成', 'graduation-cap', 'warm') +
        card(
          '报证流程',
          steps(
            '选择发证机构、证书和等级，添加学员。',
            '支付报考费用。',
            '上传培训照片和学员的证件照。',
            '2至3周后，证书寄到门店。',
          ),
        ) +
        card(
          '样证',
          ['red', 'blue']
            .map(name => `<img src="/files/diplomas/${name}.svg" width="100%" alt="样证">`)
            .join(''),
        ),
    ),

  'inspect/index': () =>
    html(
      '家政体检说明',
      banner('家政体检', '持健康证明上岗', 'stethoscope') +
        card(
          '预约流程',
          steps(
            '选择体检套餐和阿姨。',
            '选择体检中心和日期，完成支付。',
            '“体检记录”显示预约成功后，按时到检。',
          ),
        ) +
        card(
          '注意事项',
          steps(
            '携带本人身份证，空腹到检。',
            '怀孕或备孕请事先告知医生。',
            '3个工作日后在体检中心领取报告。',
          ),
        ),
    ),
}
