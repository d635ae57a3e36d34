const provinces = /^(1[1-5]|2[1-3]|3[1-7]|4[1-6]|5[0-4]|6[1-5]|71|8[12])/
const form = /^\d{6}((?:18|19|20)\d\d)(\d\d)(\d\d)\d{3}[\dX]$/i
const weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2]
const checkCharacters = '10X98765432'

/** Whether it is a resident identity number of GB 11643: a province, a real birthday, and its check character. */
export function checkIdCard(number: string) {
  const [, year, month, day] = form.exec(number) ?? []
  if (!year || !provinces.test(number)) return false
  const birthday = new Date(Date.UTC(Number(year), Number(month) - 1, Number(day)))
  const sum = weights.reduce((total, weight, index) => total + weight * Number(number[index]), 0)
  return (
    birthday.toISOString().startsWith([year, month, day].join('-')) &&
    checkCharacters[sum % 11] === number[17]!.toUpperCase()
  )
}
