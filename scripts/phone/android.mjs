import { readdirSync, readFileSync } from 'node:fs'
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
]
/** For the album, up to this version of the system. */
const neededUntil = { READ_EXTERNAL_STORAGE: 32, WRITE_EXTERNAL_STORAGE: 29 }

/** What plugins bring, and stores refuse or ask about. What is used of them works without. */
const unwantedPermissions = [
  'ACCESS_BACKGROUND_LOCATION',
  'READ_PHONE_STATE',
  'GET_TASKS',
  'RECEIVE_BOOT_COMPLETED',
  'SCHEDULE_EXACT_ALARM',
]
const unwantedParts = [
  // By the first, apps with the same push service wake each other; the second starts before the
  // user has consented.
  ['service', 'cn.jpush.android.service.DaemonService'],
  ['provider', 'cn.jpush.android.service.InitProvider'],
  ['receiver', 'com.capacitorjs.plugins.localnotifications.LocalNotificationRestoreReceiver'],
  // The app has its own in its place.
  ['receiver', 'com.capacitor.jpush.PushMessageReceiver'],
]

const permission = (name, more = '') =>
  `    <uses-permission android:name="android.permission.${name}"${more} />\n`

const permissions = [
  ...needed.map(name => permission(name)),
  ...Object.entries(neededUntil).map(([name, version]) =>
    permission(name, ` android:maxSdkVersion="${version}" tools:replace="android:maxSdkVersion"`),
  ),
  ...unwantedPermissions.map(name => permission(name, ' tools:node="remove"')),
].join('')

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

const parts = [
  ...weChatActivities.map(weChatActivity),
  `    <receiver android:name=".PushReceiver" android:exported="false">
            <intent-filter>
                <action android:name="cn.jpush.android.intent.RECEIVER_MESSAGE" />
                <category android:name="\${applicationId}" />
            </intent-filter>
        </receiver>\n    `,
  // The plugin leaves it open to other apps, which could start this one by it.
  `    <provider
            android:name="cn.jpush.android.service.DownloadProvider"
            android:exported="false"
            tools:replace="android:exported" />\n    `,
  ...unwantedParts.map(
    ([kind, name]) => `    <${kind} android:name="${name}" tools:node="remove" />\n    `,
  ),
].join('')

/** Adds what the wrapper's template lacks. */
export function completeAndroid(app) {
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
    // Else another size of the system's texts starts the app anew, and what was being typed is gone.
    ['|density"', '|density|fontScale"'],
    ['</application>', `${parts}$&`],
    ['</manifest>', `${permissions}${queries}$&`],
  )
  edit(
    'android/app/build.gradle',
    [/versionCode \d+/, `versionCode ${app.build}`],
    [
      /versionName ".*"/,
      `versionName "${app.version}"
        // The push service's library asks for them; its plugin sets the key.
        manifestPlaceholders = [JPUSH_PKGNAME: applicationId, JPUSH_APPKEY: "", JPUSH_CHANNEL: ""]`,
    ],
    [
      /\n.*project\(':capacitor-android'\)/,
      `$&
    // Classes of the app extend those of plugins that keep these to themselves.
    implementation '${libraryOf('@capgo/capacitor-wechat', 'com.tencent.mm.opensdk')}'
    implementation '${libraryOf('capacitor-plugin-jpush', 'cn.jiguang.sdk')}'`,
    ],
  )
  replacePushBuild()
  // WeChat refuses thumbnails of more than 64 KB; the plugin allows twice that.
  edit(
    'node_modules/@capgo/capacitor-wechat/android/src/main/java/ee/forgr/plugin/capacitor_wechat/CapacitorWechatPlugin.java',
    [/scaleDown\(bitmap, \d+\)/g, 'scaleDown(bitmap, 150)'],
  )
  // Up to Android 10 the plugin wants the right to all files, also for those in the app's own
  // folders. The app transfers no others.
  edit(
    'node_modules/@capacitor/file-transfer/android/src/main/java/com/capacitorjs/plugins/filetransfer/FileTransferPlugin.kt',
    [/(fun isStoragePermissionGranted\(\): Boolean \{\s*return ).*/, '$1true'],
  )
  // Of a body whose length is not said first, Android keeps a copy, and posts it a second time by itself
  // when a connection that was used before breaks: money would be booked twice.
  edit(
    'node_modules/@capacitor/android/capacitor/src/main/java/com/getcapacitor/plugin/util/CapacitorHttpUrlConnection.java',
    [
      /(void writeRequestBody\(String body\) .*\n)(.*setFixedLengthStreamingMode.*\n)?/,
      '$1        connection.setFixedLengthStreamingMode(body.getBytes(StandardCharsets.UTF_8).length);\n',
    ],
  )
  // What the web view says itself.
  edit(
    'node_modules/@capgo/inappbrowser/android/src/main/java/ee/forgr/capacitor_inappbrowser/WebViewDialog.java',
    [/(makeText\(_context, )[^,]+/, '$1"文件无法下载或打开"'],
    [/(makeText\(WebViewDialog\.this\.activity, )[^,]+/, '$1"没有获得权限"'],
    [/(createChooser\(intent, )"[^"]+"/g, '$1"选择文件"'],
    // No page needs the position or the camera, but any would get unasked what the app may use.
    [/callback\.invoke\(origin, \w+/, 'callback.invoke(origin, false'],
    [/(String\[\] requestedResources = ).*/, '$1{};'],
    // The app may install its updates, so any page could start the installer with an app of its own.
    [
      /(void openDownloadedFile\(.*\n.*try \{\n)(.*getPackageArchiveInfo.*\n)?/,
      `$1            if (_context.getPackageManager().getPackageArchiveInfo(file.getPath(), 0) != null) throw new SecurityException();\n`,
    ],
    // An "intent:" address could name any screen of the phone that this app may open, also its own.
    [
      /(Intent\.parseUri\(url, Intent\.URI_INTENT_SCHEME\)).*/,
      '$1.addCategory(Intent.CATEGORY_BROWSABLE).setComponent(null); intent.setSelector(null);',
    ],
  )
  writeClasses(app.id)
  drawPictures()
}

const buildOf = plugin => readFileSync(`node_modules/${plugin}/android/build.gradle`, 'utf8')

const libraryOf = (plugin, group) => new RegExp(`${group}:[^'"]+`).exec(buildOf(plugin))[0]

/** The push plugin builds with an old tool of Huawei, for a channel that is not used. */
function replacePushBuild() {
  write('android/push.gradle', buildOf('capacitor-plugin-jpush').replace(/.*huawei.*\n/g, ''))
  edit('android/settings.gradle', [
    "apply from: 'capacitor.settings.gradle'",
    `$&\nproject(':capacitor-plugin-jpush').buildFileName = '../../../android/push.gradle'\n`,
  ])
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
  write(
    `${folder}/PushReceiver.java`,
    `package ${id};

import android.content.Context;
import cn.jpush.android.api.NotificationMessage;
import com.capacitor.jpush.PushMessageReceiver;

/** The plugin only tells the app of a tap on a message, even when the app is not in front. */
public class PushReceiver extends PushMessageReceiver {

    @Override
    public void onNotifyMessageOpened(Context context, NotificationMessage message) {
        super.onNotifyMessageOpened(context, message);
        context.startActivity(context.getPackageManager().getLaunchIntentForPackage(context.getPackageName()));
    }
}
`,
  )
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
