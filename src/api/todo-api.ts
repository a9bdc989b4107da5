import {
  SummaryListRequestContent,
  SummaryListResponseContent,
} from '#/models/api/todo/summary-list-content'
import {
  TodoListRequestContent,
  TodoListResponseContent,
} from '#/models/api/todo/todo-list-content'
import { endpoint } from './endpoint'

/** What the signed-in user has still to do. */
export const todoApi = {
  todos: endpoint('remind/index', TodoListRequestContent, TodoListResponseContent),
  summaries: endpoint('remind/datecount', SummaryListRequestContent, SummaryListResponseContent),
}
