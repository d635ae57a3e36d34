module.exports = {
  dependencies: {
    // iPhones find their position with expo-location. This package would make Apple ask why we want it at all times.
    '@react-native-community/geolocation': { platforms: { ios: null } },
  },
}
