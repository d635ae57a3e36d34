import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import type { Load } from '@/components/hooks/useLoad'
import { PagedList, type PagedListProps } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import type { MerchantItem } from '@/services/merchants/storeGuide'

interface Props extends Omit<PagedListProps<MerchantItem>, 'empty'> {
  empty?: ReactNode
  /** The floors or tags that the shops wait for. Without any, there are no shops. */
  choices: Pick<Load<unknown[]>, 'data' | 'failed' | 'error' | 'reload'>
}

/** The shops of the guide, or the reason why there are none. */
export function ShopPane({
  choices,
  empty = <MessagePane text="暂无符合条件的内容" />,
  style,
  ...list
}: Props) {
  const look = useLook()
  function content() {
    if (choices.failed) return <LoadFailure error={choices.error} onRetry={choices.reload} />
    if (choices.data?.length === 0) return empty
    return (
      <PagedList
        keyOf={({ merchantId }, index) => `${merchantId}-${index}`}
        empty={empty}
        placeholder={null}
        noMoreText="没有更多"
        bottom={<VorlinSupport />}
        {...list}
      />
    )
  }
  return <View style={[look.pane, style]}>{content()}</View>
}

export function MessagePane({ text, children }: { text: string; children?: ReactNode }) {
  const look = useLook()
  return (
    <View style={look.message}>
      <Text style={look.text}>{text}</Text>
      {children}
    </View>
  )
}

const useLook = createLook(
  {
    pane: { flex: 1, backgroundColor: '#fff' },
    message: { flex: 1, alignItems: 'center', paddingTop: 328 },
    text: { fontSize: 26, color: '#666' },
  },
  { pane: { backgroundColor: 'transparent' } },
)
