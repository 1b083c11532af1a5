import type { MenuEntry, SubMenuItem } from './MenuEntry';

type Searchable = Pick<SubMenuItem, 'text' | 'searchQueries'>;

function finds(query: string) {
  const words = query.trim().toLowerCase();
  return ({ text, searchQueries = [] }: Searchable) =>
    [text.toLowerCase(), ...searchQueries].some(candidate => candidate.includes(words));
}

/** The entries that match by themselves or by one of their items, in the menu's order. */
export const searchMenu = (entries: readonly MenuEntry[], query: string): readonly MenuEntry[] =>
  entries.filter(entry => [entry, ...(entry.subMenuItems ?? [])].some(finds(query)));

/** The items that match; all of them where only their entry does. */
export function searchSubMenu(items: readonly SubMenuItem[], query: string) {
  const found = items.filter(finds(query));
  return found.length > 0 ? found : items;
}
