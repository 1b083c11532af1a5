import type { Credentials } from '@/platform/storage/credentialStore';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { statusOf } from '@/shared/errors';
import type { Applicant } from '@/shared/types/signUp';
import { loginForRSASetup } from '@/state/actions/auth/loginForRSASetup';
import { setupRsaProfile } from '@/state/actions/signUp/securitySetup';
import { type Creation, createUsername } from '@/state/actions/signUp/username';
import type { Thunk } from '@/state/thunk';
import { encryptPin } from '../identity/encryptPin';

type Application = Applicant & Credentials;

/** What a profile was asked for with, where the bank didn't refuse it, and whether it is known to exist. */
export type Attempt = Credentials & { readonly isMade: boolean };

/**
 * Creates the profile, logs in with it, creates the token profile and leads on to the token. Another
 * attempt goes on from where the one before ended, also where that got no answer.
 */
export const enrol =
  (application: Application, before?: Attempt): Thunk<Promise<Attempt | undefined>> =>
  async dispatch => {
    const { username, password } = application;
    const isRepeated = before?.username === username && before.password === password;
    const wasMade = isRepeated && before.isMade;
    const creation = wasMade ? 'made' : await dispatch(createUser(application, isRepeated));
    if (creation === 'refused') return isRepeated ? undefined : before;
    const attempt = { username, password, isMade: creation === 'made' };
    if (creation === 'uncertain') return attempt;

    const login = await dispatch(loginForRSASetup({ username, password }));
    if (!login.ok) {
      // The profile is another one after all, which more attempts at its password would lock.
      const isAnother = !attempt.isMade && ['401', '403'].includes(statusOf(login.error));
      return isAnother ? undefined : attempt;
    }

    logEvent('Sign_Up_Security_Setup_No_Token');
    if (await dispatch(setupRsaProfile({ mayExist: wasMade }))) chooseToken();
    return { ...attempt, isMade: true };
  };

/** The steps before are over, and hold the card's PIN and the password. */
function chooseToken() {
  router.popToTop();
  router.push(sceneNames.SIGN_UP_SELECT_TOKEN_TYPE);
}

const createUser =
  (
    { cardNumber, trn, pin, username, password }: Application,
    mayExist: boolean,
  ): Thunk<Promise<Creation>> =>
  async dispatch => {
    const verificationCode = await encryptPin(pin);
    if (!verificationCode) return 'refused';

    const user = { debitCardNumber: cardNumber, username, password, trn, verificationCode };
    const creation = await dispatch(
      createUsername({ ...user, verificationMethod: 'pin' }, { mayExist }),
    );
    if (creation === 'made') logEvent('SignUp_Created_User');
    return creation;
  };
