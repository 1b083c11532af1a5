import { useEffect, useState } from 'react';
import type { MenuType } from '@/shared/overlays';
import { getShouldShowNewBadge, getUnseenMenuItemKeys } from './newBadge';

/** The keys of the items that carry a "New" badge during this opening. */
export function useNewItems(menuType: MenuType): readonly string[] {
  const [newItems, setNewItems] = useState<readonly string[]>([]);

  useEffect(() => {
    void (async () => {
      if (await getShouldShowNewBadge(menuType)) setNewItems(await getUnseenMenuItemKeys(menuType));
    })();
  }, [menuType]);

  return newItems;
}
