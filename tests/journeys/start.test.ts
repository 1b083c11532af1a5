import { journey } from './journey';

journey('the app starts', {}, async ({ app }) => {
  await app.sees('Coming soon');
});
