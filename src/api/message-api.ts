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
import { endpoint, NoContent } from './client/endpoint'

/** The company's notices to its staff. */
export const messageApi = {
  newest: endpoint('companymessage/lastnotice', NewestRequestContent, NewestResponseContent),
  messages: endpoint('companymessage/index', MessageListRequestContent, MessageListResponseContent),
  messageDetails: endpoint(
    'companymessage/detail',
    MessageIdContent,
    MessageDetailsResponseContent,
  ),
  markRead: endpoint('companymessage/saveview', MessageIdContent, NoContent),
  newMessage: endpoint(
    'companymessage/createmessage',
    NewMessageRequestContent,
    NewMessageResponseContent,
    { changes: ['messages'] },
  ),
}
