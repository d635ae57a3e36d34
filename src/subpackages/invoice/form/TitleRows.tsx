import type { TextInputProps } from 'react-native'

import { InvoiceTitleType, InvoiceType } from '@/common/enums/invoice'

import { getTitleTypeLabel } from '../invoiceLabels'
import { ExplainButton } from './FormParts'
import type { TitleValues } from './invoiceValues'
import { ListItem } from './ListItem'

export const invoiceTypeOptions = [{ label: '电子普通发票', value: InvoiceType.Normal }]

export const titleTypeOptions = [InvoiceTitleType.Personal, InvoiceTitleType.Company].map((value) => ({
  label: getTitleTypeLabel(value),
  value,
}))

const optionalRows = [
  { field: 'address', label: '注册地址' },
  { field: 'phone', label: '注册电话' },
  { field: 'bank', label: '开户银行' },
  { field: 'bankAccount', label: '银行账号' },
] as const

export function NameRow({
  titleType,
  ...row
}: TextInputProps & { titleType: InvoiceTitleType; ruled?: boolean }) {
  return titleType === InvoiceTitleType.Company ? (
    <ListItem required label="单位名称" placeholder="请填写发票抬头" {...row} />
  ) : (
    <ListItem required label="抬头名称" placeholder="请填写“个人”或您的姓名" {...row} />
  )
}

interface Props {
  values: TitleValues
  onChange: (changes: Partial<TitleValues>) => void
  onExplainTaxNo: () => void
  /** With the rows that may stay empty. */
  moreOpen?: boolean
  fake?: boolean
  ruled?: boolean
}

/** What a company states besides its name. */
export function CompanyRows({ values, onChange, onExplainTaxNo, moreOpen = true, ...rowProps }: Props) {
  return (
    <>
      <ListItem
        {...rowProps}
        required
        label="纳税人识别码"
        placeholder="请在此填写纳税人识别码"
        value={values.taxNo}
        onChangeText={(taxNo) => onChange({ taxNo })}
        icon={<ExplainButton label="发票税号说明" onPress={onExplainTaxNo} />}
      />
      {moreOpen &&
        optionalRows.map(({ field, label }) => (
          <ListItem
            key={field}
            {...rowProps}
            label={label}
            placeholder="可选填"
            maxLength={100}
            value={values[field]}
            onChangeText={(text) => onChange({ [field]: text })}
          />
        ))}
    </>
  )
}
