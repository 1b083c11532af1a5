import type { getIpAddress as Contract } from './ipAddress';

// Only an outside service could tell a page its address.
export const getIpAddress: typeof Contract = async () => null;
