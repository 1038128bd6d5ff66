import { CodeGenerator, type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';

const methods = `
  public override func application(
    _ application: UIApplication,
    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
  ) {
    IterableAPI.register(token: deviceToken)
    super.application(application, didRegisterForRemoteNotificationsWithDeviceToken: deviceToken)
  }

  public override func application(
    _ application: UIApplication,
    didReceiveRemoteNotification userInfo: [AnyHashable: Any],
    fetchCompletionHandler completionHandler: @escaping (UIBackgroundFetchResult) -> Void
  ) {
    IterableAppIntegration.application(application, didReceiveRemoteNotification: userInfo, fetchCompletionHandler: nil)
    super.application(application, didReceiveRemoteNotification: userInfo, fetchCompletionHandler: completionHandler)
  }
`;

const notificationDelegate = `
extension AppDelegate: UNUserNotificationCenterDelegate {
  func userNotificationCenter(
    _ center: UNUserNotificationCenter,
    willPresent notification: UNNotification,
    withCompletionHandler completionHandler: @escaping (UNNotificationPresentationOptions) -> Void
  ) {
    completionHandler([.banner, .list, .badge, .sound])
  }

  func userNotificationCenter(
    _ center: UNUserNotificationCenter,
    didReceive response: UNNotificationResponse,
    withCompletionHandler completionHandler: @escaping () -> Void
  ) {
    // Until the SDK has started it keeps the response, but would never call the handler.
    IterableAppIntegration.userNotificationCenter(center, didReceive: response, withCompletionHandler: nil)
    completionHandler()
  }
}
`;

/** Each piece goes above the line that its anchor finds. */
const pieces = [
  { tag: 'import', anchor: /^import React$/m, newSrc: 'import IterableSDK\nimport UserNotifications' },
  {
    tag: 'delegate',
    anchor: /^ {4}return super\.application\(application, didFinishLaunchingWithOptions: launchOptions\)$/m,
    newSrc: '    UNUserNotificationCenter.current().delegate = self',
  },
  { tag: 'methods', anchor: /^ {2}\/\/ Linking API$/m, newSrc: methods },
  { tag: 'notifications', anchor: /^class ReactNativeDelegate/m, newSrc: notificationDelegate },
];

/** Hands the device's token and the messages to the customer-messaging SDK. */
const withIosMessages: ConfigPlugin = (config) =>
  withAppDelegate(config, (mod) => {
    for (const { tag, anchor, newSrc } of pieces) {
      mod.modResults.contents = CodeGenerator.mergeContents({
        src: mod.modResults.contents,
        tag: `messages-${tag}`,
        anchor,
        newSrc,
        offset: 0,
        comment: '//',
      }).contents;
    }
    return mod;
  });

export default withIosMessages;
