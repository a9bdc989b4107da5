import { cpSync, existsSync, readdirSync } from 'node:fs'
import { edit, write } from './files.mjs'
import { drawLogo } from './logo.mjs'
import { privacy } from './privacy.mjs'

const folder = 'ios/App/App'

const positionUse = '用于在地图上找到您所在的位置，以及在确认、开始和结束服务时记录位置'

/** What the system shows when it asks the user. */
const uses = {
  NSCameraUsageDescription: '用于拍摄证件、照片和视频',
  NSMicrophoneUsageDescription: '用于在拍摄视频时录制声音',
  NSPhotoLibraryUsageDescription: '用于从相册选择要上传的照片和视频',
  NSPhotoLibraryAddUsageDescription: '用于把照片、海报和二维码保存到相册',
  NSLocationWhenInUseUsageDescription: positionUse,
  NSLocationAlwaysAndWhenInUseUsageDescription: positionUse,
  NSContactsUsageDescription: '用于从通讯录选择联系人的电话',
}

const otherApps = ['weixin', 'weixinULAPI', 'weixinURLParamsAPI', 'alipay', 'alipays', 'tel', 'sms']

const pushHooks = `
    func application(_ application: UIApplication, didRegisterForRemoteNotificationsWithDeviceToken token: Data) {
        NotificationCenter.default.post(name: .capacitorDidRegisterForRemoteNotifications, object: token)
    }

    func application(_ application: UIApplication, didFailToRegisterForRemoteNotificationsWithError error: Error) {
        NotificationCenter.default.post(name: .capacitorDidFailToRegisterForRemoteNotifications, object: error)
    }
}
`

/** The WeChat plugin listens to a name that the wrapper does not post. */
const weChatHook = `
        NotificationCenter.default.post(name: Notification.Name("capacitorContinueUserActivity"), object: ["userActivity": userActivity])`

/** The wrapper takes calls from every frame, and foreign pages stand in some. */
const mainFrameOnly = `
class MainViewController: CAPBridgeViewController {
    override func capacitorDidLoad() {
        let calls = MainFrameCalls()
        calls.wrapper = webView?.navigationDelegate as? WKScriptMessageHandler
        let scripts = webView?.configuration.userContentController
        scripts?.removeScriptMessageHandler(forName: "bridge")
        scripts?.add(calls, name: "bridge")
    }
}

/// The web view keeps it, so it keeps nothing that keeps the web view.
private class MainFrameCalls: NSObject, WKScriptMessageHandler {
    weak var wrapper: WKScriptMessageHandler?

    func userContentController(_ scripts: WKUserContentController, didReceive message: WKScriptMessage) {
        if message.frameInfo.isMainFrame {
            wrapper?.userContentController(scripts, didReceive: message)
        }
    }
}
`

/** Libraries that only add to classes of the system are left out of the app without "-ObjC". */
const linkerFlags = '("$(inherited)", "-ObjC", "-lc++")'

const alipayPictures = 'AlipaySDK.bundle'

/** Adds what the wrapper's template lacks. */
export function completeIos(app) {
  const entries = {
    ...uses,
    LSApplicationQueriesSchemes: otherApps,
    // By these WeChat and Alipay lead back to the app.
    CFBundleURLTypes: Object.entries({ weixin: app.weChatId, alipay: app.id })
      .filter(([, scheme]) => scheme)
      .map(([name, scheme]) => ({ CFBundleURLName: name, CFBundleURLSchemes: [scheme] })),
    NSAppTransportSecurity: { NSAllowsArbitraryLoads: app.usesPlainHttp },
  }
  edit(
    `${folder}/Info.plist`,
    // The system's own pickers and menus speak the app's language.
    ['<string>en</string>', '<string>zh_CN</string>'],
    [/\s*<string>UIInterfaceOrientationLandscape\w+<\/string>/g, ''],
    [/<\/dict>\s*<\/plist>/, `${pairs(entries)}$&`],
  )

  const entitlements = {
    ...(app.pushKey && { 'aps-environment': app.isDebug ? 'development' : 'production' }),
    ...(app.universalLink && {
      'com.apple.developer.associated-domains': [`applinks:${new URL(app.universalLink).host}`],
    }),
  }
  writePlist('App.entitlements', entitlements)
  writePlist('PrivacyInfo.xcprivacy', privacy)
  const resources = { 'PrivacyInfo.xcprivacy': 'text.xml' }
  if (existsSync(`native/alipay/${alipayPictures}`)) {
    cpSync(`native/alipay/${alipayPictures}`, `${folder}/${alipayPictures}`, { recursive: true })
    resources[alipayPictures] = 'wrapper.plug-in'
  }
  edit(
    'ios/App/App.xcodeproj/project.pbxproj',
    [/MARKETING_VERSION = .*;/g, `MARKETING_VERSION = ${app.version};`],
    [/CURRENT_PROJECT_VERSION = .*;/g, `CURRENT_PROJECT_VERSION = ${app.build};`],
    // An app for iPads may not keep to portrait.
    [/TARGETED_DEVICE_FAMILY = .*;/g, 'TARGETED_DEVICE_FAMILY = 1;'],
    [
      /(\s*)CODE_SIGN_STYLE/g,
      `$1CODE_SIGN_ENTITLEMENTS = App/App.entitlements;$1DEVELOPMENT_TEAM = "${app.team}";$1OTHER_LDFLAGS = ${linkerFlags};$&`,
    ],
    ...Object.entries(resources).map(likeConfigXml),
  )
  edit(`${folder}/AppDelegate.swift`, [/\}\s*$/, pushHooks])
  edit(
    `${folder}/SceneDelegate.swift`,
    ['import Capacitor', '$&\nimport WebKit'],
    ['CAPBridgeViewController', 'MainViewController'],
    ['scene(scene, continue: userActivity)', `$&${weChatHook}`],
    [/\}\s*$/, `$&${mainFrameOnly}`],
  )
  edit(`${folder}/Base.lproj/Main.storyboard`, [
    'customClass="CAPBridgeViewController" customModule="Capacitor"',
    'customClass="MainViewController" customModule="App" customModuleProvider="target"',
  ])
  // WeChat refuses thumbnails of more than 64 KB, and draws that of a picture itself.
  edit(
    'node_modules/@capgo/capacitor-wechat/ios/Sources/CapacitorWechatPlugin/CapacitorWechat+ShareBuilder.swift',
    [/return \(imageObject, .*\)/, 'return (imageObject, nil)'],
  )
  // The buttons under what a web page says and asks.
  edit(
    'node_modules/@capgo/inappbrowser/ios/Sources/InAppBrowserPlugin/WKWebViewController.swift',
    [/title: "(OK|确定)"/g, 'title: "确定"'],
    [/title: "(Cancel|取消)"/g, 'title: "取消"'],
    // No page needs the position, but any would get it unasked.
    [/(requestGeolocationPermissionFor[^}]*decisionHandler\()\.\w+/, '$1.deny'],
  )
  drawPictures()
}

/** Names a resource in the project wherever that file of the template is named. */
const likeConfigXml = ([name, type], index) => [
  /.*\bconfig\.xml\b.*\n/g,
  line =>
    line +
    line
      .replaceAll('config.xml', name)
      .replaceAll('2FAD97', `2FAE${10 + index}`)
      .replace('text.xml', `"${type}"`),
]

const writePlist = (name, content) =>
  write(
    `${folder}/${name}`,
    `<?xml version="1.0" encoding="UTF-8"?>\n<plist version="1.0">${plist(content)}</plist>\n`,
  )

function plist(value) {
  if (typeof value === 'boolean') return `<${value}/>`
  if (typeof value === 'string') return `<string>${value}</string>`
  if (Array.isArray(value)) return `<array>${value.map(plist).join('')}</array>`
  return `<dict>\n${pairs(value)}</dict>`
}

const pairs = entries =>
  Object.entries(entries)
    .map(([key, value]) => `\t<key>${key}</key>\n\t${plist(value)}\n`)
    .join('')

function drawPictures() {
  const pictures = `${folder}/Assets.xcassets`
  for (const file of readdirSync(pictures, { recursive: true })) {
    if (!file.endsWith('.png')) continue
    const look = file.startsWith('AppIcon') ? { share: 0.7 } : { share: 0.09, background: 'white' }
    drawLogo(`${pictures}/${file}`, look)
  }
}
