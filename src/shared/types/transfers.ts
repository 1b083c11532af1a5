/** A branch of a bank that takes part in transfers to other banks. */
export type ParticipatingBank = {
  readonly institutionName: string;
  readonly branchName: string;
  readonly hostBranchCode: string;
  readonly bankRefNo: string;
};
