import type { Id } from '@/services/client'
import { type BankCard, getBankCard } from '@/services/distribution/distribution'

export interface MemberBankCard extends BankCard {
  checked?: boolean
}

/** What the list of cards is opened with, by a page that waits below it for the choice. */
export interface CardChoice {
  onChoose: (card: MemberBankCard) => void
}

/** What the card form is opened with. The page may outlast a session, so it says whose card it is. */
export interface CardToEdit {
  memberId?: Id
  card: MemberBankCard
}

export const loadBankCards = async (): Promise<MemberBankCard[]> => (await getBankCard()).data ?? []

export const checkBankCard = (text: string) => /^(\d{16}|\d{17}|\d{19})$/.test(text)

/** What is wrong with a card's number or bank, if anything. */
export function findCardFault(bankCardNo: string, bankName: string) {
  if (!bankCardNo) return '请填写银行卡号'
  if (!checkBankCard(bankCardNo)) return '请正确填写银行卡号'
  return bankName.trim() ? undefined : '请填写银行名称'
}
