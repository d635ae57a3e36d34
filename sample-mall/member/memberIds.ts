/** The seeded members. The number of each is 138000000 and its id in two digits. */
export const memberIds = {
  /** Has something of everything. */
  linXia: 1,
  /** Her friend: an unpaid order, and no payment password. */
  guBei: 2,
  /** Only 120 points and a balance coupon of 50, so she may close her account. */
  suXiaoman: 3,
  /** Writes notes that many read. */
  creator: 4,
  /** Nothing but a number and a nickname. */
  thin: 5,
  long: 6,
  guideWithCard: 11,
  guideWithoutCard: 12,
}
