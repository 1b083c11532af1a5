import { uuid } from './random';

test('ids are version-4 UUIDs and never the same', () => {
  const ids = Array.from({ length: 100 }, uuid);
  const version4 = /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/;

  expect(ids.filter(id => !version4.test(id))).toEqual([]);
  expect(new Set(ids).size).toBe(ids.length);
});
