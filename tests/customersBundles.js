const assert = require('node:assert/strict');
const { readdirSync, readFileSync, statSync } = require('node:fs');
const { join } = require('node:path');

/** Found in every demonstration; customers get neither the local bank nor the developer panel. */
const marks = ['MARLON BENNETT', 'Network Logger'];

const marksIn = folder => {
  const files = readdirSync(folder, { recursive: true }).map(name => join(folder, name));
  const contents = files.filter(file => statSync(file).isFile()).map(file => readFileSync(file));
  return marks.filter(mark => contents.some(content => content.includes(mark)));
};

assert.deepEqual(marksIn('dist/web'), marks);
assert.deepEqual(marksIn('dist/phones'), []);
