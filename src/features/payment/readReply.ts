/** What another app hands back: a record, or its JSON text. Anything else says nothing. */
export function readReply<Reply extends object>(reply: unknown): Partial<Reply> {
  try {
    return (typeof reply === 'string' ? JSON.parse(reply) : reply) ?? {}
  } catch {
    return {}
  }
}
