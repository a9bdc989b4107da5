#if __has_include(<AlipaySDK/AlipaySDK.h>)
#import "AlipayPlugin.h"
#import <AlipaySDK/AlipaySDK.h>
#import <Capacitor/Capacitor.h>
#import <Capacitor/Capacitor-Swift.h>
#import <Capacitor/CAPBridgedJSTypes.h>

@interface AlipayPlugin ()
/// The newest call, as long as Alipay's app has not answered it.
@property (nonatomic, strong) CAPPluginCall *payment;
@end

@implementation AlipayPlugin

- (void)load
{
    [NSNotificationCenter.defaultCenter addObserver:self
                                           selector:@selector(appWasOpened:)
                                               name:NSNotification.capacitorOpenURL
                                             object:nil];
}

- (void)pay:(CAPPluginCall *)call
{
    dispatch_async(dispatch_get_main_queue(), ^{
        self.payment = call;
        // The project registers the app's identifier as the scheme that leads back to it.
        [AlipaySDK.defaultService payOrder:[call getString:@"order" defaultValue:@""]
                                fromScheme:NSBundle.mainBundle.bundleIdentifier
                                  callback:^(NSDictionary *result) { [call resolve:result]; }];
    });
}

/// Alipay's app brings its answer by opening this one. Where the same answer also comes to the call
/// itself, the app hears only the first.
- (void)appWasOpened:(NSNotification *)notification
{
    NSURL *url = notification.object[@"url"];
    if (![url.host isEqualToString:@"safepay"]) return;
    CAPPluginCall *call = self.payment;
    self.payment = nil;
    [AlipaySDK.defaultService processOrderWithPaymentResult:url
                                            standbyCallback:^(NSDictionary *result) { [call resolve:result]; }];
}

@end
#endif
