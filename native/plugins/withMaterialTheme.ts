import { type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins';

/** The card form's own views refuse to be drawn under another theme. */
const withMaterialTheme: ConfigPlugin = (config) =>
  withAndroidStyles(config, (mod) => {
    const theme = mod.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
    if (!theme) throw new Error('The Android project has no AppTheme');
    theme.$.parent = 'Theme.MaterialComponents.Light.NoActionBar';
    return mod;
  });

export default withMaterialTheme;
