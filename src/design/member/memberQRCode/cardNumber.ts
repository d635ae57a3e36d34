/** A card's number in groups of four, four, the middle and three; or only its start. */
export function separate_4_4_n_3(cardNo: string | null | undefined, showCardNo = false) {
  if (!cardNo) return ''
  if (!showCardNo) return `${cardNo.slice(0, 4)} ******`
  if (cardNo.length <= 11) return cardNo
  return [cardNo.slice(0, 4), cardNo.slice(4, 8), cardNo.slice(8, -3), cardNo.slice(-3)].join(' ')
}
