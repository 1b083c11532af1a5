import { useAppTools } from '@/components/appTools';
import { platformOS } from '@/platform/platformOS';
import { logEvent } from '@/shared/analytics/analytics';
import type { MenuType } from '@/shared/overlays';
import { splitWords } from '@/shared/texts/strings';
import { getAllActions } from '@/state/actions/allActions';
import type { MenuEntry, SubMenuItem } from './MenuEntry';

const snakeCase = (text: string) => splitWords(text).join('_').toLowerCase();

/** What presses in a menu do and report. Whatever acts closes the menu first. */
export function usePresses(menuType: MenuType, onClose: () => void) {
  const tools = useAppTools();

  function run({ onPress }: Pick<MenuEntry, 'onPress'>) {
    if (!onPress) return;
    onClose();
    onPress({ ...tools, actions: getAllActions(tools.dispatch) });
  }

  function entry(pressed: MenuEntry) {
    run(pressed);
    logEvent(`${menuType}_Menu_Item_Pressed_${snakeCase(pressed.text)}`);
  }

  return {
    entry,
    result(pressed: MenuEntry) {
      entry(pressed);
      logEvent(`${menuType}_Menu_Item_Pressed_${platformOS}`);
    },
    subMenuItem(pressed: SubMenuItem) {
      run(pressed);
      logEvent(`${menuType}_Sub_Menu_Item_Pressed_${snakeCase(pressed.text)}`);
    },
    search() {
      logEvent(`${menuType}_Menu_Search`);
    },
    close() {
      onClose();
      logEvent(`Close_${menuType}_Menu`);
    },
  };
}
