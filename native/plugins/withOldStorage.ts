import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const LAST_VERSION = '28';

/** Up to Android 9 the system's camera hands over a photo in shared storage; later it needs no permission. */
const withOldStorage: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const permissions = mod.modResults.manifest['uses-permission'];
    const storage = permissions?.find(({ $ }) => $['android:name'].endsWith('.WRITE_EXTERNAL_STORAGE'));
    if (!storage) throw new Error('The Android project has no storage permission');
    Object.assign(storage.$, { 'android:maxSdkVersion': LAST_VERSION });
    return mod;
  });

export default withOldStorage;
