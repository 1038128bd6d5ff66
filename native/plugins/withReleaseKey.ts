import { resolve } from 'node:path';
import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';

const quote = (text = '') => `'${text.replace(/[\\']/g, '\\$&')}'`;

/** Reads the settings itself: what a plugin is given ends up inside the app. */
function describeKey(projectRoot: string) {
  const { ANDROID_KEYSTORE, ANDROID_KEYSTORE_PASSWORD, ANDROID_KEY_ALIAS } = process.env;
  if (!ANDROID_KEYSTORE) return undefined;
  return `
        release {
            storeFile file(${quote(resolve(projectRoot, ANDROID_KEYSTORE))})
            storePassword ${quote(ANDROID_KEYSTORE_PASSWORD)}
            keyAlias ${quote(ANDROID_KEY_ALIAS)}
            keyPassword ${quote(ANDROID_KEYSTORE_PASSWORD)}
        }`;
}

/** The generated project signs releases with the debug key, which everybody has. Without a key they stay unsigned. */
const withReleaseKey: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (mod) => {
    const key = describeKey(mod.modRequest.projectRoot);
    const insert = (after: RegExp, text: string) => {
      const { contents } = mod.modResults;
      if (!after.test(contents)) throw new Error(`The Android project has no ${after}`);
      mod.modResults.contents = contents.replace(after, (_, kept) => kept + text);
    };
    insert(
      /(^ {8}release \{[^}]*)\n *signingConfig signingConfigs\.debug/m,
      key ? '\n            signingConfig signingConfigs.release' : '',
    );
    if (key) insert(/(signingConfigs \{)/, key);
    return mod;
  });

export default withReleaseKey;
