import { box, picture, tone, words } from './drawing'

interface Printed {
  number: string
  day: string
  buyer: string
  taxNo?: string
  item: string
  amount: string
}

const ink = '#9c5223'

/** An electronic invoice as the tax office prints it, marked as a specimen. */
export function invoice({ number, day, buyer, taxNo = '', item, amount }: Printed) {
  const label = (text: string, x: number, y: number) => words(text, x, y, 22, { color: ink })
  const value = (text: string, x: number, y: number) => words(text, x, y, 22)
  return picture(
    1050,
    690,
    box(0, 0, 1050, 690, tone.white),
    words('电子发票（普通发票）', 430, 90, 42, { color: ink, align: 'middle', weight: 600 }),
    box(220, 110, 420, 2, ink),
    box(220, 116, 420, 2, ink),
    words(`发票号码：${number}`, 730, 76, 20),
    words(`开票日期：${day}`, 730, 112, 20),
    ...[160, 280, 490, 560, 640].map((y) => box(40, y, 970, 2, ink)),
    ...[40, 1008].map((x) => box(x, 160, 2, 480, ink)),
    box(560, 160, 2, 120, ink),
    label('购买方', 60, 208),
    value(buyer.length > 17 ? `${buyer.slice(0, 16)}…` : buyer, 150, 208),
    label('税号', 60, 252),
    value(taxNo, 150, 252),
    label('销售方', 580, 208),
    value('澜枫商业管理有限公司', 670, 208),
    label('税号', 580, 252),
    value('91330100MA00000000', 670, 252),
    label('项目名称', 60, 320),
    label('金额', 860, 320),
    value(item, 60, 366),
    value(amount, 860, 366),
    label('价税合计', 60, 534),
    value(`¥${amount}`, 846, 534),
    label('备注', 60, 608),
    value('样张，不作报销凭证', 150, 608),
  )
}
