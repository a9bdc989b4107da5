/*
 * Renders an agency's small website, its home page and its contact page, from the data that
 * main.js has loaded. Both exports build a list of sections and pass it to frame, which adds the
 * letterhead, the tabs and the call button and sets the document's title. A section without
 * content becomes an empty string and so drops out. Importing the module also registers the click
 * listener that the tabs rely on.
 */
import { html } from './html.js'

const picture = path => html`<img src="/files/${path}" alt="" />`

const section = (title, content, more = '') =>
  html`<section><header><h2>${title}</h2>${more}</header>${content}</section>`

/** The next slide shows at the edge, and so asks to be swiped in. */
const carousel = slides =>
  html`<ul class="carousel" tabindex="0">${slides.map(slide => html`<li>${slide}</li>`)}</ul>`

const advertisement = ({ url, title, subtitle }) => html`
  <figure>${picture(url)}${
    title || subtitle ? html`<figcaption><b>${title}</b><span>${subtitle}</span></figcaption>` : ''
  }</figure>`

/**
 * A job without a picture shows the first character of its name. Spreading the name keeps a
 * character whole where it takes two code units.
 */
const jobs = all =>
  html`<ul class="jobs">${all.map(
    job =>
      html`<li><span>${job.picture ? picture(job.picture) : [...job.name][0]}</span>${job.name}</li>`,
  )}</ul>`

/**
 * Unknown or zero values drop out before joining, so age 45 with no years reads 45岁 without a
 * stray dot.
 */
const auntieCard = (auntie, link) => html`
  <a class="auntie" href="#/auntie/detail/${auntie.unicode}/${link}">
    <span class="face">${[...auntie.name][0]}${auntie.picture && picture(auntie.picture)}</span>
    <b>${auntie.name}</b>
    <em>${auntie.jobs.join(' · ')}</em>
    <span>${[auntie.age && `${auntie.age}岁`, auntie.years && `${auntie.years}年经验`].filter(Boolean).join(' · ')}</span>
  </a>`

const call = (number, text) => html`<a class="call" href="tel:${number}">${text}</a>`

/**
 * The picture is renamed because picture is already the function that draws it.
 */
const consultant = ({ name, mobile, picture: portrait }) => html`
  <li>
    <span class="face">${[...name][0]}${portrait && picture(portrait)}</span>
    <p><b>${name}</b>您的家政顾问 ${mobile}</p>
    ${call(mobile, '咨询')}
  </li>`

const store = ({ name, address, phone }) =>
  html`<li><p><b>${name}</b>${address}</p>${phone && call(phone, '致电')}</li>`

/** Of several lines the first is the heading. */
function words(text) {
  // "Hours\nMon\nTue" splits into the heading "Hours" and the rest "Mon\nTue": the first group
  // stops at the first line break, and the s flag lets the second run across the others. A single
  // line does not match, so the heading stays empty and the whole text becomes the rest.
  const [, heading, rest = text] = /^(.+?\n)(.+)$/s.exec(text.trim()) ?? []
  return html`<p class="words"><b>${heading}</b>${rest}</p>`
}

/**
 * This type belongs to the item and is numbered apart from the type of the block around it.
 */
const item = ({ type, data }) => (type === 0 ? picture(data) : words(data))

/**
 * Type 0 lists the contacts and takes them from the agency, not from the block's items. Type 1 is
 * a carousel, and any other type falls through to the grid.
 */
function block({ type, title, items }, agency) {
  if (type === 0) {
    const ways = [consultant(agency.contact), agency.stores.map(store)]
    return section(title, html`<ul class="contacts">${ways}</ul>`)
  }
  if (type === 1) return section(title, carousel(items.map(item)))
  return section(
    title,
    html`<ul class="grid">${items.map(one => html`<li>${item(one)}</li>`)}</ul>`,
  )
}

/**
 * The keys are page names in main.js as well, since they go into the address of each tab.
 */
const tabs = { home: '首页', about: '联系我们' }

/**
 * The link is repeated in both tabs, so the visitor stays with the same agency and member of
 * staff. On the other tab aria-current reads "false", which is a valid value.
 */
function frame(current, agency, link, content) {
  document.title = agency.name
  return html`
    <main class="microsite">
      <header class="letterhead">
        ${agency.picture && picture(agency.picture)}
        <div><h1>${agency.name}</h1><p>${agency.address}</p></div>
      </header>
      ${content}
      <p class="imprint">${agency.name}</p>
      <nav>
        ${Object.entries(tabs).map(
          ([page, name]) =>
            html`<a data-tab href="#/${page}/${link}" aria-current="${page === current && 'page'}">${name}</a>`,
        )}
        <a class="button" href="tel:${agency.contact.mobile}">电话咨询</a>
      </nav>
    </main>`
}

export function homePage(agency, link) {
  const { advertisements, secondAdvertisement: second, showcase } = agency
  // Eight jobs show at once and the rest fold away: 11 jobs leave 3 under the fold, and 8 or fewer
  // leave no fold at all.
  const [first, further] = [agency.jobs.slice(0, 8), agency.jobs.slice(8)]
  return frame('home', agency, link, [
    advertisements.length ? carousel(advertisements.map(advertisement)) : '',
    first.length
      ? section(
          '服务项目',
          html`<div class="panel">${jobs(first)}${
            further.length
              ? html`<details><summary>更多服务</summary>${jobs(further)}</details>`
              : ''
          }</div>`,
        )
      : '',
    second ? html`<aside>${advertisement(second)}</aside>` : '',
    showcase.length
      ? section(
          '推荐阿姨',
          html`<div class="aunties">${showcase.map(auntie => auntieCard(auntie, link))}</div>`,
          html`<a href="#/auntie/list/${link}">查看全部</a>`,
        )
      : '',
    section(
      '预约服务',
      html`<ul class="contacts">${consultant(agency.contact)}
        <li><p><b>告诉我们您的需求</b>留下电话，顾问为您挑选阿姨</p><a class="call" href="#/contact/${link}">登记</a></li>
      </ul>`,
    ),
  ])
}

export const aboutPage = (agency, link) =>
  frame('about', agency, link, [
    agency.banner && html`<div class="banner">${picture(agency.banner)}</div>`,
    agency.blocks.map(one => block(one, agency)),
  ])

// Tabs are no steps that the back button has to undo.
addEventListener('click', event => {
  // The click may land on something inside the tab, so the search goes upwards; clicks elsewhere
  // pass untouched.
  const tab = event.target.closest('[data-tab]')
  if (!tab) return
  event.preventDefault()
  // Replacing the address adds no history entry but still fires hashchange, which draws the page.
  location.replace(tab.href)
})
