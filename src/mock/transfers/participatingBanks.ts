/*
 * Flattens a table of banks and their branches into one record per branch, ten in all. The
 * bankRefNo made here is what addBeneficiary later searches for to find the branch code.
 */
import type { ParticipatingBank } from '@/shared/types/transfers';

/** A branch's code begins with the three digits of its bank. */
const branchesByBank: Readonly<
  Record<string, readonly [hostBranchCode: string, branch: string][]>
> = {
  'BLUE MOUNTAIN BANK': [
    ['21500011', 'KNUTSFORD BOULEVARD'],
    ['21500029', 'MANDEVILLE'],
    ['21500037', 'MONTEGO BAY'],
  ],
  'CARIBBEAN TRUST BANK JAMAICA': [
    ['34200017', 'CROSS ROADS'],
    ['34200025', 'PORTMORE'],
    ['34200033', 'OCHO RIOS'],
  ],
  'FIRST HARBOUR BANK': [
    ['42700018', 'DOWNTOWN KINGSTON'],
    ['42700026', 'SPANISH TOWN'],
  ],
  'PALISADOES BUILDING SOCIETY': [
    ['58900014', 'HALF WAY TREE'],
    ['58900022', 'MAY PEN'],
  ],
};

/**
 * Each bank's name is repeated on its branches, and the reference is the code with 'JM' before it:
 * '58900022' becomes 'JM58900022'.
 */
export const participatingBanks: readonly ParticipatingBank[] = Object.entries(
  branchesByBank,
).flatMap(([institutionName, branches]) =>
  branches.map(([hostBranchCode, branchName]) => ({
    institutionName,
    branchName,
    hostBranchCode,
    bankRefNo: `JM${hostBranchCode}`,
  })),
);
