import { Text, View } from 'react-native'

import { formatPrice } from '@/common/pure/prices'
import { useAction } from '@/components/hooks/useAction'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { BeginAt, useHasBegun } from '@/page-shell/BeginAt'
import { navigateBack } from '@/platform/navigation/router'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { useTellOpener } from '@/platform/navigation/useTellOpener'
import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'
import type { Id } from '@/services/client'
import { postDistributionCommissionWithdrawal } from '@/services/distribution/distribution'
import { orderOnce } from '@/session/orderOnce'
import type { Amount } from '@/store/records/goods'
import { getImageUrlByGlobal } from '@/store/theme'

import { asMemberPage } from '../../asMemberPage'
import { routes, settledRecords } from '../../routes'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/distribution/pages/withdraw/index': {
      commissionAmount?: Amount | null
      commissionId: Id
      orderNo: string | null
    }
  }
}

/** Pays the commission of one order out to WeChat. */
function CommissionWithdrawal() {
  const look = useLook()
  const tellOpener = useTellOpener()
  const {
    commissionAmount = '',
    commissionId = '',
    orderNo = '',
  } = usePageQuery<'/subpackages/distribution/pages/withdraw/index'>()

  const onConfirmWithdraw = useAction(
    async () => {
      const send = () => postDistributionCommissionWithdrawal({ commissionAmount, commissionId, orderNo })
      try {
        await orderOnce(() => showLoadingWhile({ title: '提交中~', mask: true }, send), routes.balance)
      } finally {
        tellOpener({ isWithdrawal: true })
      }
      return async () => {
        await showDialog({ content: '提现申请发起成功，微信处理中', showCancel: false })
        return () => navigateBack()
      }
    },
    '请求失败',
    { holdsPage: true },
  )

  return (
    <View style={look.page}>
      <View style={look.area}>
        <BackgroundImage src={getImageUrlByGlobal('bg_withdraw_card.png')} resizeMode="stretch" />
        <View style={look.panel}>
          <View style={look.sum}>
            <Text style={look.caption}>本次可提现(元)</Text>
            <Text numberOfLines={1} style={look.amount}>
              {formatPrice(commissionAmount)}
            </Text>
          </View>
          <View style={look.target}>
            <Text style={[look.text, look.label]}>提现至</Text>
            <ImagePlus src={getImageUrlByGlobal('icon_wx.png')} style={look.icon} />
            <Text style={look.text}>微信</Text>
          </View>
        </View>
      </View>
      <ThemeButton style={look.button} onPress={onConfirmWithdraw.run}>
        确认提现
      </ThemeButton>
    </View>
  )
}

const useLook = createLook({
  page: { flex: 1, backgroundColor: '#f6f6f6' },
  area: { height: 440, alignItems: 'center', justifyContent: 'center' },
  panel: { width: 686, height: 386, paddingHorizontal: 32, borderRadius: 16, backgroundColor: '#fff' },
  sum: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  caption: { fontSize: 28, color: '#666' },
  amount: { maxWidth: 548, fontSize: 80, fontWeight: 700, color: '#111' },
  target: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 104,
    borderTopWidth: 1,
    borderColor: '#e3e3e3',
  },
  text: { fontSize: 28, color: '#111' },
  label: { flex: 1 },
  icon: { width: 44, height: 44 },
  button: { height: 80, marginTop: 64, marginHorizontal: 32 },
})

/** Only the list of commissions leads here: anybody could write another sum into the address. */
const WithdrawalPage = () => (useHasBegun() ? <CommissionWithdrawal /> : <BeginAt url={settledRecords} />)

export default asMemberPage(WithdrawalPage)
