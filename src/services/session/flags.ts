/** Session transitions in progress, during which other code suppresses its usual handling. */
export const flags = {
  /** From the start of a sign-out until 3 seconds after it: failed calls stay quiet. */
  qivaOnLogout: false,
  /** While the user switches accounts: late figures of the old one are ignored. */
  qivaOnAccountChange: false,
  /** While the session is torn down for maintenance. */
  qivaOnForceRemoveSession: false,
};
