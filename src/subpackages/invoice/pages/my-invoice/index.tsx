import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { InvoiceOrderType, InvoiceTitleType, InvoiceType } from '@/common/enums/invoice'
import { getInvoiceStatusName } from '@/common/pure/invoiceTexts'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Fact } from '@/components/texts/Fact'
import { toDetailOf } from '@/features/invoices/invoicePages'
import { usePageEvents } from '@/platform/navigation/PageHost'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getFrontInvoicesMine, type MemberInvoice } from '@/services/invoices/memberInvoice'
import { getImageUrlByGlobal } from '@/store/theme'

import { Card } from '../../cards/Card'
import { NoInvoices } from '../../InvoiceCenterEmptyView'
import { PER_PAGE, useInvoiceList } from '../../useInvoiceList'
import { withInvoicePage } from '../../withInvoicePage'
import { findBusinessKind } from './businessKinds'
import { MyInvoiceTimePopup, MyInvoiceTypePopup } from './filterSheets'
import { getPeriodLabel, getTimeRange, type InvoicePeriod } from './invoicePeriod'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/invoice/pages/my-invoice/index': { invoiceOrderType?: InvoiceOrderType }
  }
}

const includeStatuses = 'INVOICING,INVOICED,CHANGED,CHANGING,INVOICING_FAILED,NOT_INVOICED'

const invoiceTypeLabels = {
  [InvoiceType.Normal]: '电子普通发票',
  [InvoiceType.Special]: '电子专用发票',
  [InvoiceType.Paper]: '纸质发票',
}

/** The member's invoices for goods, parking and till receipts. */
function MyInvoice() {
  const look = useLook()
  const { invoiceOrderType } = usePageQuery<'/subpackages/invoice/pages/my-invoice/index'>()
  const askedType = findBusinessKind(invoiceOrderType)?.type
  const [type, setType] = useState(askedType ?? InvoiceOrderType.All)
  const [period, setPeriod] = useState<InvoicePeriod>()
  const [sheet, setSheet] = useState<'type' | 'time'>()
  const filter = { orderType: type === InvoiceOrderType.All ? undefined : type, ...getTimeRange(period) }
  const list = useInvoiceList(
    async (page) =>
      (
        await getFrontInvoicesMine({
          page,
          perPage: PER_PAGE,
          searchEntryType: 'PLATFORM',
          includeStatuses,
          ...filter,
        })
      ).data,
    [filter],
  )

  // Another filter loads by itself; the same one is loaded again.
  const applyType = (next: InvoiceOrderType) => (next === type ? list.onRefresh() : setType(next))
  const applyPeriod = (next?: InvoicePeriod) =>
    getPeriodLabel(next) === getPeriodLabel(period) ? list.onRefresh() : setPeriod(next)
  usePageEvents({ show: () => askedType && setType(askedType) })

  const closeSheet = () => setSheet(undefined)
  return (
    <>
      <View style={look.bar}>
        <FilterItem
          label={findBusinessKind(type)?.label}
          isOpen={sheet === 'type'}
          onPress={() => setSheet('type')}
        />
        <FilterItem
          label={getPeriodLabel(period)}
          isOpen={sheet === 'time'}
          onPress={() => setSheet('time')}
        />
      </View>
      <PagedList
        list={list}
        keyOf={({ id }) => id}
        renderRow={(invoice) => <InvoiceCard invoice={invoice} />}
        placeholder={null}
        empty={<NoInvoices />}
      />
      <MyInvoiceTypePopup
        isOpened={sheet === 'type'}
        value={type}
        onConfirm={applyType}
        onClose={closeSheet}
      />
      <MyInvoiceTimePopup
        isOpened={sheet === 'time'}
        value={period}
        onConfirm={applyPeriod}
        onClose={closeSheet}
      />
    </>
  )
}

function FilterItem({ label, isOpen, onPress }: { label?: string; isOpen: boolean; onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable
      role="button"
      aria-label={`筛选：${label ?? ''}`}
      aria-expanded={isOpen}
      style={look.filter}
      onPress={onPress}
    >
      <Text style={look.label}>{label}</Text>
      <ImagePlus
        src={getImageUrlByGlobal(isOpen ? 'arrow-top.jpg' : 'arrow-bottom.jpg')}
        style={look.arrow}
      />
    </Pressable>
  )
}

function InvoiceCard({ invoice }: { invoice: MemberInvoice }) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const { id, buyer, invoiceType, relationOrderIds } = invoice
  const typeLabel = invoiceType && invoiceTypeLabels[invoiceType]
  const kind = findBusinessKind(invoice.orderType)
  return (
    <Card
      onPress={() => toDetailOf({ id, orderId: relationOrderIds?.[0] ?? '', configType: kind?.configType })}
    >
      <Fact label="发票状态">{getInvoiceStatusName(invoice.status)}</Fact>
      <Fact
        label="发票抬头"
        tag={typeLabel && <Text style={[look.tag, { color, borderColor: color }]}>{typeLabel}</Text>}
      >
        {buyer?.type === InvoiceTitleType.Personal ? '个人' : buyer?.name}
      </Fact>
      <Fact label="申请时间">{invoice.applyTime}</Fact>
      <Fact label="开票时间">{invoice.invoiceTime}</Fact>
      <Fact label="开票金额">{invoice.totalAmount}</Fact>
      <Fact label="业务类型">{kind?.label}</Fact>
    </Card>
  )
}

const useLook = createLook({
  tag: { paddingHorizontal: 8, borderWidth: 2, borderRadius: 6, fontSize: 20, lineHeight: 30 },
  bar: { flexDirection: 'row', gap: 48, paddingHorizontal: 32, backgroundColor: '#fff' },
  filter: { minHeight: 88, flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { fontSize: 28, color: '#000' },
  arrow: { width: 28, height: 28 },
})

export default withInvoicePage(MyInvoice)
