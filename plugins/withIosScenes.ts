import { type ConfigPlugin, withAppDelegate, withInfoPlist } from 'expo/config-plugins';

/**
 * Built with the SDK of iOS 27, an app without scenes crashes at every start. Expo 57 can start in a scene, but its
 * template does not: this writes what the template of Expo 58 has, and can go with the update to that.
 */
const withIosScenes: ConfigPlugin = config => {
  const withManifest = withInfoPlist(config, file => {
    file.modResults.UIApplicationSceneManifest = sceneManifest;
    return file;
  });
  return withAppDelegate(withManifest, file => {
    file.modResults.contents = startInScene(file.modResults.contents);
    return file;
  });
};

export default withIosScenes;

const sceneManifest = {
  UIApplicationSupportsMultipleScenes: false,
  UISceneConfigurations: {
    UIWindowSceneSessionRoleApplication: [
      {
        UISceneConfigurationName: 'Default Configuration',
        UISceneDelegateClassName: '$(PRODUCT_MODULE_NAME).SceneDelegate',
      },
    ],
  },
};

const startWithoutScene = `#if os(iOS) || os(tvOS)
    window = UIWindow(frame: UIScreen.main.bounds)
    factory.startReactNative(
      withModuleName: "main",
      in: window,
      launchOptions: launchOptions)
#endif

`;

const sceneDelegate = `
@objc(SceneDelegate)
class SceneDelegate: ExpoAppSceneDelegate {
}
`;

/** Takes the code of the app delegate, and leaves the window and the start of React Native to one for the scene. */
export function startInScene(appDelegate: string): string {
  const provider = 'ExpoReactNativeFactoryProvider';
  if (appDelegate.includes(provider)) return appDelegate;
  const changes = [
    ['class AppDelegate: ExpoAppDelegate {', `class AppDelegate: ExpoAppDelegate, ${provider} {`],
    [startWithoutScene, ''],
  ];
  return (
    changes.reduce((code, [old, changed]) => {
      if (!code.includes(old)) throw new Error(`withIosScenes.ts does not find this in AppDelegate.swift:\n${old}`);
      return code.replace(old, changed);
    }, appDelegate) + sceneDelegate
  );
}
