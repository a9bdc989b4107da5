import {
  AboutPageBlockItemListRequestContent,
  AboutPageBlockItemListResponseContent,
  AboutPageBlockListResponseContent,
  AboutPageContent,
  SaveAboutPageBlockItemRequestContent,
  SaveAboutPageBlockRequestContent,
} from '#/models/api/microsite/about-page-content'
import { EntryIdContent, SortRequestContent } from '#/models/api/microsite/entry-content'
import { endpoint, NoContent } from './client/endpoint'

/** The micro-site's contact page: its banner, its blocks, and their items. */
export const micrositeApi = {
  getAboutPage: endpoint('microsite/getAboutPage', NoContent, AboutPageContent),
  saveAboutPage: endpoint('microsite/saveAboutPage', AboutPageContent, NoContent),

  getAboutPageBlockList: endpoint(
    'microsite/getAboutPageBlockList',
    NoContent,
    AboutPageBlockListResponseContent,
  ),
  saveAboutPageBlock: endpoint(
    'microsite/saveAboutPageBlock',
    SaveAboutPageBlockRequestContent,
    EntryIdContent,
  ),
  deleteAboutPageBlock: endpoint('microsite/deleteAboutPageBlock', EntryIdContent, NoContent),
  sortAboutPageBlock: endpoint('microsite/sortAboutPageBlock', SortRequestContent, NoContent),

  getAboutPageBlockItemList: endpoint(
    'microsite/getAboutPageBlockItemList',
    AboutPageBlockItemListRequestContent,
    AboutPageBlockItemListResponseContent,
  ),
  saveAboutPageBlockItem: endpoint(
    'microsite/saveAboutPageBlockItem',
    SaveAboutPageBlockItemRequestContent,
    EntryIdContent,
  ),
  deleteAboutPageBlockItem: endpoint(
    'microsite/deleteAboutPageBlockItem',
    EntryIdContent,
    NoContent,
  ),
  sortAboutPageBlockItem: endpoint(
    'microsite/sortAboutPageBlockItem',
    SortRequestContent,
    NoContent,
  ),
}
