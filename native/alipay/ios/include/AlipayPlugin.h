#import <Capacitor/CAPPlugin.h>

/// Registration.m tells the wrapper of it.
@interface AlipayPlugin : CAPPlugin
@end
