import type { ReactNode } from 'react'

import { LoadFailure } from '@/components/states/LoadFailure'

import {
  ApplicationFormBackModeExplainPopup,
  BackMode,
} from '../../shared/ApplicationFormBackModeExplainPopup'
import { FormRow } from '../../shared/FormRow'
import { PageColumn } from '../../shared/PageColumn'
import { SubmitFooter } from '../../shared/SubmitFooter'
import { ChoiceSheet } from './ChoiceSheet'
import { Description } from './Description'
import type { Application } from './useApplication'

interface Props {
  application: Application
  /** Beside the reason, which every form needs. */
  isReady: boolean
  onSubmit: () => void
  children: ReactNode
}

/** Under the sections of a form: the description, the button, and the popups that all forms have. */
export function FormFrame({ application, isReady, onSubmit, children }: Props) {
  const { reasons, reason, setReason, popup, closePopup } = application
  return (
    <>
      <PageColumn>
        {children}
        <Description application={application} />
      </PageColumn>
      <SubmitFooter disabled={!reason || !isReady} onPress={onSubmit} />
      <ChoiceSheet
        title="退款原因"
        heading="请选择退款原因（必选）"
        visible={popup === 'reason'}
        choices={reasons.data ?? []}
        kept={reason}
        onSubmit={setReason}
        onClose={closePopup}
      >
        {reasons.failed && (
          <LoadFailure error={reasons.error} onRetry={reasons.reload} style={{ paddingVertical: 40 }} />
        )}
      </ChoiceSheet>
      <ApplicationFormBackModeExplainPopup
        mode={BackMode.Original}
        visible={popup === 'refundPath'}
        onClose={closePopup}
      />
    </>
  )
}

export function ReasonRow({ application }: { application: Application }) {
  return (
    <FormRow
      title="申请原因"
      value={application.reason?.name}
      isLink
      onPress={() => application.openPopup('reason')}
    />
  )
}

export function RefundPathRow({ application, noLine }: { application: Application; noLine?: boolean }) {
  return (
    <FormRow
      title="退款方式"
      value="原支付方式返还"
      noLine={noLine}
      onExplain={() => application.openPopup('refundPath')}
    />
  )
}
