import type { Credentials } from '@/platform/storage/credentialStore';
import { logEvent } from '@/shared/analytics/analytics';
import type { Applicant } from '@/shared/types/signUp';
import { loginForRSASetup } from '@/state/actions/auth/loginForRSASetup';
import { clearSecuritySignUpState, setupRsaProfile } from '@/state/actions/signUp/securitySetup';
import { createUsername } from '@/state/actions/signUp/username';
import type { Thunk } from '@/state/thunk';
import { encryptPin } from '../identity/encryptPin';

type Application = Applicant & Credentials;

/** The profile that the bank has created, and whether its token service knows of it yet. */
export type Achieved = Credentials & { readonly hasTokenProfile: boolean };

/**
 * Creates the profile, logs in with it and creates the token profile; nothing when no profile was made.
 * The bank creates neither twice, so another attempt goes on from what the one before has achieved.
 */
export const enrol =
  (application: Application, before?: Achieved): Thunk<Promise<Achieved | undefined>> =>
  async dispatch => {
    const { username, password } = application;
    const hasProfile = before?.username === username && before.password === password;
    if (hasProfile && before.hasTokenProfile) return before;
    if (!hasProfile && !(await dispatch(createUser(application)))) return undefined;

    const hasTokenProfile = await dispatch(loginAndSetupRsaProfile({ username, password }));
    return { username, password, hasTokenProfile };
  };

const createUser =
  ({ cardNumber, trn, pin, username, password }: Application): Thunk<Promise<boolean>> =>
  async dispatch => {
    const verificationCode = await encryptPin(pin);
    if (!verificationCode) return false;

    const isCreated = await dispatch(
      createUsername({
        debitCardNumber: cardNumber,
        username,
        password,
        trn,
        verificationCode,
        verificationMethod: 'pin',
      }),
    );
    if (isCreated) logEvent('SignUp_Created_User');
    return isCreated;
  };

const loginAndSetupRsaProfile =
  (credentials: Credentials): Thunk<Promise<boolean>> =>
  async dispatch => {
    const login = await dispatch(loginForRSASetup(credentials));
    if (!login.ok) return false;

    // Somebody else may have come this far on this phone, and gone back.
    dispatch(clearSecuritySignUpState());
    logEvent('Sign_Up_Security_Setup_No_Token');
    return (await dispatch(setupRsaProfile())).ok;
  };
