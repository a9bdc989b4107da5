import { showToast } from '#/common/toast'
import { PrimaryButton } from '#/widgets/buttons'
import { showBottomPopup } from '#/widgets/pickers/bottom-popup'

const result = (result: unknown) => showToast(JSON.stringify(result) ?? '没有结果')

export const sections = {
  底部弹窗: () => (
    <div className="grid gap-3 p-4">
      {[true, false].map(isRequired => (
        <PrimaryButton
          key={String(isRequired)}
          className="h-11"
          onPressed={async () =>
            result(
              await showBottomPopup({
                title: '请选择面试时间',
                isRequired,
                value: 1,
                content: report => (
                  <>
                    <input className="m-4 border border-line p-2" placeholder="输入" />
                    <PrimaryButton className="m-4 h-11" onPressed={() => report(2)}>
                      2
                    </PrimaryButton>
                    <PrimaryButton
                      className="m-4 h-11"
                      onPressed={() => report(new Promise((_, reject) => setTimeout(reject, 2000)))}
                    >
                      失败
                    </PrimaryButton>
                  </>
                ),
              }),
            )
          }
        >
          {isRequired ? '必选' : '可清空'}
        </PrimaryButton>
      ))}
    </div>
  ),
}
