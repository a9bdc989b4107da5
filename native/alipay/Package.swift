// swift-tools-version: 5.9
import Foundation
import PackageDescription

let package = Package(
    name: "AgencyAlipay",
    platforms: [.iOS(.v15)],
    products: [
        .library(name: "AgencyAlipay", targets: ["AlipayPlugin"])
    ],
    dependencies: [
        .package(url: "https://github.com/ionic-team/capacitor-swift-pm.git", from: "8.0.0")
    ],
    targets: [
        .target(
            name: "AlipayPlugin",
            dependencies: [
                .product(name: "Capacitor", package: "capacitor-swift-pm"),
                .product(name: "Cordova", package: "capacitor-swift-pm")
            ],
            path: "ios",
            linkerSettings: [
                .linkedFramework("CFNetwork"),
                .linkedFramework("CoreMotion"),
                .linkedFramework("CoreTelephony"),
                .linkedFramework("CoreText"),
                .linkedFramework("SystemConfiguration"),
                .linkedFramework("WebKit"),
                .linkedLibrary("c++"),
                .linkedLibrary("z")
            ])
    ]
)

// Alipay's library is no package and comes here by hand. Without it the plugin is empty, and the
// app does not offer Alipay. Xcode remembers the answer: reset its package caches after a change.
let library = "AlipaySDK.xcframework"
if FileManager.default.fileExists(atPath: "\(Context.packageDirectory)/\(library)") {
    package.targets[0].dependencies.append("AlipaySDK")
    package.targets.append(.binaryTarget(name: "AlipaySDK", path: library))
}
