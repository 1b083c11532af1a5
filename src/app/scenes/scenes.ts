import type { Scenes } from '@/navigation/SceneStack';
import { accountsScenes } from './accounts';
import { authScenes } from './auth';
import { newAccountScenes } from './newAccount';
import { paymentsScenes } from './payments';
import { servicesScenes } from './services';
import { signUpScenes } from './signUp';
import { topUpScenes } from './topUp';
import { transfersScenes } from './transfers';

/** The one table of scenes. Adding a scene is adding a row to its feature's part. */
export const scenes: Scenes = {
  ...authScenes,
  ...transfersScenes,
  ...topUpScenes,
  ...paymentsScenes,
  ...accountsScenes,
  ...servicesScenes,
  ...newAccountScenes,
  ...signUpScenes,
};
