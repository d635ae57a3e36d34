/** Thousands are cut, never rounded up. A count that is not known is not 0. */
export const formatParticipants = (count: number | null = null) =>
  `${count && count > 9999 ? `${(Math.floor(count / 1000) / 10).toFixed(1)}w` : (count ?? '-')}人参与`
