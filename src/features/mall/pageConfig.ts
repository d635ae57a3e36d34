/** The look of a popup, which the operator saves as a JSON text. A broken one counts as none. */
export function readPageConfig<Config extends object>(text?: string | null): Partial<Config> {
  try {
    return (JSON.parse(text || '{}') as Config | null) ?? {}
  } catch {
    return {}
  }
}
