import { Text } from 'react-native'

import { EnumMoneyType } from '@/common/enums/afterSale'
import { formatPrice } from '@/common/pure/prices'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Fact } from '@/components/texts/Fact'
import { getVirtualAfterSalesDetail } from '@/services/after-sale/afterSale'
import type { VirtualAfterSaleRecord } from '@/services/after-sale/afterSaleRecords'
import type { Id } from '@/services/client'

import { afterSalePage } from '../../shared/afterSalePage'
import { exact, joinAmounts, sumOf } from '../../shared/amounts'
import { ApplicationFacts, Facts } from '../../shared/ApplicationFacts'
import { getDetailProgressBarInfo } from '../../shared/auditProgress'
import { GoodsRow } from '../../shared/GoodsRow'
import { PageColumn } from '../../shared/PageColumn'
import { Panel } from '../../shared/Panel'
import { ProgressBanner } from '../../shared/ProgressBanner'
import { countText } from '../../shared/quantities'
import { useAfterSaleRecord } from '../../shared/useAfterSaleRecord'
import { MixedPrice } from './MixedPrice'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/after-sale/pages/virtual-after-sale-detail/index': { afterSaleId: Id }
  }
}

type RefundLine = NonNullable<VirtualAfterSaleRecord['serviceApplyRefunds']>[number]

function describeRefund({ moneyType, refundMoney, refundPointMoney }: RefundLine) {
  if (moneyType === EnumMoneyType.Money)
    return { label: '退款金额', value: refundMoney == null ? '' : formatPrice(refundMoney) }
  if (moneyType === EnumMoneyType.Point) return { label: '积分抵扣', value: String(refundPointMoney ?? '') }
  return { label: '优惠券' }
}

function VirtualAfterSaleDetail() {
  const look = useLook()
  const { data: record, loading, error, reload } = useAfterSaleRecord(getVirtualAfterSalesDetail, '接口错误')
  if (!record) return !loading && <LoadFailure error={error} onRetry={reload} />

  const progress = getDetailProgressBarInfo('coupons', record)
  const refunds = record.serviceApplyRefunds ?? []
  const definitions = record.definitions ?? []
  const total = (price: 'excutePrice' | 'pointExcutePrice') =>
    sumOf(definitions.map((each) => exact(each[price])))
  return (
    <PageColumn>
      <ProgressBanner {...progress} />
      {refunds.length > 0 && (
        <Panel title="款项处理信息" subhead="原支付方式返还" isRadius>
          <Facts>
            {drawRows(refunds.map(describeRefund), ({ label, value }, index) => (
              <Fact
                key={index}
                isBill
                label={label}
                control={<Text style={look.status}>{progress.status}</Text>}
              >
                {value}
              </Fact>
            ))}
          </Facts>
        </Panel>
      )}
      <Panel isRadius={!refunds.length}>
        {drawRows(definitions, ({ id, pictureUrl, name, excutePrice, pointExcutePrice, quantity }) => (
          <GoodsRow
            key={id}
            picture={pictureUrl}
            name={name}
            nameLines={1}
            price={<MixedPrice yuan={excutePrice} points={pointExcutePrice} />}
            quantity={countText(quantity)}
          />
        ))}
        <ApplicationFacts
          number={record.serviceApplyNo}
          type="退券退款"
          reason={record.reason?.reason}
          amount={joinAmounts(formatPrice(total('excutePrice')), total('pointExcutePrice'))}
          remark={record.memberRemark}
          pictures={record.memberPictures?.map(({ url }) => url)}
        />
      </Panel>
    </PageColumn>
  )
}

const useLook = createLook({ status: { marginLeft: 12, fontSize: 24, color: '#999' } })

export default afterSalePage(VirtualAfterSaleDetail)
