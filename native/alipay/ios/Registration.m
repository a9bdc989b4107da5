#import <Capacitor/Capacitor.h>

#if __has_include(<AlipaySDK/AlipaySDK.h>)
CAP_PLUGIN(AlipayPlugin, "Alipay",
           CAP_PLUGIN_METHOD(pay, CAPPluginReturnPromise);
)
#endif
