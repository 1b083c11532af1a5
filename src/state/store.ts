import { rootReducer } from './rootReducer';
import { createStoreWith } from './startingStore';

/** A store with the whole state from the first moment, for what is drawn without the login. */
export const createAppStore = () => createStoreWith(rootReducer);
