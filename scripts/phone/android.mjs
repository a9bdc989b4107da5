import { readdirSync } from 'node:fs'
import { edit, write } from './files.mjs'
import { drawLogo, ground } from './logo.mjs'

const main = 'android/app/src/main'

const needed = [
  'REQUEST_INSTALL_PACKAGES',
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  // The picker of contacts asks for both.
  'READ_CONTACTS',
  'WRITE_CONTACTS',
  // Before Android 11, for the album and for transfers.
  'READ_EXTERNAL_STORAGE',
  'WRITE_EXTERNAL_STORAGE',
]
/** The push plugin brings them, and works without. */
const unwanted = ['ACCESS_BACKGROUND_LOCATION', 'READ_PHONE_STATE', 'GET_TASKS']

const permission = (name, more = '') =>
  `    <uses-permission android:name="android.permission.${name}"${more} />\n`

const opens = scheme => `
        <intent>
            <action android:name="android.intent.action.VIEW" />
            <data android:scheme="${scheme}" />
        </intent>`

const queries = `    <queries>
        <package android:name="com.tencent.mm" />
        <package android:name="com.eg.android.AlipayGphone" />${['tel', 'sms', 'market'].map(opens).join('')}
    </queries>\n`

/** WeChat answers to classes of these very names. */
const weChatActivities = ['WXEntryActivity', 'WXPayEntryActivity']

const weChatActivity = name => `    <activity
            android:name=".wxapi.${name}"
            android:exported="true"
            android:launchMode="singleTask"
            android:taskAffinity="\${applicationId}"
            android:theme="@android:style/Theme.Translucent.NoTitleBar" />\n    `

/** Adds what the wrapper's template lacks. */
export function completeAndroid(app) {
  const permissions = [
    ...needed.map(name => permission(name)),
    ...unwanted.map(name => permission(name, ' tools:node="remove"')),
  ]
  edit(
    `${main}/AndroidManifest.xml`,
    ['<manifest ', '$&xmlns:tools="http://schemas.android.com/tools" '],
    [
      'android:allowBackup="true"',
      `android:allowBackup="false"
        android:usesCleartextTraffic="${app.usesPlainHttp}"
        tools:replace="android:allowBackup,android:usesCleartextTraffic"`,
    ],
    ['android:name=".MainActivity"', '$&\n            android:screenOrientation="portrait"'],
    ['</application>', `${weChatActivities.map(weChatActivity).join('')}$&`],
    ['</manifest>', `${permissions.join('')}${queries}$&`],
  )
  edit(
    'android/app/build.gradle',
    [/versionCode \d+/, `versionCode ${app.build}`],
    [/versionName ".*"/, `versionName "${app.version}"`],
  )
  writeClasses(app.id)
  drawPictures()
}

function writeClasses(id) {
  const folder = `${main}/java/${id.replaceAll('.', '/')}`
  edit(`${folder}/MainActivity.java`, [
    'BridgeActivity {}',
    `BridgeActivity {
    @Override
    public void onCreate(android.os.Bundle state) {
        super.onCreate(state);
        // Texts keep their size, whatever the system's is.
        if (bridge != null) bridge.getWebView().getSettings().setTextZoom(100);
    }
}`,
  ])
  for (const name of weChatActivities) {
    write(
      `${folder}/wxapi/${name}.java`,
      `package ${id}.wxapi;

public class ${name} extends ee.forgr.plugin.capacitor_wechat.WechatResponseActivity {}
`,
    )
  }
}

const pictures = {
  'ic_launcher.png': { share: 0.7 },
  'ic_launcher_round.png': { share: 0.6, isRound: true },
  // Launchers cut a third of it away.
  'ic_launcher_foreground.png': { share: 0.44, background: 'none' },
  'splash.png': { share: 0.2, background: 'white' },
}

function drawPictures() {
  edit(`${main}/res/values/ic_launcher_background.xml`, [/#\w{6}/, ground])
  for (const file of readdirSync(`${main}/res`, { recursive: true })) {
    const look = pictures[file.split(/[/\\]/).at(-1)]
    if (look) drawLogo(`${main}/res/${file}`, look)
  }
}
