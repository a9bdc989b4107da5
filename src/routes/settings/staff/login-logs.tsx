import type { ReactNode } from 'react'
import { userApi } from '#/api/user-api'
import { usePagedList } from '#/common/loading/use-paged-list'
import type { RouteProps } from '#/common/navigation/route-types'
import { TimeText } from '#/widgets/controls/time-text'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card } from '#/widgets/frame/card'
import { EmptyView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { ValueRow } from '#/widgets/frame/value-row'
import { PagedListView } from '#/widgets/lists/paged-list-view'

export function LoginLogRoute({ args: { unicode } }: RouteProps<'/settings/staff/logins'>) {
  return (
    <Screen header={<AppBar centerTitle title="登录记录" />}>
      <LoginLogs unicode={unicode} pageSize={20} placeholder={<EmptyView />} />
    </Screen>
  )
}

interface LoginLogsProps {
  /** None for the signed-in user. */
  unicode?: string
  pageSize: number
  placeholder: ReactNode
}

/** When somebody has signed in, with which phone, and from where. */
export function LoginLogs({ unicode, pageSize, placeholder }: LoginLogsProps) {
  const logins = usePagedList({
    load: ({ page, limit }) => userApi.loginLogs({ unicode, page, limit }),
    keyOf: (_, place) => place,
    pageSize,
  })
  return (
    <PagedListView list={logins} gap={8} placeholder={placeholder}>
      {({ time, brand, ip, city }) => (
        <Card>
          <ValueRow label="登录时间：">
            <TimeText time={time} />
          </ValueRow>
          <ValueRow label="登录设备：" placeholder="未知设备">
            {brand}
          </ValueRow>
          <ValueRow label="IP地址：">
            {ip}
            {city && `(${city})`}
          </ValueRow>
        </Card>
      )}
    </PagedListView>
  )
}
