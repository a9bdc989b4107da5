// swift-tools-version: 5.9
import Foundation
import PackageDescription

// Alipay gives its library to its merchants alone. Without it this package is empty, and the app
// does not offer Alipay. Xcode remembers what it has read here: after putting the library there,
// reset its package caches.
let library = "AlipaySDK.xcframework"
let hasLibrary = FileManager.default.fileExists(atPath: "\(Context.packageDirectory)/\(library)")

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
            ] + (hasLibrary ? ["AlipaySDK"] : []),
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
    ] + (hasLibrary ? [.binaryTarget(name: "AlipaySDK", path: library)] : [])
)
