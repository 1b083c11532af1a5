import { dialogNames } from '@/shared/dialogNames';
import { modalCatalogue } from './findDialog';

test('every name has its dialog, and one only', () => {
  expect(modalCatalogue.map(({ name }) => name).sort()).toEqual([...dialogNames].sort());
});
