import type { Page } from '@playwright/test'
import {
  expect,
  holdBack,
  type LocalService,
  openFeature,
  openHome,
  pickPhoto,
  requestsTo,
  test,
  toast,
} from '../support/app'
import { busy, lost, openModule } from '../support/common'
import { field, menuItem, tab, topButton } from '../support/find'
import { drag, holdFor } from '../support/touch'
import { take } from '../support/way'

const expectTab = (page: Page, name: string) =>
  expect(tab(page, name)).toHaveAttribute('aria-selected', 'true')

async function typeIdentity(page: Page, number = '500112197503090021') {
  await openFeature(page, '新录阿姨')
  await field(page, '电话').fill('15400000001')
  await field(page, '姓名').fill('王新来')
  await field(page, '身份证').fill(number)
  await expect(topButton(page, /籍贯 重庆市/)).toBeVisible()
}

/** One of the demonstration data, with every section filled. */
const unicode = 'Y10002'

/** The editor follows a save with whichever auntie the service names. */
async function openEditor(page: Page, service: LocalService) {
  await typeIdentity(page)
  await service.next({ path: 'auntie/savecardinfo', data: { unicode } })
  await take(page, '保 存')
  await expectTab(page, '求职信息')
}

async function storedRecord(service: LocalService, name: string) {
  const { list } = await service.call('auntie/auntielist', { keyword: name })
  return service.call('auntie/detail', { unicode: list[0].unicode })
}

async function jobsNamed(name: string, service: LocalService) {
  const { list } = await service.call('employ/employlist', {})
  return list.filter(({ employname }: { employname: string }) => employname === name)
}

test('an auntie is entered from the photo of her card, with every section', async ({
  page,
  service,
}) => {
  await openFeature(page, '新录阿姨')
  await tab(page, '照片').tap()
  await expect(toast(page)).toHaveText('请先保存身份信息哦!')
  await take(page, '保 存')
  await expect(toast(page)).toHaveText(
    '请输入电话号码 请输入阿姨姓名 请输入阿姨的身份证号码 请选择阿姨生日',
  )

  await take(page, '从通讯录选择', '接受', '添加身份证')
  await pickPhoto(page)
  await take(page, '完成')
  await expect(topButton(page, /籍贯 四川省德阳市/)).toBeVisible()
  await take(page, '保 存')

  await expectTab(page, '求职信息')
  await take(page, '均可', '下一步')
  await expect(toast(page)).toHaveText('请选择阿姨岗位 请选择阿姨工作经验')
  await take(page, '展开', '添加')
  await field(page, '请输入自定义岗位名称').fill('  ')
  await take(page, '确认', '添加')
  // One that the company has already stays the same one, with its skills.
  await field(page, '请输入自定义岗位名称').fill('月嫂')
  await take(page, '确认', '添加')
  await field(page, '请输入自定义岗位名称').fill('陪读阿姨 ')
  await take(page, '确认', /^技能/, '月子餐')
  await field(page, '自定义技能名称').fill(' 剪纸 ')
  await take(page, '确定', /^经验/, '确定', '工作经历 添加')
  await field(page, '工作经历').fill('照顾双胞胎')
  await take(page, /^起止时间/)
  // A year and a month for each end, and no days.
  await expect(page.getByRole('spinbutton')).toHaveCount(4)
  await take(page, '确定', '保 存')
  await expect(topButton(page, /^从.+月 照顾双胞胎$/)).toBeVisible()
  await take(page, '培训经历', '培训经历 添加')
  await field(page, '培训经历').fill('急救')
  await take(page, '保 存')
  await expect(topButton(page, /急救$/)).toBeVisible()

  // What was created before a failure is not created again.
  const newJobs = requestsTo(page, 'employ/employsave')
  await service.next({ path: 'auntie/savehrinfo', ...busy })
  await tab(page, '照片').tap()
  await expect(toast(page)).toHaveText('系统繁忙')
  await expectTab(page, '求职信息')
  await take(page, '下一步', '高中', '已婚', '快捷输入', '勤快', '踏实', '取消', '签证')
  expect(newJobs).toEqual([{ employname: '陪读阿姨', type: 0 }])
  await field(page, '签证').fill('港澳通行证')
  await take(page, '下一步', /上传头像/)
  await pickPhoto(page)
  await take(page, '完成')
  await expect.poll(async () => (await storedRecord(service, '何春兰')).avatar).toBeTruthy()
  await expect(page.getByRole('img', { name: '正在上传' })).toBeHidden()
  await take(page, '完 成')
  await expect(page.getByRole('heading', { name: '编辑阿姨' })).toBeHidden()
  await page.goBack()
  await expect(page.getByRole('heading', { name: '门店管理' })).toBeHidden()
  await openModule(page, '阿姨')
  const row = page.getByRole('article').filter({ hasText: '何春兰' })
  await expect(row.locator('img[src]')).toBeVisible()

  expect(await storedRecord(service, '何春兰')).toMatchObject({
    mobile: '154****1234',
    cardimg: expect.stringMatching(/\.jpg$/),
    birthday: '1978-06-15',
    yearbirth: 6,
    constellation: 5,
    cardcity: 510600,
    employ: expect.stringMatching(/^E\d+,E\d+$/),
    skill: expect.stringMatching(/^S\d+,S\d+$/),
    school: 3,
    introduce: '勤快、踏实',
    visa: '港澳通行证',
  })
})

test('an auntie who may have been entered is not entered again unasked from a new photo of her card', async ({
  page,
  service,
}) => {
  const entered = requestsTo(page, 'auntie/savecardinfo')
  const enter = async () => {
    await take(page, '新录阿姨', '添加身份证')
    await pickPhoto(page)
    await take(page, '完成')
    await expect(topButton(page, /籍贯 四川省德阳市/)).toBeVisible()
    await field(page, '电话').fill('15400000001')
    await take(page, '保 存')
  }
  await openHome(page)
  await service.next({ path: 'auntie/savecardinfo', ...lost })
  await enter()
  await expect(toast(page)).toContainText('没有收到结果')
  await take(page, '返回')
  await enter()
  await page.getByRole('alertdialog', { name: '上次提交可能已经成功' }).getByText('取消').tap()
  expect(entered).toHaveLength(1)
})

test('a man with a passport is entered without anything of the card typed before', async ({
  page,
}) => {
  await typeIdentity(page)
  await take(page, '护照', /^国家名称/, '菲律宾')
  await field(page, '护照编号').fill('P1234567')
  const sent = requestsTo(page, 'auntie/savecardinfo')
  await take(page, '男', '保 存')
  await expectTab(page, '求职信息')
  await tab(page, '身份').tap()
  await expect(field(page, '护照编号').last()).toHaveValue('P1234567')
  expect(sent).toEqual([
    {
      username: '王新来',
      mobile: '15400000001',
      idtype: 1,
      passportid: 'P1234567',
      birthday: '1975-03-09',
      sex: 1,
      yearbirth: 3,
      constellation: 2,
      countryid: 4745,
    },
  ])
})

test('the check of a name holds for that name alone, and a mismatch is asked about and kept', async ({
  page,
  service,
}) => {
  await typeIdentity(page)
  // The register of identities takes its time.
  await service.next({ path: 'auntie/checknameidcard', delay: 4000 })
  await take(page, '实名核验')
  await expect(page.getByRole('img', { name: '实名核验通过' })).toBeVisible({ timeout: 30_000 })
  await field(page, '身份证').fill('500112197503090020')

  const release = await holdBack(page, '**/auntie/checknameidcard')
  const late = page.waitForResponse('**/auntie/checknameidcard')
  await take(page, '实名核验')
  await field(page, '姓名').fill('王后来')
  release()
  await late
  await take(page, '实名核验', '确认')
  await expect(page.getByRole('alertdialog')).toBeHidden()

  const sent = requestsTo(page, 'auntie/savecardinfo')
  await take(page, '保 存', '停止录入', '保 存', '继续录入')
  await expectTab(page, '求职信息')
  expect(sent).toHaveLength(1)
  await tab(page, '身份').tap()
  await expect(topButton(page, '实名核验未通过')).toBeVisible()
})

test('what is still looked up for a number is saved with it, and troubles no other screen', async ({
  page,
}) => {
  const sent = requestsTo(page, 'auntie/savecardinfo')
  await openFeature(page, '新录阿姨')
  await field(page, '电话').fill('15400000001')
  await field(page, '姓名').fill('王新来')
  const findPlace = await holdBack(page, '**/baseinfo/getareabycardid')
  await field(page, '身份证').fill('500112197503090020')
  await take(page, '保 存')
  findPlace()
  await expectTab(page, '求职信息')
  expect(sent).toMatchObject([{ cardprovince: 500000, cardcity: 500100 }])

  await tab(page, '身份').tap()
  await field(page, '姓名').fill('王后来')
  const checkName = await holdBack(page, '**/auntie/checknameidcard')
  const checked = page.waitForResponse('**/auntie/checknameidcard')
  await take(page, '实名核验')
  await page.goBack()
  await expect(page.getByRole('heading', { name: '编辑阿姨' })).toBeHidden()
  checkName()
  await checked
  await openModule(page, '阿姨')
  await expect(page.getByRole('alertdialog')).toBeHidden()
})

test('a card that is read while she is saved changes nothing unseen', async ({ page }) => {
  const sent = requestsTo(page, 'auntie/savecardinfo')
  await typeIdentity(page)
  const readCard = await holdBack(page, '**/ai/ocr')
  const asked = page.waitForRequest('**/ai/ocr')
  await take(page, '添加身份证')
  await pickPhoto(page)
  await take(page, '完成')
  await asked
  await take(page, '保 存')
  readCard()
  await expectTab(page, '求职信息')
  expect(sent).toMatchObject([{ username: '王新来', cardid: '500112197503090021' }])
})

test('a new phone number is the one that stands there after further saves', async ({
  page,
  service,
}) => {
  await openEditor(page, service)
  const rows = { 电话: '15400009999', 姓名: '何春兰' }
  for (const [row, text] of Object.entries(rows)) {
    await take(page, '身份')
    await field(page, row).fill(text)
    await take(page, '下一步')
    await expectTab(page, '求职信息')
  }
  await take(page, '身份')
  await expect(field(page, '电话')).toHaveAttribute('placeholder', '154****9999')
})

test('a job that was made without an answer is not made again', async ({ page, service }) => {
  await openEditor(page, service)
  await take(page, '展开', '添加')
  await field(page, '请输入自定义岗位名称').fill('陪读阿姨')
  await service.next({ path: 'employ/employsave', ...lost })
  await take(page, '确认', '下一步')
  await expect(toast(page)).toContainText('没有收到结果')
  await take(page, '下一步', '确认')
  await expectTab(page, '个人资料')
  expect(await jobsNamed('陪读阿姨', service)).toHaveLength(1)
})

test('a job that a colleague has made meanwhile is not made again', async ({ page, service }) => {
  await openEditor(page, service)
  await service.call('employ/employsave', { employname: '陪读阿姨', type: 0 })
  await take(page, '展开', '添加')
  await field(page, '请输入自定义岗位名称').fill('陪读阿姨')
  await take(page, '确认', '下一步')
  await expectTab(page, '个人资料')
  expect(await jobsNamed('陪读阿姨', service)).toHaveLength(1)
})

test('a tab with a new job leaves alone at its next save what a colleague has changed', async ({
  page,
  service,
}) => {
  await openEditor(page, service)
  await take(page, '展开', '添加')
  await field(page, '请输入自定义岗位名称').fill('陪读阿姨')
  await take(page, '确认', '下一步')
  await expectTab(page, '个人资料')
  await service.call('auntie/savehrinfo', {
    unicode,
    employ: 'E1003',
    livetype: '1',
    experience: 5,
  })
  await take(page, '求职信息', '下一步')
  await expectTab(page, '个人资料')
  expect(await service.call('auntie/detail', { unicode })).toMatchObject({ employ: 'E1003' })
})

test('a status picked for an auntie takes her off no blacklist that a colleague has just put her on', async ({
  page,
  service,
}) => {
  await openEditor(page, service)
  await take(page, '休假中')
  await service.call('auntie/setauntiestatus', { unicode, auntiestatus: -1, comment: '偷拿东西' })
  await take(page, '下一步')
  await expect(toast(page)).toHaveText('阿姨已被列入黑名单，请取消所选状态后再保存')
  await take(page, '休假中', '下一步')
  await expectTab(page, '个人资料')
  expect(await service.call('auntie/simpledetail', { unicode })).toMatchObject({ auntiestatus: -1 })
})

test('tabs that are only looked at send nothing, and saved as they were they change nothing', async ({
  page,
  service,
}) => {
  async function record() {
    const { skill, employ, ...rest } = await service.call('auntie/detail', { unicode })
    return { ...rest, skills: new Set(skill.split(',')), jobs: new Set(employ.split(',')) }
  }
  // Under each key something of its own: an empty one could be lost unnoticed.
  const identity = {
    ...{ username: '蒋玉芬', idtype: 0, cardid: '500112197211080046', birthday: '1972-11-08' },
    ...{ sex: 2, nation: 14, ruraltype: 1, yearbirth: 1, constellation: 10, countryid: 4744 },
    ...{ cardprovince: 500000, cardcity: 500100, cardimg: 'cards/front.jpg' },
  }
  const job = {
    ...{ employ: 'E1001,E1003', skill: 'S1003,S1031', livetype: '1,3', experience: 5 },
    ...{ wagemin: 4600, wagemax: 5700, hidewage: 1, childrennum: 12 },
    certificates: '2,5',
  }
  await service.call('auntie/savecardinfo', { unicode, ...identity })
  await service.call('auntie/savehrinfo', { unicode, ...job })
  const before = await record()
  await openEditor(page, service)
  const saves = ['cardinfo', 'hrinfo', 'personinfo'].map(name =>
    requestsTo(page, `auntie/save${name}`),
  )
  for (const name of ['个人资料', '照片', '身份']) await tab(page, name).tap()
  await expectTab(page, '身份')
  expect(saves.flat()).toEqual([])

  await field(page, '电话').fill('1')
  await field(page, '电话').fill('')
  await take(page, '下一步')
  await page.getByRole('switch').tap()
  await page.getByRole('switch').tap()
  await take(page, '下一步')
  await field(page, '您可以填写内部备注').fill('1')
  await field(page, '您可以填写内部备注').fill('')
  await take(page, '下一步')
  await expectTab(page, '照片')
  expect(saves).toMatchObject([[identity], [job], [{ unicode }]])
  expect(await record()).toEqual(before)
})

test('a family member outlasts a press on back while a save fails, and keeps its number', async ({
  page,
  service,
}) => {
  const family = async () => (await service.call('auntie/familylist', { unicode })).list
  const [before] = await family()
  await openEditor(page, service)
  await take(page, '下一步', /\(丈夫\)/)
  await field(page, '职务').fill('厂长')
  // What a colleague leaves behind may need something before it can be saved.
  const nameless = { id: before.id, familytype: before.familytype }
  await service.next({ path: 'auntie/familylist', data: { list: [nameless] } })
  await take(page, '保 存')
  await expect(toast(page)).toHaveText('请输入成员姓名')
  await field(page, '姓名').fill(before.familyname)
  const release = await holdBack(page, '**/auntie/savefamilyinfo')
  await service.next({ path: 'auntie/savefamilyinfo', ...busy })
  await take(page, '保 存', '返回')
  release()
  await expect(toast(page)).toHaveText('系统繁忙')
  await take(page, '保 存')
  await expect(topButton(page, /厂长/)).toBeVisible()
  expect(await family()).toEqual([{ ...before, title: '厂长' }])

  await take(page, /厂长/, '删 除', '确认')
  await expect(topButton(page, '下一步')).toBeVisible()
  await expect(topButton(page, /厂长/)).toBeHidden()
  expect(await family()).toEqual([])
})

test('a photo reaches her record also when the editor is left during its upload', async ({
  page,
  service,
}) => {
  const photos = async () => (await service.call('auntie/detail', { unicode })).imglist.length
  const before = await photos()
  await openEditor(page, service)
  await tab(page, '照片').tap()
  const release = await holdBack(page, '**/store/**')
  await take(page, '添加照片')
  await pickPhoto(page)
  await expect(page.getByRole('img', { name: '正在上传' })).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('heading', { name: '编辑阿姨' })).toBeHidden()
  release()
  await expect.poll(photos).toBe(before + 1)
})

test('a photo that could not be put on her record holds the editor until it is', async ({
  page,
  service,
}) => {
  await openEditor(page, service)
  await tab(page, '照片').tap()
  await service.next({ path: 'auntie/saveimginfo', ...busy })
  await topButton(page, '添加照片').tap()
  await pickPhoto(page)
  const failed = page.getByRole('img', { name: '上传失败' })
  await expect(failed).toBeVisible()
  await take(page, '完 成')
  await expect(toast(page)).toHaveText('第1张内部可见照片上传失败')

  await topButton(page, /图片/).tap()
  await menuItem(page, '重新上传').tap()
  await expect(page.getByRole('img', { name: /上传/ })).toBeHidden()
  await take(page, '完 成')
  await expect(page.getByRole('heading', { name: '编辑阿姨' })).toBeHidden()
  const { imglist } = await service.call('auntie/detail', { unicode })
  expect(imglist.map(({ imgtype }: { imgtype: number }) => imgtype)).toEqual([0, 0, 0, 1, 2])
})

test('a photo that was put on her record without an answer leaves it when it is deleted', async ({
  page,
  service,
}) => {
  const stored = async () => (await service.call('auntie/detail', { unicode })).imglist
  const before = await stored()
  await openEditor(page, service)
  await take(page, '照片')
  await service.next({ path: 'auntie/saveimginfo', ...lost })
  await page.getByRole('button', { name: '添加照片' }).first().tap()
  await pickPhoto(page)
  await expect(page.getByRole('img', { name: '上传失败' })).toBeVisible()
  expect(await stored()).toHaveLength(before.length + 1)

  await take(page, () => page.getByRole('button', { name: /图片/ }).nth(4), '删除')
  await expect(page.getByRole('img', { name: '上传失败' })).toBeHidden()
  expect(await stored()).toEqual(before)
})

test('a portrait that was saved without an answer stays in sight when it is given up', async ({
  page,
  service,
}) => {
  await typeIdentity(page)
  await take(page, '保 存')
  await expectTab(page, '求职信息')
  await service.next({ path: 'auntie/saveimginfo', ...lost })
  await take(page, '照片', /上传头像/)
  await pickPhoto(page)
  await take(page, '完成')
  const failed = page.getByRole('img', { name: '上传失败' })
  await expect(failed).toBeVisible()
  await take(page, '图片', '删除')
  await expect(failed).toBeHidden()
  await expect(topButton(page, '图片')).toBeVisible()
})

test('a photo that is uploaded again stands where her record has it', async ({ page, service }) => {
  const stored = async () => {
    const { imglist } = await service.call('auntie/detail', { unicode })
    return imglist.flatMap(({ imgtype, url }: { imgtype: number; url: string }) =>
      imgtype === 0 ? url : [],
    )
  }
  const [first] = await stored()
  await openEditor(page, service)
  await take(page, '照片')
  await service.next({ path: 'auntie/saveimginfo', ...busy })
  await page.getByRole('button', { name: '添加照片' }).first().tap()
  const picture = 'src/widgets/share/home.png'
  await pickPhoto(page, [picture, picture])
  await expect.poll(stored).toHaveLength(4)
  const photo = (place: number) => page.getByRole('button', { name: '图片' }).nth(place)
  await photo(5).tap()
  await menuItem(page, '重新上传').tap()
  await expect.poll(stored).toHaveLength(5)
  await drag(photo(1), photo(5))
  await expect.poll(async () => (await stored()).at(-1)).toBe(first)
})

test('her photos keep a new order, and one that she no longer wants shown is deleted', async ({
  page,
  service,
}) => {
  const stored = async () => {
    const { imglist } = await service.call('auntie/detail', { unicode })
    return imglist.flatMap(({ imgtype, url }: { imgtype: number; url: string }) =>
      imgtype === 0 ? url : [],
    )
  }
  const [first, second, third] = await stored()
  await openEditor(page, service)
  await take(page, '照片')
  // The first one is her portrait.
  const photo = (place: number) => page.getByRole('button', { name: '图片' }).nth(place)
  // Where the service refuses that, the photo goes back, and the same can be tried again.
  await service.next({ path: 'auntie/reorderImage', ...busy })
  await drag(photo(1), photo(3))
  await expect(toast(page)).toHaveText('系统繁忙')
  await drag(photo(1), photo(3))
  await expect.poll(stored).toEqual([second, third, first])
  await drag(photo(2), photo(1))
  await expect.poll(stored).toEqual([third, second, first])

  await service.next({ path: 'auntie/delimg', ...busy })
  await take(page, () => photo(2), '删除')
  await expect(toast(page)).toHaveText('系统繁忙')
  await take(page, () => photo(2), '删除')
  await expect.poll(stored).toEqual([third, first])
})

test('a skill that was misspelt is deleted for the whole company by a long press', async ({
  page,
  service,
}) => {
  const names = async () =>
    (await service.call('baseinfo/skill', {})).list.map(
      ({ skillname }: { skillname: string }) => skillname,
    )
  await service.call('baseinfo/skilladd', { skillname: '减纸' })
  await openEditor(page, service)
  await take(page, /^技能/)
  const skill = topButton(page, '减纸')
  await holdFor('警告', skill)
  await take(page, '确认')
  await expect(skill).toBeHidden()
  expect(await names()).not.toContain('减纸')
})
