import { useState } from 'react'
import { Pressable, ScrollView, Text, View } from 'react-native'

import { RefundType } from '@/common/enums/virtualProduct'
import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { Radio } from '@/components/inputs/Radio'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { LoadFailure } from '@/components/states/LoadFailure'
import { PartFailure } from '@/components/states/PartFailure'
import { couponApplicationUrl } from '@/features/after-sale/afterSalePages'
import { loadCouponTicket } from '@/features/after-sale/couponTicket'
import { configuredPage } from '@/links/webPage'
import { appRouter } from '@/platform/navigation/appRouter'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showToast } from '@/platform/overlays/toast'
import type { Id } from '@/services/client'
import { getOrdersAvailableDefinitions } from '@/services/orders/order'
import { getImageUrlByGlobal } from '@/store/theme'

import { afterSalePage } from '../../shared/afterSalePage'
import { CouponTicketCard } from '../../shared/CouponTicketCard'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/after-sale/pages/after-sale-choose/index': { id: Id }
  }
}

async function loadTickets(id: string) {
  const { data: definitions } = await getOrdersAvailableDefinitions({ id, refundType: RefundType.AnyTime })
  return Promise.all(definitions.map(loadCouponTicket))
}

function AfterSaleChoose() {
  const look = useLook()
  const { id = '' } = usePageQuery<'/subpackages/after-sale/pages/after-sale-choose/index'>()
  const { data: tickets, loading, failed, error, reload } = useLoad(() => loadTickets(id), [id])
  useLoadingIndicator(loading)
  const [markedIds, setMarkedIds] = useState<Id[]>([])
  const flip = (marked: Id) =>
    setMarkedIds((ids) => (ids.includes(marked) ? ids.filter((each) => each !== marked) : [...ids, marked]))
  const chosen = (tickets ?? []).filter(({ definition }) => markedIds.includes(definition.id))

  // The form takes this page's place: once it is filed, this choice would be stale.
  const goOn = useAction(() =>
    chosen.length
      ? appRouter.redirectTo(configuredPage(couponApplicationUrl(id, chosen)))
      : showToast({ title: '请先选择优惠券' }),
  )

  if (failed) return <LoadFailure error={error} onRetry={reload} />
  if (!tickets) return null
  if (!tickets.length)
    return <Empty picture={getImageUrlByGlobal('empty_%20invoice.png')} label="暂无可售后优惠券" />
  return (
    <>
      <ScrollView style={look.list}>
        {tickets.some(({ title }) => !title) && <PartFailure text="优惠券信息加载失败" onRetry={reload} />}
        {drawRows(tickets, (ticket) => (
          <Pressable
            key={ticket.definition.id}
            role="checkbox"
            aria-checked={chosen.includes(ticket)}
            style={look.item}
            onPress={() => flip(ticket.definition.id)}
          >
            <View style={look.mark}>
              <Radio checked={chosen.includes(ticket)} />
            </View>
            <View style={look.card}>
              <CouponTicketCard ticket={ticket}>
                <Text style={look.quantity}>可退{ticket.definition.quantity}张</Text>
              </CouponTicketCard>
            </View>
          </Pressable>
        ))}
      </ScrollView>
      <SafeAreaFooter>
        <View style={look.footer}>
          <Text style={look.count}>已选{chosen.length}种优惠券</Text>
          <ThemeButton style={look.button} onPress={goOn.run}>
            下一步
          </ThemeButton>
        </View>
      </SafeAreaFooter>
    </>
  )
}

const useLook = createLook({
  list: { flex: 1 },
  item: { flexDirection: 'row', marginTop: 24, paddingRight: 32 },
  mark: { width: 98, alignItems: 'center', justifyContent: 'center' },
  card: { flex: 1 },
  quantity: { fontSize: 22, color: '#666666' },
  footer: {
    minHeight: 118,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 32,
    borderTopWidth: 1,
    borderTopColor: 'rgba(0, 0, 0, 0.1)',
  },
  count: { fontSize: 28, color: '#000000' },
  button: { minWidth: 200, minHeight: 80, borderRadius: 54 },
})

export default afterSalePage(AfterSaleChoose)
