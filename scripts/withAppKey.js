const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** Has the generated projects start the app by its own key, where Expo's template names "main". */
module.exports = (config, appKey) => {
  const rename = (place) => (project) => {
    const { contents, path } = project.modResults;
    if (!place.test(contents)) throw new Error(`${path} doesn't say which component it starts`);
    project.modResults.contents = contents.replace(place, `$1"${appKey}"`);
    return project;
  };
  const android = withMainActivity(config, rename(/(getMainComponentName\(\): String = )"\w+"/));
  return withAppDelegate(android, rename(/(withModuleName: )"\w+"/));
};
