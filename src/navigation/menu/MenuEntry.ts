import type { ImageComponent } from '@/assets/images/ImageComponent';
import type { AppTools } from '@/components/appTools';
import type { Actions } from '@/state/actions/allActions';
import type { AppState } from '@/state/rootReducer';

export type MenuTools = AppTools & { readonly actions: Actions };

export type MenuAction = (tools: MenuTools) => unknown;

type MenuItem = {
  readonly text: string;
  /** Words in lower case that find the item as well. */
  readonly searchQueries?: readonly string[];
  /** Calls attention to the item until the menu was seen often enough. */
  readonly isNew?: true;
  readonly hidden?: (state: AppState) => boolean;
};

export type SubMenuItem = MenuItem & { readonly onPress: MenuAction };

/** One cell of a menu: it acts by itself or opens a list of further items. */
export type MenuEntry = MenuItem & {
  readonly icon: ImageComponent;
  readonly description: string;
  /** How much the customer hasn't read yet. */
  readonly specialText?: (state: AppState) => number;
} & (
    | { readonly onPress: MenuAction; readonly subMenuItems?: undefined }
    | { readonly subMenuItems: readonly SubMenuItem[]; readonly onPress?: undefined }
  );
