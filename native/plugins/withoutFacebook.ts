import { type ConfigPlugin, withPodfile } from 'expo/config-plugins';

/** On iOS the package starts its SDK with the app, also without an account. */
const withoutFacebook: ConfigPlugin = (config) =>
  withPodfile(config, (mod) => {
    const call = /^( *use_expo_modules!)$/m;
    if (!call.test(mod.modResults.contents)) throw new Error('The Podfile links Expo modules in another way');
    mod.modResults.contents = mod.modResults.contents.replace(
      call,
      "$1(exclude: ['react-native-fbsdk-next'])",
    );
    return mod;
  });

export default withoutFacebook;
