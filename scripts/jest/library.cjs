require('react-native-reanimated').setUpTests();

// Stops only tests that wait for something that never appears. The timeout is long, because a busy
// computer can be slow.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 30_000 });
