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
import { NoContent, question, save, setting } from './client/endpoint'

const open = { token: false }

const login = question('user/login', LoginRequestContent, LoginResponseContent, open)

/** The account, and what belongs to the signed-in user. */
export const userApi = {
  /** Gives the login token; to store it is the caller's business. */
  login: async (username?: string, password?: string) =>
    (await login({ username, password })).token,
  info: question('user/info', NoContent, InfoResponseContent),
  switchStore: setting('user/storeswitch', SwitchStoreRequestContent, ['workingStore']),
  register: save('user/register', RegisterRequestContent, NoContent, [], open),
  resetPassword: save('user/resetpwd', ResetPasswordRequestContent, NoContent, [], open),
  modifyPassword: save('user/modifypwd', ModifyPasswordRequestContent, NoContent, []),
  updateProfile: save(
    'user/updateinfo',
    UpdateProfileRequestContent,
    UpdateProfileResponseContent,
    [],
  ),
  checkUpdate: question('user/checkversion', NoContent, CheckUpdateResponseContent),
  serviceCenter: question('user/aftersale', NoContent, ServiceCenterResponseContent),
  loginLogs: question('user/loginlog', LoginLogListRequestContent, LoginLogListResponseContent),
  getAccessStores: question('user/userstores', NoContent, AccessStoresResponseContent),
}
