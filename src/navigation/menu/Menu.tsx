import { useEffect, useState } from 'react';
import { useAppTools } from '@/components/appTools';
import { Overlay } from '@/components/overlays/Overlay';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { type MenuType, menuEvents } from '@/shared/overlays';
import { setIsMainMenuBadgeVisible } from '@/state/actions/global/global';
import type { Thunk } from '@/state/thunk';
import { MenuScreen } from './MenuScreen';
import { getShouldShowNewBadge, incrementMenuOpenCount } from './newBadge';

/** Stands above the scenes and shows the menu that `Menu.show` asks for. */
export function Menu() {
  const { dispatch } = useAppTools();
  const [menuType, setMenuType] = useState<MenuType | null>(null);

  useEffect(
    () =>
      menuEvents.listen(wanted => {
        setMenuType(wanted);
        if (wanted) dismissKeyboard();
      }),
    [],
  );
  if (!menuType) return null;

  function close(closed: MenuType) {
    setMenuType(null);
    void dispatch(countOpening(closed));
  }

  return (
    <Overlay label="Menu" onDismiss={() => close(menuType)}>
      <MenuScreen key={menuType} menuType={menuType} onClose={() => close(menuType)} />
    </Overlay>
  );
}

/** An opening counts when the customer ends it. The last ones take the badge off the home screen. */
const countOpening =
  (menuType: MenuType): Thunk<Promise<void>> =>
  async dispatch => {
    await incrementMenuOpenCount(menuType);
    if (menuType === 'Main') {
      dispatch(setIsMainMenuBadgeVisible(await getShouldShowNewBadge(menuType)));
    }
  };
