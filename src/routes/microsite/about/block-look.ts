import { blockTypes } from '#/models/api/microsite/about-page-content'
import Phone from '~icons/ph/phone'
import Slideshow from '~icons/ph/slideshow'
import SquaresFour from '~icons/ph/squares-four'

/** The name and the sign of a type of block. One that is not known counts as a grid. */
export function blockLook(type: number | undefined) {
  if (type === blockTypes.contact) return { name: '联系我们', Icon: Phone }
  if (type === blockTypes.carousel) return { name: '轮播展示', Icon: Slideshow }
  return { name: '宫格展示', Icon: SquaresFour }
}
