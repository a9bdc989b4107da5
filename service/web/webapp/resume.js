/*
 * Renders an auntie's full resume, with the agency's name above and its contact below. The helpers
 * for lists, pairs and paragraphs return an empty string for empty input, and section drops its
 * heading when all its parts are empty, so a sparse resume stays short. Two listeners on the
 * window serve whatever resume is shown: one enlarges photos, the other removes images that fail,
 * and that one listens in the capture phase because such errors do not bubble.
 */
import { commentView } from './comments.js'
import { html } from './html.js'

/** Nothing at all where she has nothing to show. */
const section = (title, ...parts) =>
  parts.some(Boolean) ? html`<section><h2>${title}</h2>${parts}</section>` : ''

const list = (className, items, item) =>
  items.length
    ? html`<ul class="${className}">${items.map(one => html`<li>${item(one)}</li>`)}</ul>`
    : ''

const tags = (texts, kind = '') => list(`tags ${kind}`, texts, text => text)

/**
 * Text of nothing but spaces counts as empty, which lets its section disappear too.
 */
const paragraph = text => (text?.trim() ? html`<p class="text">${text.trim()}</p>` : '')

/**
 * Long entries take the wide class: under a label of two characters, a value of 6 stays narrow and
 * one of 7 goes wide.
 */
const pairs = rows =>
  rows.length
    ? html`<dl>${rows.map(
        ([label, value]) =>
          html`<div class="${value.length > 6 || label.length > 3 ? 'wide' : ''}"><dt>${label}</dt><dd>${value}</dd></div>`,
      )}</dl>`
    : ''

/**
 * "2021-03-15" becomes "2021.03".
 */
const month = day => day.slice(0, 7).replace('-', '.')

/**
 * Without a start the time stays empty. A start without an end counts as ongoing: "2021-03-15"
 * alone reads 2021.03 – 至今.
 */
const timeline = entries =>
  list(
    'timeline',
    entries,
    ({ from, to, job, comment }) => html`
      <p><b>${job}</b><time>${from && `${month(from)} – ${to ? month(to) : '至今'}`}</time></p>
      ${paragraph(comment)}`,
  )

/**
 * The file's ending decides between video and photo, in either case of letters. The data-photo
 * mark is what the click listener looks for.
 */
const gallery = paths =>
  list('gallery', paths, path =>
    /\.(mp4|mov|m4v|webm)$/i.test(path)
      ? html`<video src="/files/${path}" controls preload="metadata"></video>`
      : html`<button data-photo aria-label="查看大图"><img src="/files/${path}" alt="" loading="lazy" /></button>`,
  )

/** The first letter of the name stands behind the photo, for when there is none. */
const face = ({ name, picture }) =>
  html`<span class="face">${[...name][0]}${picture && html`<img src="/files/${picture}" alt="" />`}</span>`

const figure = (value, label) => html`<li><b>${value}</b>${label}</li>`

/**
 * Two or more choices in liveIn read 均可, a single one is shown itself, and none reads 面议. The
 * footer is left unpinned when the address contains "app=".
 */
export const resumePage = (auntie, agency) => html`
  <article class="resume">
    <header>
      <p class="agency"><img src="/files/${agency.picture}" alt="" /><span>${agency.name}</span></p>
      <div class="who">
        ${face(auntie)}
        <div>
          <h1>${auntie.name}${auntie.isVerified ? html`<small>✓ 实名认证</small>` : ''}</h1>
          <p>${[auntie.age && `${auntie.age}岁`, auntie.home].filter(Boolean).join(' · ')}</p>
          ${tags(auntie.jobs)}
        </div>
      </div>
    </header>
    <ul class="figures">
      ${figure(auntie.years ? `${auntie.years}年` : '1年以下', '工作经验')}
      ${figure(auntie.wage, '期望薪资(元)')}
      ${figure(auntie.liveIn.length > 1 ? '均可' : (auntie.liveIn[0] ?? '面议'), '是否住家')}
    </ul>
    ${section('自我介绍', paragraph(auntie.introduction))}
    ${section('基本信息', pairs(auntie.facts))}
    ${section('擅长技能', tags(auntie.skills))}
    ${section('资质证书', tags(auntie.certificates, 'gold'), gallery(auntie.certificatePhotos))}
    ${section('工作经历', timeline(auntie.work))}
    ${section('培训经历', timeline(auntie.training))}
    ${section('评价', ...auntie.comments.map(commentView))}
    ${section('个人展示', gallery(auntie.photos))}
    ${section('家庭情况', paragraph(auntie.familyText), pairs(auntie.family))}
    ${section('温馨提示', paragraph(auntie.tips))}
    <p class="imprint">简历编号 ${auntie.code}<br />${agency.address}</p>
    <footer class="${location.hash.includes('app=') ? '' : 'pinned'}">
      ${face(agency.contact)}
      <p><b>${agency.contact.name}</b>您的家政顾问</p>
      <a class="button" href="tel:${agency.contact.mobile}">电话咨询</a>
    </footer>
  </article>`

// A second click on the same photo takes the class away again.
addEventListener('click', ({ target }) => {
  target.closest('[data-photo]')?.classList.toggle('enlarged')
})

// A photo that does not come leaves no broken frame.
addEventListener('error', ({ target }) => target.closest?.('.resume img')?.remove(), true)
