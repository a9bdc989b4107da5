import { AppBar } from '#/widgets/frame/app-bar'
import { NoticeStrip } from '#/widgets/frame/notice-strip'

export function AdminerHeader({ title }: { title: string }) {
  return (
    <>
      <AppBar centerTitle title={title} />
      <NoticeStrip>以下设置仅管理员可见，仅管理员可以修改</NoticeStrip>
    </>
  )
}
