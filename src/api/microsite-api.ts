import {
  AboutPageBlockItemListRequestContent,
  AboutPageBlockItemListResponseContent,
  AboutPageBlockListResponseContent,
  AboutPageContent,
  SaveAboutPageBlockItemRequestContent,
  SaveAboutPageBlockRequestContent,
} from '#/models/api/microsite/about-page-content'
import { EntryIdContent, SortRequestContent } from '#/models/api/microsite/entry-content'
import { NoContent, question, save, setting } from './client/endpoint'

/** The micro-site's contact page: its banner, its blocks, and their items. */
export const micrositeApi = {
  getAboutPage: question('microsite/getAboutPage', NoContent, AboutPageContent),
  saveAboutPage: save('microsite/saveAboutPage', AboutPageContent, NoContent, ['microsite']),

  getAboutPageBlockList: question(
    'microsite/getAboutPageBlockList',
    NoContent,
    AboutPageBlockListResponseContent,
  ),
  saveAboutPageBlock: save(
    'microsite/saveAboutPageBlock',
    SaveAboutPageBlockRequestContent,
    EntryIdContent,
    ['microsite'],
  ),
  deleteAboutPageBlock: save('microsite/deleteAboutPageBlock', EntryIdContent, NoContent, [
    'microsite',
  ]),
  sortAboutPageBlock: setting('microsite/sortAboutPageBlock', SortRequestContent, ['microsite']),

  getAboutPageBlockItemList: question(
    'microsite/getAboutPageBlockItemList',
    AboutPageBlockItemListRequestContent,
    AboutPageBlockItemListResponseContent,
  ),
  saveAboutPageBlockItem: save(
    'microsite/saveAboutPageBlockItem',
    SaveAboutPageBlockItemRequestContent,
    EntryIdContent,
    ['microsite'],
  ),
  deleteAboutPageBlockItem: save('microsite/deleteAboutPageBlockItem', EntryIdContent, NoContent, [
    'microsite',
  ]),
  sortAboutPageBlockItem: setting('microsite/sortAboutPageBlockItem', SortRequestContent, [
    'microsite',
  ]),
}
