import { readdirSync, statSync } from 'node:fs';

function megabytesOf(system: string) {
  const folder = `dist/phones/_expo/static/js/${system}`;
  const sizes = readdirSync(folder).map(file => statSync(`${folder}/${file}`).size);
  return sizes.reduce((sum, size) => sum + size) / 1_000_000;
}

test("the phones' bundles: how large", () => {
  const lines = ['android', 'ios'].map(system => `${system}: ${megabytesOf(system).toFixed(1)} MB`);
  console.info(lines.join('\n'));
});
