/*
 * Pins the number and the order of the countries offered for the first product of the flow data.
 */
import { newAccountFlowData } from '@/shared/products/newAccountFlowData';
import { moreAboutYouFields } from './productFields';

test('countries are listed with Jamaica first, then by name and not by code', () => {
  const [countryOfBirth] = moreAboutYouFields(newAccountFlowData.products[0] ?? null);
  expect(countryOfBirth?.options).toHaveLength(264);
  expect(countryOfBirth?.options?.slice(0, 3)).toEqual(['JAMAICA', 'ABIJAN', 'AFGHANISTAN']);
});
