const preset = require('jest-expo/android/jest-preset');

// Ends a worker at once: Jest takes one that still clears up its memory for a test that leaks.
process.on('exit', code => process.exit(code));

module.exports = require(preset.testEnvironment);
