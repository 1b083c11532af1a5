import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { MenuItem } from './MenuItem';

/** Opens any scene, without the parameters that it may need. */
export const JumpToPage = () => (
  <MenuItem isRoot header="Jump to Page">
    {Object.entries(sceneNames).map(([key, name]) => (
      <MenuItem key={key} header={key} onPress={() => router.push(name)} />
    ))}
  </MenuItem>
);
