// The public pages behind the links that the staff share: #/page/code/code, maybe with "?app=" at the end.

import { commentPage, evaluatePage } from './comments.js'
import { html } from './html.js'
import { aboutPage, homePage } from './microsite.js'
import { resumePage } from './resume.js'

const page = document.body

/**
 * Without a form the options are undefined and fetch sends a GET; with one it posts the text. The
 * status travels as the cause of the error, by which show tells a missing page from other
 * failures.
 */
async function data(path, form) {
  const answer = await fetch(`/webapp/data/${path}`, form && { method: 'POST', body: form })
  if (!answer.ok) throw new Error(answer.statusText, { cause: answer.status })
  return answer.json()
}

const portrait = ({ picture }) => html`<img class="portrait" src="/files/${picture}" alt="" />`

const chips = texts => html`<p class="chips">${texts.map(text => html`<span>${text}</span>`)}</p>`

/**
 * Null means that the age is unknown and leaves the place empty.
 */
const age = ({ age }) => (age === null ? '' : `${age}岁`)

/**
 * The link holds the agency and staff codes. They follow her own code in the address, so the
 * detail page still knows whose contact to show.
 */
const person = (auntie, link) => html`
  <a class="card person" href="#/auntie/detail/${auntie.unicode}/${link}">
    ${portrait(auntie)}
    <div>
      <b>${auntie.name}</b> <span class="quiet">${age(auntie)} ${auntie.home}</span>
      ${chips(auntie.jobs)}
      <p class="quiet">${auntie.years ? `${auntie.years}年经验，` : ''}${auntie.introduction}</p>
    </div>
  </a>`

const contact = ({ name, mobile, picture }) => html`
  <section class="card person">
    ${portrait({ picture })}
    <div><b>${name}</b><p>为您服务</p><a class="button" href="tel:${mobile}">拨打电话</a></div>
  </section>`

/**
 * The names of the fields are what the join and contact entries of the service read. The pattern
 * asks for 11 digits starting with 1, and its backslash survives because html joins the raw text
 * of the template.
 */
const form = (title, text, button) => html`
  <h1>${title}</h1>
  <p class="quiet">${text}</p>
  <form class="card">
    <label>姓名<input name="name" required autocomplete="name" /></label>
    <label>手机号码<input name="mobile" required type="tel" pattern="1\d{10}" /></label>
    <button class="button">${button}</button>
  </form>`

const ratingForm = html`
  <form class="card">
    <h2>您对本次服务满意吗？</h2>
    <p class="stars">${[1, 2, 3, 4, 5].map(
      count =>
        html`<input type="radio" name="stars" value="${count}" aria-label="${count}星" required />`,
    )}</p>
    <label>您的意见<input name="content" maxlength="200" placeholder="选填" /></label>
    <p class="quiet">评价不对服务人员展示，请您放心。</p>
    <button class="button">提交评价</button>
  </form>`

const rated = ({ stars, content }) => html`
  <section class="card"><h2>客户评价</h2>
    <p class="stars" role="img" aria-label="${stars}星">${'★'.repeat(stars).padEnd(5, '☆')}</p>
    <p>${content}</p></section>`

/**
 * Each key is the start of an address, and its function gets the codes after it. The functions
 * return what html made, not plain text.
 */
const pages = {
  home: async link => homePage(await data(`home/${link}`), link),

  about: async link => aboutPage(await data(`about/${link}`), link),

  'auntie/list': async link => {
    // The list has no entry of its own in the service: it shows the waiting aunties that come with
    // the home page.
    const agency = await data(`home/${link}`)
    return html`
      <h1>${agency.name}</h1>
      <p class="quiet">这里有很多阿姨供您挑选</p>
      ${agency.aunties.map(auntie => person(auntie, link))}
      ${contact(agency.contact)}`
  },

  'auntie/detail': async link => {
    // For "A/C/U" the first request takes the whole link and the second just "C/U", the part that
    // names agency and staff. They do not depend on each other and run side by side.
    const [auntie, agency] = await Promise.all([
      data(`auntie/${link}`),
      data(`home/${link.slice(link.indexOf('/') + 1)}`),
    ])
    document.title = `${auntie.name}的简历`
    return resumePage(auntie, agency)
  },

  visit: async link => {
    // The same address shows the form until a rating exists, and the rating from then on.
    const visit = await data(`visit/${link}`)
    return html`
      <header class="offer"><img src="/files/${visit.picture}" alt="" />
        <h1>${visit.job}</h1><p>${visit.name}</p><p>${visit.day} ${visit.workers.join('、')}</p></header>
      ${visit.rating ? rated(visit.rating) : ratingForm}`
  },

  'article/detail': async link => {
    const article = await data(`article/${link}`)
    return html`
      <h1>${article.title}</h1>
      <p class="quiet">${article.summary}</p>
      <img class="cover" src="/files/${article.picture}" alt="" />
      ${article.tips.map(([heading, text]) => html`<section class="card"><h2>${heading}</h2><p>${text}</p></section>`)}
      ${contact(article.contact)}`
  },

  'auntie/comment': async code => commentPage(await data(`comment/${code}`)),

  // The page loads from invitation, but its form is posted to evaluate, because the submit
  // listener uses the path in the address.
  evaluate: async link => evaluatePage(await data(`invitation/${link}`)),

  // Nothing is loaded for the two forms; the codes in the link matter when the form is sent.
  join: async () => form('填写简历找工作', '工作多，工资高。填写后会有专人与您联系。', '提交简历'),

  contact: async () =>
    form('需求登记表', '请填写您的联系方式，我们将尽快为您挑选合适的服务人员。', '提交需求'),
}

async function show() {
  // "#/visit/C/S?app=1" becomes "visit/C/S".
  const path = location.hash.slice(2).split('?')[0]
  // The slash belongs to the match, so "home" without any code counts as an unknown page.
  const name = Object.keys(pages).find(name => path.startsWith(`${name}/`))
  try {
    page.innerHTML = name
      ? (await pages[name](path.slice(name.length + 1))).html
      : '<h1>页面不存在</h1>'
  } catch ({ cause }) {
    // A lost connection has no status as its cause, so it ends in the second message.
    page.innerHTML =
      cause === 404
        ? '<h1>内容不存在或已被删除</h1>'
        : '<h1>页面加载失败</h1><p>请检查网络后重试。</p>'
  }
  // A change of the hash alone would leave the new page scrolled as far as the old one.
  scrollTo(0, 0)
}

addEventListener('hashchange', show)

// Listening on the window catches the forms of whichever page is shown, though show replaces them
// each time.
addEventListener('submit', async event => {
  event.preventDefault()
  const fields = Object.fromEntries(new FormData(event.target))
  // The address doubles as the data path: "#/join/U/C" posts to "/webapp/data/join/U/C". If this
  // throws, the form stays and no thanks appear.
  await data(location.hash.slice(2).split('?')[0], JSON.stringify(fields))
  page.innerHTML = '<h1>提交成功</h1><p>感谢您的信任，我们会尽快与您联系。</p>'
})

// The first load fires no hashchange, so the page is drawn once by hand.
void show()
