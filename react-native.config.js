const { existsSync } = require('node:fs');

// The files that name the project's messaging service. A build without them has no push messages, and none of this code.
const hasMessaging = ['google-services.json', 'GoogleService-Info.plist'].every((name) =>
  existsSync(`${__dirname}/${name}`),
);
const leftOut = { platforms: { android: null, ios: null } };

module.exports = {
  hasMessaging,
  dependencies: hasMessaging
    ? {}
    : {
        '@react-native-firebase/app': leftOut,
        '@react-native-firebase/messaging': leftOut,
        'react-native-notify-kit': leftOut,
      },
};
