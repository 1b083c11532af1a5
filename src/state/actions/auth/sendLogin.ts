import { openApi } from '../../../networkRequests/openApi';
import type { Credentials } from '../../../platform/credentialStore';
import type { Thunk } from '../../thunk';
import { isFetching } from '../global/global';
import { answeringChallenges, type Outcome, readFailure } from '../request';

type Options = {
  /** For a check of the credentials that is no login. */
  readonly skipSessionTimer?: boolean;
};

/**
 * Has the bank check the credentials, token codes included. After a success the loader stays on, for
 * what follows.
 */
export const sendLogin =
  (
    credentials: Credentials,
    { skipSessionTimer = false }: Options = {},
  ): Thunk<Promise<Outcome<undefined>>> =>
  async (dispatch, getState) => {
    const send = async (tools: Parameters<typeof openApi>[0]) => {
      dispatch(isFetching(true));
      try {
        const api = await openApi(tools, { withSession: false });
        await api.login(credentials, skipSessionTimer);
      } catch (error) {
        dispatch(isFetching(false));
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
