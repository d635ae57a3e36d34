type Change<State> = (state: State, payload: never) => State

/** The actions that a table of changes answers to: each type with the payload that its change takes. */
type ActionOf<Changes> = {
  [Type in keyof Changes & string]: Changes[Type] extends (state: never, ...payload: infer Payload) => unknown
    ? Payload extends [infer Value]
      ? undefined extends Value
        ? { type: Type; payload?: Value }
        : { type: Type; payload: Value }
      : { type: Type }
    : never
}[keyof Changes & string]

/** A slice of the store: each action type, and what its payload makes of the state. It leaves other actions alone. */
export function defineSlice<State, Changes extends Record<string, Change<State>>>(
  initial: State,
  changes: Changes,
) {
  return (state: State | undefined = initial, action: ActionOf<Changes>): State => {
    const { type, payload } = action as { type: string; payload?: unknown }
    return Object.hasOwn(changes, type) ? changes[type]!(state, payload as never) : state
  }
}

/** The common change: the payload becomes the value of one field. */
export const saves =
  <State, Field extends keyof State>(field: Field) =>
  (state: State, payload: State[Field]): State => ({ ...state, [field]: payload })

/** The payload's fields are laid over the state. */
export const merges = <State>(state: State, payload: Partial<State>): State => ({ ...state, ...payload })

/** An action type that no text written elsewhere can name: only whoever imports it can make such an action. */
export const ownType = <Name extends string>(name: Name) => `${name}/${Math.random()}` as Name
