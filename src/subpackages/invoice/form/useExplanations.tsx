import { useState } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { PartFailure } from '@/components/states/PartFailure'

import { articleIds, readArticle } from '../invoiceArticles'
import { InvoicePopup } from '../InvoicePopup'

const titles = { instruction: '发票须知', taxNo: '发票税号说明' }

type Subject = keyof typeof titles

/** Loads the articles that a form explains itself with, and gives the sheet that shows them. */
export function useExplanations(subjects: Subject[]) {
  const texts = {
    instruction: useLoad(subjects.includes('instruction') && (() => readArticle(articleIds.instruction))),
    taxNo: useLoad(subjects.includes('taxNo') && (() => readArticle(articleIds.taxNo))),
  }
  const [subject, setSubject] = useState<Subject>('taxNo')
  const [visible, setVisible] = useState(false)
  useLoadingIndicator(visible && texts[subject].loading)
  return {
    explain(next: Subject) {
      setSubject(next)
      setVisible(true)
    },
    sheet: (
      <InvoicePopup
        tall
        title={titles[subject]}
        description={texts[subject].data}
        failure={texts[subject].failed && <PartFailure onRetry={texts[subject].reload} />}
        visible={visible}
        onClose={() => setVisible(false)}
      />
    ),
  }
}
