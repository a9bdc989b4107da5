/*
 * Renders customers' comments on an auntie and the form that collects them. The list of aspects
 * drives both: each key is the field name in the form and the property read from a finished
 * comment, so the two must change together.
 */
import { html } from './html.js'

const aspects = Object.entries({
  skill: '工作技能',
  manner: '工作态度',
  duty: '责任心',
  morals: '诚信',
})

const auntieCard = ({ name, picture, agency }) => html`
  <section class="card person">
    <img class="portrait" src="/files/${picture}" alt="" />
    <div><h1>${name}</h1><p class="quiet">${agency}</p></div>
  </section>`

/**
 * Filled stars are padded to five with empty ones: a score of 3 shows ★★★☆☆.
 */
const stars = score =>
  html`<span class="stars" role="img" aria-label="${score}星">${'★'.repeat(score).padEnd(5, '☆')}</span>`

/**
 * Kept apart from the page around it because the resume shows the same comments without the
 * auntie's card.
 */
export const commentView = entry => html`
  <article class="comment">
    <p><b>${entry.nickname}</b> <span class="quiet">${entry.day}</span></p>
    <div class="scores">
      ${aspects.map(([key, label]) => html`<span class="quiet">${label}</span>${stars(entry[key])}`)}
    </div>
    <p class="words">${entry.comment}</p>
    <div class="pictures">${entry.photos.map(path => html`<img src="/files/${path}" alt="" />`)}</div>
  </article>`

export const commentPage = entry =>
  html`${auntieCard(entry.auntie)}<section class="card">${commentView(entry)}</section>`

/**
 * The shared name makes the five buttons one group, and required asks for one choice per aspect.
 */
const scorer = ([key, label]) => html`
  <div class="scorer" role="radiogroup" aria-label="${label}">${label}
    <span class="stars">${[1, 2, 3, 4, 5].map(
      score =>
        html`<input type="radio" name="${key}" value="${score}" aria-label="${score}星" required />`,
    )}</span>
  </div>`

export const evaluatePage = auntie => html`
  ${auntieCard(auntie)}
  <form class="card">
    <h2>您对服务满意吗？</h2>
    ${aspects.map(scorer)}
    <label>评价内容<textarea name="comment" rows="4" maxlength="600" required></textarea></label>
    <label>您的称呼<input name="name" autocomplete="name" placeholder="选填" /></label>
    <button class="button">提交评价</button>
  </form>`
