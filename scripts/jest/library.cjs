require('react-native-reanimated').setUpTests();

// Long enough for a busy machine. This timeout is only for tests that wait for something that never appears.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 30_000 });
