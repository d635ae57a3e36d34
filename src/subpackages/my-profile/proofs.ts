/** What the check by SMS hands to the page that it opens. It stays in memory: addresses are written down in many places. */
export interface NumberProof {
  token: string
}

/** Only the session that was checked may set a payment password. */
export interface SessionProof {
  userSession?: string
}
