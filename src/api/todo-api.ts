import {
  SummaryListRequestContent,
  SummaryListResponseContent,
} from '#/models/api/todo/summary-list-content'
import {
  TodoListRequestContent,
  TodoListResponseContent,
} from '#/models/api/todo/todo-list-content'
import type { Topic } from './client/changes'
import { question } from './client/endpoint'

/** Nobody writes a to-do: the service makes and finishes them when one of these is saved. */
export const todoTopics: readonly Topic[] = [
  'aunties',
  'contracts',
  'customers',
  'interviews',
  'orders',
  'revisits',
]

/** What the signed-in user has still to do. */
export const todoApi = {
  todos: question('remind/index', TodoListRequestContent, TodoListResponseContent),
  summaries: question('remind/datecount', SummaryListRequestContent, SummaryListResponseContent),
}
