import { useState } from 'react'

import { TopNavigationBar } from '@/components/bars/TopNavigationBar'
import { PagedList } from '@/components/lists/PagedList'
import { getFrontInvoicesOrdersMine } from '@/services/invoices/invoice'

import { InvoiceCenterNavigatorType, type ListTab } from './centre/centreButtons'
import { InvoiceOrderCard } from './centre/InvoiceOrderCard'
import { NoInvoices } from './InvoiceCenterEmptyView'
import { TitleBook } from './titles/TitleBook'
import { PER_PAGE, useInvoiceList } from './useInvoiceList'
import { withInvoicePage } from './withInvoicePage'

const { All, Change, ChangedRecord, Title } = InvoiceCenterNavigatorType

const tabs = [
  { status: All, title: '全部' },
  { status: Change, title: '换开发票' },
  { status: ChangedRecord, title: '换开记录' },
  { status: Title, title: '抬头管理' },
]

/** The invoices of the member's goods orders, and the titles to make them out to. */
function InvoiceCenter() {
  const [current, setCurrent] = useState<InvoiceCenterNavigatorType>(All)
  return (
    <>
      <TopNavigationBar tabs={tabs} status={current} onItemClick={setCurrent} />
      {current === Title ? (
        <TitleBook companyHeading="发票抬头-单位" personalHeading="发票抬头-个人" />
      ) : (
        <InvoiceOrderList key={current} tab={current} />
      )}
    </>
  )
}

function InvoiceOrderList({ tab }: { tab: ListTab }) {
  const field = tab === ChangedRecord ? 'invoiceTime' : 'orderCreateTime'
  const list = useInvoiceList(
    async (page) =>
      (await getFrontInvoicesOrdersMine({ page, perPage: PER_PAGE, queryType: tab, field, order: 'desc' }))
        .data,
  )
  return (
    <PagedList
      list={list}
      keyOf={({ order }) => order.id}
      renderRow={(row) => <InvoiceOrderCard row={row} tab={tab} />}
      placeholder={null}
      empty={<NoInvoices text="暂无订单信息" />}
    />
  )
}

export default withInvoicePage(InvoiceCenter)
