const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const { getAppThemeGroup, getStyleParent, setStylesItem } = AndroidConfig.Styles;

/** The pages are light ones: on Android phones in dark mode, a text without a colour of its own would be white on them. */
module.exports = (config) =>
  withAndroidStyles(config, (project) => {
    const parent = getAppThemeGroup();
    const theme = getStyleParent(project.modResults, parent);
    if (!theme) throw new Error('The Android project has no theme for the app');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    const item = { $: { name: 'android:forceDarkAllowed' }, _: 'false' };
    project.modResults = setStylesItem({ item, xml: project.modResults, parent });
    return project;
  });
