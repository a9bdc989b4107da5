import { userApi } from '#/api/user-api'
import { useLoad } from '#/common/loading/use-load'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { Media } from '#/common/uploads/media'
import { savedAddress } from '#/common/uploads/stored-address'
import { uploaded } from '#/common/uploads/upload-checks'
import { LoginLogs } from '#/routes/settings/staff/login-logs'
import { ChoiceSingleMediaTile } from '#/widgets/form/choices/choice-single-media-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { PendingFormScreen } from '#/widgets/form/form-screen'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useSave } from '#/widgets/form/save-form'
import { useForm } from '#/widgets/form/use-form'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { CardStack } from '#/widgets/frame/card'
import { NoticeStrip } from '#/widgets/frame/notice-strip'
import { Screen } from '#/widgets/frame/screen'

const title = '个人设置'

interface ProfileValues {
  nickname: string
  mobile: string
  qrcode: Media
  avatar: Media
}

/** What the sign-in has told may be old by now. */
async function loadValues(): Promise<Partial<ProfileValues>> {
  await profileNotifier.refresh()
  const { user } = profileNotifier
  return {
    nickname: user?.nickname,
    mobile: user?.mobile,
    qrcode: Media.stored(user?.qrcode),
    avatar: Media.stored(user?.avatar),
  }
}

/** How the user appears on what they share, and when they have signed in. */
export function ProfileRoute() {
  const stored = useLoad({ load: loadValues })
  if (!stored.data) return <PendingFormScreen title={title} loaded={stored} />
  return <ProfileForm stored={stored.data} />
}

function ProfileForm({ stored }: { stored: Partial<ProfileValues> }) {
  const form = useForm(stored, loadValues)

  const save = useSave(form, {
    checks: {
      nickname: '请输入对外称呼',
      mobile: '请输入对外联系电话',
      qrcode: uploaded({ failed: '个人二维码上传失败，请重新上传' }),
      avatar: uploaded({ failed: '个人头像上传失败，请重新上传' }),
    },
    savingText: '正在保存信息...',
    save: saveProfile,
    savedText: '保存成功',
  })

  return (
    <Screen
      header={<AppBar centerTitle title={title} />}
      footer={
        <BottomButton disabled={!form.isTouched} onPressed={save}>
          保 存
        </BottomButton>
      }
    >
      <NoticeStrip>
        分享文章、海报、招聘栏等等时，对外显示您的称谓。默认是帐号名称第一个字+老师组成，也可以自己修改。
      </NoticeStrip>
      <CardStack>
        <FormGroup>
          <StringInputTile
            label="对外称呼"
            hintText="请输入对外称呼"
            controller={form.rows.nickname}
          />
          <StringInputTile
            label="对外联系电话"
            hintText="请输入对外联系电话"
            controller={form.rows.mobile}
          />
          <ChoiceSingleMediaTile label="个人二维码" controller={form.rows.qrcode} />
          <ChoiceSingleMediaTile label="个人头像" controller={form.rows.avatar} />
        </FormGroup>
      </CardStack>
      <h2 className="px-6 pt-1 text-hint">登录记录：</h2>
      <div className="flex min-h-32 flex-1 basis-0 flex-col">
        <LoginLogs pageSize={10} placeholder={<p className="m-auto text-hint">从未登录</p>} />
      </div>
    </Screen>
  )
}

async function saveProfile({ nickname, mobile, avatar, qrcode }: Partial<ProfileValues>) {
  const answer = await userApi.updateProfile({
    nickname,
    mobile,
    avatar: avatar?.remotePath,
    qrcode: qrcode?.remotePath,
  })
  profileNotifier.changeUser({
    nickname,
    mobile,
    ...(avatar?.remotePath && { avatar: answer.avatar || savedAddress(avatar) }),
    ...(qrcode?.remotePath && { qrcode: answer.qrcode || savedAddress(qrcode) }),
  })
}
