#if __has_include(<AlipaySDK/AlipaySDK.h>)
#import "AlipayPlugin.h"
#import <AlipaySDK/AlipaySDK.h>
#import <Capacitor/Capacitor.h>
#import <Capacitor/Capacitor-Swift.h>
#import <Capacitor/CAPBridgedJSTypes.h>

@interface AlipayPlugin ()
/// The call that has no answer yet.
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
                                  callback:^(NSDictionary *result) { [self answer:result]; }];
    });
}

/// Alipay's app brings its answer by opening this one.
- (void)appWasOpened:(NSNotification *)notification
{
    NSURL *url = notification.object[@"url"];
    if (![url.host isEqualToString:@"safepay"]) return;
    [AlipaySDK.defaultService processOrderWithPaymentResult:url
                                            standbyCallback:^(NSDictionary *result) { [self answer:result]; }];
}

/// The same answer may come both ways.
- (void)answer:(NSDictionary *)result
{
    [self.payment resolve:result];
    self.payment = nil;
}

@end
#endif
