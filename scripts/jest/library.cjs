require('react-native-reanimated').setUpTests();

// Timeout for waiting until something appears, in milliseconds. It is long, because a busy computer
// can be slow.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 30_000 });
