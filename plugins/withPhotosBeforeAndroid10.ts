import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const permission = 'android.permission.WRITE_EXTERNAL_STORAGE';

/** Before Android 10 the camera library takes photos only in an app that may write files; later that is needless. */
const withPhotosBeforeAndroid10: ConfigPlugin = config =>
  withAndroidManifest(config, file => {
    const { manifest } = AndroidConfig.Manifest.ensureToolsAvailable(file.modResults);
    const others = manifest['uses-permission']?.filter(({ $ }) => $['android:name'] !== permission) ?? [];
    // The library's own manifest says 32, and without "replace" the build would stop at the difference.
    const untilAndroid9 = { 'android:maxSdkVersion': '28', 'tools:replace': 'android:maxSdkVersion' };
    manifest['uses-permission'] = [...others, { $: { 'android:name': permission, ...untilAndroid9 } }];
    return file;
  });

export default withPhotosBeforeAndroid10;
