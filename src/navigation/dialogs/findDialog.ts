import type { CatalogueEntry } from './CatalogueEntry';
import { biometrics } from './catalogue/biometrics';
import { cards } from './catalogue/cards';
import { leavingAFlow } from './catalogue/leavingAFlow';
import { login } from './catalogue/login';
import { otherNotices } from './catalogue/otherNotices';
import { permissions } from './catalogue/permissions';
import { securityToken } from './catalogue/securityToken';
import { signUpHelp } from './catalogue/signUpHelp';
import { transfers } from './catalogue/transfers';
import { unavailableFeatures } from './catalogue/unavailableFeatures';

/** Every dialog that code opens by its name. */
export const modalCatalogue: readonly CatalogueEntry[] = [
  ...unavailableFeatures,
  ...leavingAFlow,
  ...permissions,
  ...transfers,
  ...cards,
  ...login,
  ...securityToken,
  ...signUpHelp,
  ...biometrics,
  ...otherNotices,
];

export const findDialog = (name: string): CatalogueEntry | undefined =>
  modalCatalogue.find(entry => entry.name === name);
