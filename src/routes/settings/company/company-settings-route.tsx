import { companyApi } from '#/api/company-api'
import { useLoad } from '#/common/loading/use-load'
import { push } from '#/common/navigation/navigator'
import type { PlainRouteName } from '#/common/navigation/route-types'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { Media } from '#/common/uploads/media'
import { savedAddress } from '#/common/uploads/stored-address'
import { uploaded } from '#/common/uploads/upload-checks'
import type { ConfigsContent } from '#/models/api/company/configs-content'
import { plainLayout } from '#/models/company/layout-members'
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
const header = <AdminerHeader title={title} />

export function CompanySettingsRoute() {
  const configs = useLoad({ load: companyApi.configs })
  if (!configs.data) return <PendingFormScreen title={title} header={header} loaded={configs} />
  return <CompanyForm configs={configs.data} />
}

interface CompanyValues extends Omit<ConfigsContent, 'logoImage' | 'launchImage'> {
  logo?: Media
  launchImage?: Media
}

const valuesOf = ({ logoImage, launchImage, ...configs }: ConfigsContent): CompanyValues => ({
  ...plainLayout,
  auntiesName: '阿姨',
  ordersName: '订单',
  ...configs,
  logo: Media.stored(logoImage),
  launchImage: Media.stored(launchImage),
})

function CompanyForm({ configs }: { configs: ConfigsContent }) {
  const { company } = profileNotifier
  const form = useForm(valuesOf(configs), () => companyApi.configs().then(valuesOf))
  const { rows, values } = form

  return (
    <FormScreen
      form={form}
      title={title}
      header={header}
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
          controller={rows.homeTemplate}
        />
        <RouteTile label="微信分享设置" route="/settings/wxshare" />
        <RouteTile label="微网站首页广告管理" route="/microsite/advertisements" />
        <RouteTile label="微网站首页第二广告位" route="/microsite/advertisements2" />
        <RouteTile label="微网站联系我们页设置" route="/microsite/about" />
      </FormGroup>
      <FormGroup>
        <FlagTile label="是否打开阿姨模块" controller={rows.hasAunties} />
        {values.hasAunties && (
          <>
            <StringInputTile
              label="阿姨模块名称"
              hintText="默认名称：阿姨"
              controller={rows.auntiesName}
            />
            <TextArea
              caption="阿姨简历提示文字："
              hintText="阿姨简历提示文字，在阿姨简单底部展示"
              controller={rows.resumeTips}
            />
          </>
        )}
      </FormGroup>
      <FormGroup>
        <FlagTile label="是否打开订单模块" controller={rows.hasOrders} />
        {values.hasOrders && (
          <StringInputTile
            label="订单模块名称"
            hintText="默认名称：订单"
            controller={rows.ordersName}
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
async function saveConfigs({ logo, launchImage, resumeTips, ...values }: CompanyValues) {
  const layout = {
    ...values,
    auntiesName: values.auntiesName || undefined,
    ordersName: values.ordersName || undefined,
  }
  await companyApi.updateConfigs({
    ...layout,
    resumeTips,
    logoImage: logo?.remotePath,
    launchImage: launchImage?.remotePath,
  })
  const { company } = profileNotifier
  profileNotifier.changeCompany({
    ...layout,
    logoImage: savedAddress(logo) ?? company?.logoImage,
    launchImage: savedAddress(launchImage) ?? company?.launchImage,
  })
}
