/** Session transitions in progress, during which other code suppresses its usual handling. */
export const flags = {
  /** During a sign-out: failed calls stay quiet. */
  qivaOnLogout: false,
};
