/** What is going on with the session right now, for code that has to stand back meanwhile. */
export const flags = {
  /** From the start of a sign-out until 3 seconds after it: failed calls stay quiet. */
  qivaOnLogout: false,
  /** While the user switches accounts: late figures of the old one are ignored. */
  qivaOnAccountChange: false,
  /** While the service is down and the session is being taken down for it. */
  qivaOnForceRemoveSession: false,
};
