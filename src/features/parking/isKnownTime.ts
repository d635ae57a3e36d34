/** The back end says "-" for a time that it doesn't know. */
export const isKnownTime = (time?: string | null) => !!time && time !== '-'
