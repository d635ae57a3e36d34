import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'

import { IconButton } from './Icon'

export function Fact({
  label,
  value,
  children,
}: {
  label: string
  value?: string | null
  children?: ReactNode
}) {
  const look = useLook()
  return (
    <View style={look.fact}>
      <Text style={look.label}>{label}</Text>
      <View style={look.side}>
        <Text style={look.value}>{value}</Text>
        {children}
      </View>
    </View>
  )
}

interface Props {
  number?: string | null
  type: string
  reason?: string | null
  /** Without it the row is left out. */
  amount?: string
  onExplainAmount?: () => void
  remark?: string | null
  wayBack?: string
  pictures?: string[] | null
}

/** What the member entered in the form. */
export function ApplicationFacts({
  number,
  type,
  reason,
  amount,
  onExplainAmount,
  remark,
  wayBack,
  pictures,
}: Props) {
  const look = useLook()
  return (
    <View style={look.facts}>
      <Fact label="售后单号" value={number} />
      <Fact label="申请类型" value={type} />
      <Fact label="申请原因" value={reason} />
      {amount !== undefined && (
        <Fact label="申请金额" value={amount}>
          {onExplainAmount && (
            <IconButton name="explain.png" label="申请金额说明" onPress={onExplainAmount} />
          )}
        </Fact>
      )}
      <Fact label="详细描述" value={remark} />
      {!!wayBack && <Fact label="返还方式" value={wayBack} />}
      {!!pictures?.length && (
        <View style={look.pictures}>
          {pictures.map((url, index) => (
            <ImagePlus key={index} src={url} alt={`凭证${index + 1}`} style={look.picture} />
          ))}
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  facts: { marginTop: 14, paddingTop: 14, borderTopWidth: 1, borderTopColor: '#eee' },
  fact: { flexDirection: 'row', gap: 40, paddingVertical: 14 },
  label: { fontSize: 26, lineHeight: 40, color: '#888' },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
  value: { flexShrink: 1, fontSize: 26, lineHeight: 40, color: '#000' },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, paddingVertical: 14 },
  picture: { width: 156, height: 156, borderRadius: 8, backgroundColor: '#f6f6f6' },
})
