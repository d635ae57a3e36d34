/** What a person does on the way to a page. Controls are named by their text, label or placeholder. */
export type Step = { tap: string } | { type: string; into: string }

export interface Example {
  /** The page's route with its query. */
  address: string
  /** For a page that needs something in memory: the address at which the steps begin. */
  from?: string
  steps?: Step[]
  /** Only somebody who is not logged in gets here. */
  visitor?: boolean
  /** For a page that hands over to another: that page's route. */
  endsOn?: string
  /** What the page rightly reports, where the example shows a refusal of the mall. */
  reports?: RegExp
}

/** What a file of `e2e/examples/` exports. An address alone is an example too. */
export type Examples = (string | Example)[]

export const routeOf = (address: string) => address.replace(/\?.*/s, '')

export const tellStep = (step: Step) =>
  'tap' in step ? `tap "${step.tap}"` : `type "${step.type}" into "${step.into}"`

/** Tells examples of one address apart. */
export const nameOf = ({ address, steps = [] }: Example) =>
  steps.length ? `${address} after ${steps.map(tellStep).join(', ')}` : address
