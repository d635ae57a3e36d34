import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { InvoiceConfigType, InvoiceOrderType, InvoiceStatus } from '@/common/enums/invoice'
import { getInvoiceStatusName } from '@/common/pure/invoiceTexts'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { LoadingStatusEnum } from '@/components/lists/LoadMore'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { Fact } from '@/components/texts/Fact'
import { toDetailOf, toInvoiceForm } from '@/features/invoices/invoicePages'
import { formatInvoiceTime } from '@/features/parking/formatInvoiceTime'
import { useLookAgain } from '@/platform/navigation/useLookAgain'
import { getFrontInvoicesMine, type MemberInvoice } from '@/services/invoices/memberInvoice'

import { getInvoiceActions } from './invoiceActions'
import { ParkingInvoiceEmptyView } from './ParkingInvoiceEmptyView'
import { ParkingInvoiceReasonPopup } from './ParkingInvoiceReasonPopup'

const configType = InvoiceConfigType.Service

/** The parking invoices that the member has asked for. */
export function BilledList({ onPull }: { onPull: () => void }) {
  const invoices = usePagedList(
    useIsLoggedIn() &&
      (async (page) =>
        (await getFrontInvoicesMine({ page, perPage: 10, orderType: InvoiceOrderType.Parking })).data),
  )
  const [failure, setFailure] = useState<{ visible: boolean; description?: string | null }>({
    visible: false,
  })
  useLookAgain(invoices.readAgain)
  useLoadingIndicator(invoices.status === LoadingStatusEnum.Loading)
  return (
    <>
      <PagedList
        list={invoices}
        keyOf={({ id }) => id}
        renderRow={(invoice) => (
          <InvoiceCard
            invoice={invoice}
            onReason={() => setFailure({ visible: true, description: invoice.result })}
          />
        )}
        placeholder={null}
        empty={<ParkingInvoiceEmptyView text="暂无发票信息" />}
        onPull={onPull}
      />
      <ParkingInvoiceReasonPopup
        {...failure}
        onClosePopupOpened={() => setFailure({ ...failure, visible: false })}
      />
    </>
  )
}

function InvoiceCard({ invoice, onReason }: { invoice: MemberInvoice; onReason: () => void }) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const { id, status } = invoice
  const isUnderWay = status === InvoiceStatus.Invoicing || status === InvoiceStatus.Changing
  const actions = getInvoiceActions(invoice)

  function open(what: (typeof actions)[number]['opens']) {
    if (what === 'reason') onReason()
    else if (what === 'detail') toDetailOf({ id, configType })
    else toInvoiceForm({ id, type: what, configType })
  }

  return (
    <Pressable role="link" accessible={false} style={look.card} onPress={() => open('detail')}>
      <View style={look.head}>
        <Text style={look.time}>{formatInvoiceTime(invoice.applyTime)}</Text>
        <Text style={[look.status, isUnderWay && { color }]}>{getInvoiceStatusName(status)}</Text>
      </View>
      <Fact label="发票抬头">{invoice.buyer?.name}</Fact>
      <Fact label="开票金额">￥{invoice.totalAmount ?? 0}</Fact>
      {actions.length > 0 && (
        <View style={look.actions}>
          {actions.map(({ label, opens }) => (
            <ThemeButton key={opens} type="default" style={look.action} onPress={() => open(opens)}>
              {label}
            </ThemeButton>
          ))}
        </View>
      )}
    </Pressable>
  )
}

const useLook = createLook(
  {
    card: {
      gap: 18,
      marginTop: 24,
      marginHorizontal: 32,
      padding: 32,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    head: {
      flexDirection: 'row',
      alignItems: 'baseline',
      justifyContent: 'space-between',
      marginBottom: 7,
    },
    time: { fontSize: 28, fontWeight: 500, color: '#000' },
    status: { fontSize: 26, color: '#999' },
    actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 16, marginTop: 7 },
    action: { minHeight: 60, paddingHorizontal: 28, fontSize: 24 },
  },
  { card: { borderWidth: 2, borderColor: '#000', backgroundColor: 'transparent' } },
)
