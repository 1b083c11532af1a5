const assert = require('node:assert/strict');
const { readdirSync, readFileSync, statSync } = require('node:fs');
const { join } = require('node:path');

/** Found in every demonstration; customers get no local bank, no local chat agent and no developer panel. */
const demonstration = ['MARLON BENNETT', 'local-agent', 'Network Logger'];
/** Only Android needs the libraries that follow the keyboard. */
const keyboardLibraries = ['KeyboardControllerView', '[Reanimated]', '[Worklets]'];

const foundIn = (folder, marks) => {
  const files = readdirSync(folder, { recursive: true }).map(name => join(folder, name));
  const contents = files.filter(file => statSync(file).isFile()).map(file => readFileSync(file));
  return marks.filter(mark => contents.some(content => content.includes(mark)));
};

assert.deepEqual(foundIn('dist/web', demonstration), demonstration);
// Built without a profile, as by somebody who forgot to name one.
assert.deepEqual(foundIn('dist/phones', demonstration), []);

const scripts = 'dist/phones/_expo/static/js';
assert.deepEqual(foundIn(`${scripts}/android`, keyboardLibraries), keyboardLibraries);
assert.deepEqual(foundIn(`${scripts}/ios`, keyboardLibraries), []);
