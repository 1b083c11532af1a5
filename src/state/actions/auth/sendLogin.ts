import { openApi } from '../../../networkRequests/openApi';
import type { Credentials } from '../../../platform/credentialStore';
import type { StoreTools, Thunk } from '../../thunk';
import { isFetching } from '../global/global';
import { answeringChallenges, type Outcome, readFailure } from '../request';

type Options = {
  /** Whoever checks credentials shows by themselves that it takes a moment. */
  readonly withoutLoader?: boolean;
  readonly skipSessionTimer?: boolean;
};

/**
 * Has the bank check the credentials, token codes included. After a success the loader stays on, for
 * what follows.
 */
export const sendLogin =
  (credentials: Credentials, options: Options = {}): Thunk<Promise<Outcome<undefined>>> =>
  async (dispatch, getState) => {
    const showLoader = (isShown: boolean) => {
      if (!options.withoutLoader) dispatch(isFetching(isShown));
    };
    const send = async (tools: StoreTools) => {
      showLoader(true);
      try {
        const api = await openApi(tools, { withSession: false });
        await api.login(credentials, options.skipSessionTimer);
      } catch (error) {
        showLoader(false);
        throw error;
      }
    };

    try {
      await answeringChallenges(send, { dispatch, getState });
      return { ok: true, data: undefined };
    } catch (thrown) {
      return readFailure(thrown);
    }
  };
