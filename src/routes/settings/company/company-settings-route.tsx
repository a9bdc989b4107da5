import { companyApi } from '#/api/company-api'
import { useLoad } from '#/common/loading/use-load'
import { push } from '#/common/navigation/navigator'
import type { PlainRouteName } from '#/common/navigation/route-types'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { Media } from '#/common/uploads/media'
import { savedAddress } from '#/common/uploads/stored-address'
import { uploaded } from '#/common/uploads/upload-checks'
import type { ConfigsContent } from '#/models/api/company/configs-content'
import { homeTemplate } from '#/models/company/profile'
import { ChoiceSingleMediaTile } from '#/widgets/form/choices/choice-single-media-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen, PendingFormScreen } from '#/widgets/form/form-screen'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { TextArea } from '#/widgets/form/inputs/text-area'
import { LinkTile } from '#/widgets/form/link-tile'
import { FlagTile, SwitchTile } from '#/widgets/form/switch-tile'
import { TextTile } from '#/widgets/form/text-tile'
import { useForm } from '#/widgets/form/use-form'
import { AdminerHeader } from './adminer-header'

const title = '公司设置'

export function CompanySettingsRoute() {
  const configs = useLoad({ load: companyApi.configs })
  if (!configs.data) return <PendingFormScreen title={title} loaded={configs} />
  return <CompanyForm configs={configs.data} />
}

interface CompanyValues extends Omit<ConfigsContent, 'logoimg' | 'appstartimg'> {
  logo?: Media
  launchImage?: Media
}

const valuesOf = (configs: ConfigsContent): CompanyValues => ({
  logo: Media.stored(configs.logoimg),
  launchImage: Media.stored(configs.appstartimg),
  apptpl: homeTemplate(configs.apptpl),
  auntiemodel: configs.auntiemodel ?? true,
  auntiemodelname: configs.auntiemodelname ?? '阿姨',
  auntietips: configs.auntietips,
  ordermodel: configs.ordermodel ?? true,
  ordermodelname: configs.ordermodelname ?? '订单',
})

function CompanyForm({ configs }: { configs: ConfigsContent }) {
  const { company } = profileNotifier
  const form = useForm(valuesOf(configs), () => companyApi.configs().then(valuesOf))
  const { rows, values } = form

  return (
    <FormScreen
      form={form}
      title={title}
      header={<AdminerHeader title={title} />}
      buttonText="保 存"
      disabled={!form.isTouched}
      staysOpen
      checks={{
        logo: uploaded({ failed: '公司Logo上传失败，请重新上传' }),
        launchImage: uploaded({ failed: '软件启动界面上传失败，请重新上传' }),
      }}
      savingText="正在保存信息..."
      save={saveConfigs}
      savedText="保存成功"
    >
      <FormGroup>
        <ChoiceSingleMediaTile label="软件启动界面" controller={rows.launchImage} />
        <ChoiceSingleMediaTile label="公司Logo" controller={rows.logo} />
        <TextTile label="公司名称" hintText={company?.name} isAutoSizeText />
        <TextTile label="公司简称" hintText={company?.shortName} isAutoSizeText />
      </FormGroup>
      <FormGroup>
        <RouteTile label="设置资金帐户和收款二维码" route="/settings/accounts" />
        <RouteTile label="服务项目" route="/orders/jobs" />
      </FormGroup>
      <FormGroup>
        <SwitchTile
          label="App首页模板"
          tureValue={0}
          falseValue={1}
          valueFormatter={template => (template === 0 ? '保姆模板' : '保洁模板')}
          controller={rows.apptpl}
        />
        <RouteTile label="微信分享设置" route="/settings/wxshare" />
        <RouteTile label="微网站首页广告管理" route="/microsite/advertisements" />
        <RouteTile label="微网站首页第二广告位" route="/microsite/advertisements2" />
        <RouteTile label="微网站联系我们页设置" route="/microsite/about" />
      </FormGroup>
      <FormGroup>
        <FlagTile label="是否打开阿姨模块" controller={rows.auntiemodel} />
        {values.auntiemodel && (
          <>
            <StringInputTile
              label="阿姨模块名称"
              hintText="默认名称：阿姨"
              controller={rows.auntiemodelname}
            />
            <TextArea
              caption="阿姨简历提示文字："
              hintText="阿姨简历提示文字，在阿姨简单底部展示"
              controller={rows.auntietips}
            />
          </>
        )}
      </FormGroup>
      <FormGroup>
        <FlagTile label="是否打开订单模块" controller={rows.ordermodel} />
        {values.ordermodel && (
          <StringInputTile
            label="订单模块名称"
            hintText="默认名称：订单"
            controller={rows.ordermodelname}
          />
        )}
      </FormGroup>
      <FormGroup>
        <RouteTile label="电话查看记录" route="/settings/phonelogs" />
      </FormGroup>
    </FormScreen>
  )
}

function RouteTile({ label, route }: { label: string; route: PlainRouteName }) {
  return <LinkTile label={label} onPressed={() => push(route)} />
}

/** Tabs and home screen follow the profile, and so show at once what the service has taken. */
async function saveConfigs({ logo, launchImage, auntietips, ...values }: CompanyValues) {
  const layout = {
    ...values,
    auntiemodelname: values.auntiemodelname || undefined,
    ordermodelname: values.ordermodelname || undefined,
  }
  await companyApi.updateConfigs({
    ...layout,
    auntietips,
    logoimg: logo?.remotePath,
    appstartimg: launchImage?.remotePath,
  })
  const { company } = profileNotifier
  profileNotifier.changeCompany({
    ...layout,
    logoimg: savedAddress(logo) ?? company?.logoimg,
    launchimage: savedAddress(launchImage) ?? company?.launchimage,
  })
}
