import type { ValueOf } from '#/base/records/record'
import { InfoResponseContent } from '#/models/api/user/info-content'
import { LoginRequestContent, LoginResponseContent } from '#/models/api/user/login-content'
import {
  ModifyPasswordRequestContent,
  ResetPasswordRequestContent,
} from '#/models/api/user/password-content'
import { RegisterRequestContent } from '#/models/api/user/register-content'
import {
  AccessStoresResponseContent,
  CheckUpdateResponseContent,
  LoginLogListRequestContent,
  LoginLogListResponseContent,
  ServiceCenterResponseContent,
  SwitchStoreRequestContent,
  UpdateProfileRequestContent,
  UpdateProfileResponseContent,
} from '#/models/api/user/settings-content'
import { endpoint, NoContent } from './client/endpoint'

const open = { token: false }

const login = endpoint('user/login', LoginRequestContent, LoginResponseContent, open)
const register = endpoint('user/register', RegisterRequestContent, NoContent, open)

/** The account, and what belongs to the signed-in user. */
export const userApi = {
  /** Gives the login token; to store it is the caller's business. */
  login: async (username?: string, password?: string) =>
    (await login({ username, password })).token,
  info: endpoint('user/info', NoContent, InfoResponseContent),
  /** The service then answers with the orders of that store. */
  switchStore: endpoint('user/storeswitch', SwitchStoreRequestContent, NoContent, {
    changes: ['orders'],
  }),
  register: (content: Omit<ValueOf<typeof RegisterRequestContent>, 'sourcefrom'>) =>
    register({ ...content, sourcefrom: 0 }),
  resetPassword: endpoint('user/resetpwd', ResetPasswordRequestContent, NoContent, open),
  modifyPassword: endpoint('user/modifypwd', ModifyPasswordRequestContent, NoContent),
  updateProfile: endpoint(
    'user/updateinfo',
    UpdateProfileRequestContent,
    UpdateProfileResponseContent,
  ),
  checkUpdate: endpoint('user/checkversion', NoContent, CheckUpdateResponseContent),
  serviceCenter: endpoint('user/aftersale', NoContent, ServiceCenterResponseContent),
  loginLogs: endpoint('user/loginlog', LoginLogListRequestContent, LoginLogListResponseContent),
  getAccessStores: endpoint('user/userstores', NoContent, AccessStoresResponseContent),
}
