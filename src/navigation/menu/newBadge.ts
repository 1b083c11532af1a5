import { isRecord } from '@/shared/isRecord';
import type { MenuType } from '@/shared/overlays';
import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';
import type { MenuEntry, SubMenuItem } from './MenuEntry';
import { menus } from './menus';

/** After so many openings everything new in a menu counts as viewed. */
const openingsWithBadge = 3;

type MenuOpenRecord = {
  readonly count: number;
  /** The keys of the new items that were viewed. */
  readonly viewed: readonly string[];
};

const storageKey = (menuType: MenuType) => `menuOpenCount${menuType}` as const;

async function getMenuOpenCount(menuType: MenuType): Promise<MenuOpenRecord> {
  const stored = await getDataFromAsyncStorage(storageKey(menuType));
  const { count, viewed } = isRecord(stored) ? stored : {};
  return {
    count: typeof count === 'number' ? count : 0,
    viewed: Array.isArray(viewed) ? viewed.map(String) : [],
  };
}

const setMenuOpenCount = (menuType: MenuType, record: MenuOpenRecord) =>
  storeDataToAsyncStorage(storageKey(menuType), record);

/** What is new is known by its text, an item within an entry by both: "Support.Branch Visit". */
export const subMenuItemKey = (entry: MenuEntry, item: SubMenuItem) => `${entry.text}.${item.text}`;

function getNewMenuItemsKeys(menuType: MenuType): readonly string[] {
  return menus[menuType].flatMap(entry => {
    const newItems = entry.subMenuItems?.filter(item => item.isNew) ?? [];
    if (newItems.length > 0) return newItems.map(item => subMenuItemKey(entry, item));
    return entry.isNew ? [entry.text] : [];
  });
}

/** The new items of a menu that weren't viewed yet. */
export async function getUnseenMenuItemKeys(menuType: MenuType): Promise<readonly string[]> {
  const { viewed } = await getMenuOpenCount(menuType);
  return getNewMenuItemsKeys(menuType).filter(key => !viewed.includes(key));
}

/** Whether "New" badges show now. An item that came since the last ones starts the count again. */
export async function getShouldShowNewBadge(menuType: MenuType): Promise<boolean> {
  const hasUnseen = (await getUnseenMenuItemKeys(menuType)).length > 0;
  if (!hasUnseen) return false;
  const { count, viewed } = await getMenuOpenCount(menuType);
  if (count >= openingsWithBadge) await setMenuOpenCount(menuType, { count: 0, viewed });
  return true;
}

export async function incrementMenuOpenCount(menuType: MenuType): Promise<void> {
  const { count, viewed } = await getMenuOpenCount(menuType);
  if (count > openingsWithBadge) return;
  await setMenuOpenCount(menuType, {
    count: count + 1,
    viewed: count + 1 === openingsWithBadge ? getNewMenuItemsKeys(menuType) : viewed,
  });
}
