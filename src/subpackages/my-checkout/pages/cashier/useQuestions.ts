import { useRef, useState } from 'react'

import type { PaymentModeConfig } from '@/services/payment/paymentAuthorization'

import type { PayTokens } from './verification/verificationSteps'

/** A popup that a confirmation waits for. Its first answer counts, and no later one. */
export interface Question<Answer> {
  /** Tells one asking from the next, so that each begins empty. */
  key: number
  isOpen: boolean
  paymentModeConfigs: PaymentModeConfig[]
  /** Nothing, when the member has refused. */
  answer: (answer?: Answer) => void
}

function useQuestion<Answer>() {
  const [question, setQuestion] = useState<Question<Answer>>()
  const count = useRef(0)

  async function ask(paymentModeConfigs: PaymentModeConfig[] = []) {
    const key = ++count.current
    const given = await new Promise<Answer | undefined>((answer) =>
      setQuestion({ key, isOpen: true, paymentModeConfigs, answer }),
    )
    setQuestion((asked) => asked && { ...asked, isOpen: false })
    return given
  }
  return { question, ask }
}

/** Where a confirmation stops for the member. */
export const useQuestions = () => ({
  authorization: useQuestion<boolean>(),
  verification: useQuestion<PayTokens>(),
  failure: useQuestion<void>(),
})
