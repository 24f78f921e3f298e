const { withPodfile } = require('expo/config-plugins');

/** Keeps a package's Expo half out of the iOS app: `react-native.config.js` unlinks only the other one. */
module.exports = (config, name) =>
  withPodfile(config, (project) => {
    const { contents, path } = project.modResults;
    const place = /use_expo_modules!$/m;
    if (!place.test(contents)) throw new Error(`${path} doesn't link Expo's modules as it did`);
    project.modResults.contents = contents.replace(
      place,
      `use_expo_modules!(exclude: ['${name}'])`,
    );
    return project;
  });
