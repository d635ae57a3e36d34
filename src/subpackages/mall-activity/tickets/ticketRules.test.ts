import { findAvailableTicketRound, getRoundStatus, isSubmittable } from './ticketRules'

const open = { id: 1, startSalesTime: '2020-01-01 00:00:00', endSalesTime: '2099-01-01 00:00:00' }
const soldOut = { ...open, tickets: [{ id: 1, name: '单人票', availableStock: 0 }] }

test.each([
  [{ ...open, endSalesTime: '2020-01-02 00:00:00' }, true, '已结束'],
  [{ ...open, startSalesTime: '2098-01-01 00:00:00' }, true, '未开放'],
  [{ ...open, availableStock: 0 }, true, '已约满'],
  [{ ...open, availableStock: 99 }, false, '余99'],
  [{ ...open, availableStock: 100 }, false, undefined],
  [soldOut, false, undefined],
])('the status of round %#', (round, disabled, tag) => {
  expect(getRoundStatus(round, { showStock: true })).toEqual({ disabled, tag })
})

test('the first choice passes over a round without tickets in stock', () => {
  const stocked = { ...open, id: 2, tickets: [{ id: 2, name: '单人票', availableStock: 1 }] }
  expect(findAvailableTicketRound([soldOut, stocked])).toBe(stocked)
})

test.each([
  [6, 2, true],
  [6, 3, false],
  [0, 1, false],
])('with %i allowed and two in stock, ordering %i is %s', (canPurchaseQuantity, quantity, expected) => {
  const choice = { round: { id: 1, canPurchaseQuantity }, ticket: { id: 1, availableStock: 2 }, quantity }
  expect(isSubmittable(choice)).toBe(expected)
})
