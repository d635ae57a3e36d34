import { useState } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { PartFailure } from '@/components/states/PartFailure'

import { articleIds, readArticle } from '../invoiceArticles'
import { InvoicePopup } from '../InvoicePopup'

const titles = { instruction: '发票须知', taxNo: '发票税号说明' }

type Subject = keyof typeof titles

/** Loads the articles that a form explains itself with, and gives the sheet that shows them. */
export function useExplanations(subjects: Subject[]) {
  const texts = useLoad(
    () => Promise.all(subjects.map((subject) => readArticle(articleIds[subject]))),
    subjects,
  )
  const [subject, setSubject] = useState<Subject>('taxNo')
  const [visible, setVisible] = useState(false)
  return {
    explain(next: Subject) {
      setSubject(next)
      setVisible(true)
    },
    sheet: (
      <InvoicePopup
        tall
        title={titles[subject]}
        description={texts.data?.[subjects.indexOf(subject)]}
        failure={texts.failed && <PartFailure onRetry={texts.reload} />}
        visible={visible}
        onClose={() => setVisible(false)}
      />
    ),
  }
}
