import type { NewAccountProduct } from '@/shared/types/newAccount';

type ByCode = Readonly<Partial<Record<string, string>>>;

/** What analytics calls each product. */
export const productCodeMapping: ByCode = {
  'everyday-deposit': 'EverydayDep',
  'rapid-deposit': 'RapidDep',
  'meadow-plan': 'MeadowPl',
  'summit-plan': 'SummitPlan',
  'harbor-deposit': 'Harbor',
  'pacer-standard': 'Pacer',
};

/** The bank's own descriptions are too long for a card. */
export const rewordedToolTips: ByCode = {
  'everyday-deposit': 'Make deposits or withdrawals when you need to while earning interest.',
  'meadow-plan': 'Consistent savings and banking privileges.',
  'summit-plan': 'An account specifically designed for applicants over 55 to meet your needs.',
  'harbor-deposit': 'Easy access to your US & Canadian dollar, Pound sterling & Euros',
  'pacer-standard': 'Current account meeting, fast-paced transaction needs.',
};

const groups = [
  { title: 'Savings Accounts', category: 'savings' },
  { title: 'Transacting Accounts', category: 'transacting' },
];

/** Rapid Deposit is for people without the papers that a customer has already shown. */
export const groupProducts = (catalogue: readonly NewAccountProduct[]) =>
  groups.map(({ title, category }) => ({
    title,
    products: catalogue.filter(it => it.category === category && it.code !== 'rapid-deposit'),
  }));
