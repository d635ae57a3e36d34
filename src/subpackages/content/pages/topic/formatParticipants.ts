/** Thousands are cut, never rounded up. */
export const formatParticipants = (count: number) =>
  `${count > 9999 ? `${(Math.floor(count / 1000) / 10).toFixed(1)}w` : count}人参与`
