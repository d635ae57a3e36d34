import type { Phone } from '../../scripts/phone'

/** The card of a note in a list. Other titles may begin or end with this one. */
export const noteCard = ({ page }: Phone, title: string) =>
  page.getByRole('link').filter({ has: page.getByText(title, { exact: true }) })
