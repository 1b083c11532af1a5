import type { FieldDescriptor } from '@/components/forms/FieldDescriptor';
import type { NewAccountProduct, ProductFormField } from '@/shared/types/newAccount';

/** By the names that the bank gave its fields. */
export type FormValues = Partial<Record<string, string>>;

/** The fields of the account-details step. */
export const accountDetailsFields = (product: NewAccountProduct | null): FieldDescriptor[] =>
  visibleFields(product, 0).map(field => (isChoice(field) ? selectList(field) : typedField(field)));

/** The fields of the more-about-you step: lists of countries, with the bank's own first. */
export const moreAboutYouFields = (product: NewAccountProduct | null): FieldDescriptor[] =>
  visibleFields(product, 1)
    .filter(isChoice)
    .map(field => ({
      ...selectList(field),
      placeholder: field.placeholder || 'Select',
      options: [
        homeCountry,
        ...descriptions(field)
          .filter(it => it !== homeCountry)
          .sort(),
      ],
    }));

const homeCountry = 'JAMAICA';

const visibleFields = (product: NewAccountProduct | null, section: number) =>
  product?.sections[section]?.fields.filter(({ isVisible }) => isVisible) ?? [];

const isChoice = ({ inputType }: ProductFormField) => inputType === 'custom-autocomplete';

const descriptions = ({ options }: ProductFormField) => options.map(it => it.description);

const selectList = (field: ProductFormField): FieldDescriptor => ({
  name: field.name,
  label: field.label,
  required: field.required,
  type: 'SELECTLIST',
  placeholder: 'Select',
  options: descriptions(field),
  defaultIndex: -1,
});

function typedField(field: ProductFormField): FieldDescriptor {
  const isCurrency = field.inputType === 'numberfield';
  return {
    name: field.name,
    label: field.label,
    // The form's own rule asks for the deposit, in better words than "Required".
    required: field.required && field.name !== 'estimatedMonthlyDeposit',
    type: isCurrency ? 'numeric' : field.valueType,
    placeholder: field.placeholder ?? undefined,
    isCurrency,
  };
}
