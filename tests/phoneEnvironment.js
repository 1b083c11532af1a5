const { setFlagsFromString } = require('node:v8');
const preset = require('jest-expo/android/jest-preset');

// Jest gives a worker half a second to end, which is too little to hand back a gigabyte of garbage.
setFlagsFromString('--heap-growing-percent=40');

// Ends a worker at once: Jest takes one that still clears up its memory for a test that leaks.
// Never Jest's own process, which sets its exit code only in a later listener.
const isWorker = Boolean(process.send);
if (isWorker) process.on('exit', code => process.exit(code));

module.exports = require(preset.testEnvironment);
