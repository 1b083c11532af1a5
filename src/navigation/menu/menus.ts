import type { MenuType } from '@/shared/overlays';
import type { AppState } from '@/state/rootReducer';
import { loginMenu } from './loginMenu';
import type { MenuEntry } from './MenuEntry';
import { mainMenu } from './mainMenu';

export const menus: Readonly<Record<MenuType, readonly MenuEntry[]>> = {
  Login: loginMenu,
  Main: mainMenu,
};

/** What a menu offers this customer on this phone. */
export function shownEntries(menuType: MenuType, state: AppState): readonly MenuEntry[] {
  const isShown = ({ hidden }: Pick<MenuEntry, 'hidden'>) => !hidden?.(state);
  return menus[menuType]
    .filter(isShown)
    .map(entry =>
      entry.subMenuItems ? { ...entry, subMenuItems: entry.subMenuItems.filter(isShown) } : entry,
    );
}
