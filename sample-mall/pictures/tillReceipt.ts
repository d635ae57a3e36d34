import { box, picture, tone, words } from './drawing'

/** A till receipt on a table, as a member would photograph it. */
export function tillReceipt({ amount }: { amount: string }) {
  const row = (name: string, value: string, y: number) =>
    words(name, 120, y, 24) + words(value, 480, y, 24, { align: 'end' })
  const bars = Array.from({ length: 36 }, (_, index) =>
    box(122 + index * 10, 640, 2 + ((index * 7) % 5), 90, tone.ink),
  )
  return picture(
    600,
    900,
    box(0, 0, 600, 900, { from: '#d9c3a3', to: '#b99c76' }),
    box(80, 60, 440, 780, tone.white, 6),
    words('澜枫广场', 300, 160, 40, { weight: 700, align: 'middle' }),
    words('购物小票', 300, 210, 24, { color: tone.grey, align: 'middle' }),
    box(120, 260, 360, 2, tone.grey),
    row('店内商品 x1', `${amount}.00`, 330),
    row('优惠', '0.00', 390),
    box(120, 440, 360, 2, tone.grey),
    row('合计', `${amount}.00`, 510),
    row('微信支付', `${amount}.00`, 570),
    ...bars,
    words('谢谢惠顾', 300, 790, 22, { color: tone.grey, align: 'middle' }),
  )
}
