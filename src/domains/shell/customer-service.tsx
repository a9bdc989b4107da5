import { userApi } from '#/api/user-api'
import { useLoad } from '#/common/loading/use-load'
import { pushPopup } from '#/common/navigation/navigator'
import { callPhone } from '#/common/sharing/call-phone'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { LoadView } from '#/widgets/frame/load-view'
import { NetworkPicture } from '#/widgets/media/network-picture'

/** Shows who helps the company with the app, and how to reach them. */
export function showCustomerService() {
  return pushPopup(<CustomerServiceView />)
}

function CustomerServiceView() {
  const loaded = useLoad({ load: userApi.serviceCenter })
  return (
    <section
      aria-label="专属售后"
      className="bubble m-auto flex aspect-5/7 w-3/4 max-w-90 flex-col gap-3 rounded-[5px] bg-raised p-5 shadow-xl"
    >
      <LoadView loaded={loaded}>
        {manager => (
          <>
            <div className="flex items-center gap-3">
              <NetworkPicture address={manager.avatar} className="size-12 rounded-card" />
              <div>
                <div className="text-lg">{manager.nickname}</div>
                <div className="text-hint">专属售后经理</div>
              </div>
            </div>
            <NetworkPicture
              address={manager.qrcode}
              fit="contain"
              className="min-h-0 w-full flex-1 bg-transparent"
            />
            <p className="text-balance text-center text-hint text-xs">
              微信扫码添加专属售后经理，为您提供专业的技术支持
            </p>
            <PrimaryButton onPressed={() => callPhone(manager.mobile)}>
              拨打专属售后经理电话
            </PrimaryButton>
          </>
        )}
      </LoadView>
    </section>
  )
}
