export interface Action {
  type: string
  payload?: unknown
}

/** The changes of one slice: the action type, and what its payload makes of the state. */
type Changes<State> = Record<string, (state: State, payload: never) => State>

/** A slice of the store. An action that it does not name leaves it as it is. */
export const createSlice =
  <State>(initial: State, changes: Changes<State>) =>
  (state: State = initial, action: Action): State => {
    const change = Object.hasOwn(changes, action.type) ? changes[action.type] : undefined
    return change ? change(state, action.payload as never) : state
  }

/** The common change: the payload becomes the value of one field. */
export const saves =
  <State, Field extends keyof State>(field: Field) =>
  (state: State, payload: State[Field]): State => ({ ...state, [field]: payload })

/** The payload's fields are laid over the state. */
export const merges = <State>(state: State, payload: Partial<State>): State => ({ ...state, ...payload })
