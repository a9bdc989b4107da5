/*
 * Gives the web pages of comments what they show and takes in what customers send. The codes of a
 * link lead first to the company as owner and from there to the auntie or the comment. What goes
 * out passes through published or portrait, which name the fields they let out. A new comment
 * joins the list that resumeComments reads, so it appears in the resume too.
 */
import { nextNumber, type Owner } from '../base/memory'
import { find } from '../base/rows'
import { dayText, now } from '../base/time'
import { type Auntie, auntieOf } from '../data/aunties/aunties'
import { type Comment, commentCode, comments, commentTypes } from '../data/aunties/comments'
import { companyWithCode } from '../data/company/companies'

const ownerOf = (companycode?: string) => ({ company: companyWithCode(companycode) })

/**
 * The company has to be found first, because the auntie is looked up among those of that owner.
 */
function invited([companycode, unicode]: string[]) {
  const owner = ownerOf(companycode)
  return { owner, auntie: auntieOf(owner, unicode) }
}

const portrait = (auntie: Auntie, { company }: Owner) => ({
  name: auntie.username,
  picture: auntie.avatar,
  agency: company.companyname,
})

/**
 * Fields are picked by name, so the id, the type and whatever else a comment holds stay inside
 * unless they are added here.
 */
function published({ nickname, comment, photos, updatetime, ...rest }: Comment) {
  const { manner, skill, duty, morals } = rest
  return { nickname, comment, manner, skill, duty, morals, photos, day: dayText(updatetime) }
}

/** Notes of the blacklist are for the staff alone. */
const publicComments = (owner: Owner) =>
  comments(owner).filter(({ type }) => type !== commentTypes.ban)

/**
 * Compares the records themselves, not their codes: the auntie passed in has to be the same object
 * that the comments hold.
 */
export const resumeComments = (auntie: Auntie, owner: Owner) =>
  publicComments(owner)
    .filter(comment => comment.auntie === auntie && comment.showstatus)
    .map(published)

/** What the web pages of comments load and send. */
export const commentPages = {
  comment: ([code = '']: string[]) => {
    // The part before the first hyphen is the company's code, while the search below compares the
    // whole code.
    const owner = ownerOf(code.split('-')[0])
    // Searches the public comments, so a note of the blacklist is not found even by its right
    // code.
    const comment = find(publicComments(owner), comment => commentCode(comment, owner) === code)
    return { ...published(comment), auntie: portrait(comment.auntie, owner) }
  },

  invitation: (codes: string[]) => {
    const { auntie, owner } = invited(codes)
    return portrait(auntie, owner)
  },

  /** A customer follows his invitation. */
  evaluate: (codes: string[], form: Record<string, string>) => {
    const { auntie, owner } = invited(codes)
    // Goes to the front of the list and is visible at once, as showstatus is 1. An empty name gets
    // the anonymous one, while an empty comment is kept as it is.
    comments(owner).unshift({
      id: nextNumber(),
      auntie,
      type: commentTypes.customer,
      nickname: form.name || '匿名客户',
      comment: form.comment ?? '',
      manner: Number(form.manner),
      skill: Number(form.skill),
      duty: Number(form.duty),
      morals: Number(form.morals),
      showstatus: 1,
      photos: [],
      updatetime: now(),
    })
    return {}
  },
}
