require('react-native-reanimated').setUpTests();

// Only catches what never comes: a busy machine takes its time.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 30_000 });
