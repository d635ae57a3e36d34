/** What a login needs of the floors above this one. */
interface LoginHandlers {
  /** Follows a link of the app's own. */
  followLink: (type: string, params: { target: string }) => unknown
  /** Somebody has just registered, and may be given something. */
  expectNewcomerGift: () => void
}

let handlers: LoginHandlers = { followLink() {}, expectNewcomerGift() {} }

/** `src/app` hands them over before anybody can log in. */
export function installLoginHandlers(given: LoginHandlers) {
  handlers = given
}

export const getLoginHandlers = () => handlers
