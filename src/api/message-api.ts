import {
  MessageDetailsResponseContent,
  MessageIdContent,
} from '#/models/api/message/message-details-content'
import {
  MessageListRequestContent,
  MessageListResponseContent,
  NewestRequestContent,
  NewestResponseContent,
} from '#/models/api/message/message-list-content'
import {
  NewMessageRequestContent,
  NewMessageResponseContent,
} from '#/models/api/message/new-message-content'
import { NoContent, question, save } from './client/endpoint'

/** The company's notices to its staff. */
export const messageApi = {
  newest: question('companymessage/lastnotice', NewestRequestContent, NewestResponseContent),
  messages: question('companymessage/index', MessageListRequestContent, MessageListResponseContent),
  messageDetails: question(
    'companymessage/detail',
    MessageIdContent,
    MessageDetailsResponseContent,
  ),
  markRead: question('companymessage/saveview', MessageIdContent, NoContent),
  newMessage: save(
    'companymessage/createmessage',
    NewMessageRequestContent,
    NewMessageResponseContent,
    ['messages'],
  ),
}
