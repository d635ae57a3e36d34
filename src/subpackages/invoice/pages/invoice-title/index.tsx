import { useState } from 'react'

import { InvoiceTitleType, InvoiceType } from '@/common/enums/invoice'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { LoadFailure } from '@/components/states/LoadFailure'
import { InvoiceTitleParamsType } from '@/features/invoices/invoicePages'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { getFrontMemberInvoiceTitlesById, type InvoiceTitle } from '@/services/invoices/invoice'

import { BarButton } from '../../ButtonBar'
import { FormFrame, FormHeading } from '../../form/FormParts'
import { type TitleValues, titleValuesOf } from '../../form/invoiceValues'
import { RadioButtonGroup } from '../../form/RadioButtonGroup'
import { tell } from '../../form/tell'
import { CompanyRows, invoiceTypeOptions, NameRow, titleTypeOptions } from '../../form/TitleRows'
import { useExplanations } from '../../form/useExplanations'
import { withInvoicePage } from '../../withInvoicePage'
import { useTitleActions } from './useTitleActions'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/invoice/pages/invoice-title/index': { type: InvoiceTitleParamsType; id?: Id }
  }
}

/** Adds a title to the member's book, or edits or deletes one. */
function InvoiceTitlePage() {
  const { type, id = '' } = usePageQuery<'/subpackages/invoice/pages/invoice-title/index'>()
  const isEdit = type === InvoiceTitleParamsType.Edit
  const saved = useLoad(
    isEdit && (async () => (await getFrontMemberInvoiceTitlesById(id)).data),
    [],
    captureException,
    { keep: true },
  )
  useNavigationTitle(isEdit && '编辑发票抬头')
  useLoadingIndicator(saved.loading)

  if (saved.failed) return <LoadFailure error={saved.error} onRetry={saved.reload} />
  return (!isEdit || saved.data) && <TitleForm saved={saved.data} />
}

function TitleForm({ saved }: { saved?: InvoiceTitle }) {
  const [titleType, setTitleType] = useState(saved?.type ?? InvoiceTitleType.Personal)
  const [values, setValues] = useState(titleValuesOf(saved))
  const { explain, sheet } = useExplanations(['taxNo'])
  const { save, remove, isSending } = useTitleActions(saved?.id)
  const change = (changes: Partial<TitleValues>) => setValues((last) => ({ ...last, ...changes }))
  const isCompany = titleType === InvoiceTitleType.Company

  const buttons = (
    <>
      {saved && (
        <BarButton type="default" dimmed={isSending} onPress={remove}>
          删除
        </BarButton>
      )}
      <BarButton dimmed={isSending} onPress={() => save({ ...values, type: titleType })}>
        提交
      </BarButton>
    </>
  )
  return (
    <>
      <FormFrame buttons={buttons}>
        {saved ? (
          <FormHeading title={isCompany ? '普通发票抬头-单位' : '普通发票抬头-个人'} />
        ) : (
          <>
            <FormHeading title="发票类型" />
            <RadioButtonGroup options={invoiceTypeOptions} value={InvoiceType.Normal} />
            <FormHeading title="发票抬头" />
            <RadioButtonGroup options={titleTypeOptions} value={titleType} onChange={setTitleType} />
          </>
        )}
        <NameRow
          titleType={titleType}
          ruled={!!saved}
          value={values.name}
          onChangeText={(name) => change({ name })}
          onBlur={() => !values.name && tell('请填写正确抬头')}
        />
        {isCompany && (
          <CompanyRows
            values={values}
            ruled={!!saved}
            onChange={change}
            onExplainTaxNo={() => explain('taxNo')}
          />
        )}
      </FormFrame>
      {sheet}
    </>
  )
}

export default withInvoicePage(InvoiceTitlePage)
