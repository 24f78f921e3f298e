// Facebook's native half ends an Android app that has no id for it. `app.config.ts` leaves out its Expo half, too.
const unlinked = { 'react-native-fbsdk-next': { platforms: { android: null, ios: null } } };

module.exports = { dependencies: process.env.RIVANTA_FACEBOOK_APP_ID ? {} : unlinked };
