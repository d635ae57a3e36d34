import { useState } from 'react'

import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import { usePageMerchantGuides, usePageMerchantId, usePageSubsiteId } from '@/design/shared/pageMerchant'
import { openShopOnMap } from '@/features/merchants/openShopOnMap'
import { ProductShoppingGuidePopup } from '@/features/merchants/ProductShoppingGuidePopup'
import { trackBrandpageClick } from '@/features/merchants/trackMerchant'
import { callPhone } from '@/platform/device/dialler'
import { decodeOnce } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { Sensors } from '@/session/tracking/analytics'
import { MerchantPageClickType, SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { openWeapp } from '@/session/wechatBridge'
import { describeSubsite } from '@/store/selectors'

import { CoverHead } from './CoverHead'
import { describeFloors, describeSales } from './headTexts'
import { JoinMerchantModal } from './JoinMerchantModal'
import { MerchantInfoFollow } from './MerchantInfoFollow'
import { type AgreementContent, MerchantInfoController, MerchantInfoMode } from './settings'
import { TableHead } from './TableHead'
import { useMerchantInfo } from './useMerchantInfo'

interface Props {
  mode?: MerchantInfoMode
  controller?: MerchantInfoController[]
  /** Against its name, true shows the address. */
  locationHide?: boolean
  agreementContent?: AgreementContent
}

const { Guide, Telephone, Consult, Description, Jointhebrand } = MerchantInfoController

/** The head of a merchant's page. */
export default function MerchantInfo({
  mode = MerchantInfoMode.One,
  controller = [],
  locationHide,
  agreementContent,
}: Props) {
  const look = useLook()
  const query = usePageQuery()
  const merchantId = usePageMerchantId()
  const subsiteId = usePageSubsiteId()
  const { info, introduce, failure, reload } = useMerchantInfo(merchantId)
  const isTable = mode === MerchantInfoMode.Two
  const shows = (part: MerchantInfoController) => controller.includes(part)
  const { data: guides } = usePageMerchantGuides(!!info && !isTable && shows(Consult))
  const [opened, setOpened] = useState<'guides' | 'invitation'>()
  const close = () => setOpened(undefined)
  const phone = info?.customerPhone

  function onSensorsUpdate(shopClickType: string) {
    const shopName = decodeOnce(info?.name ?? '')
    Sensors.track(SensorsEvent.GoodsViewShopClick, {
      pageName: shopName,
      shopName,
      goodsCode: '',
      goodsName: '',
      shopOrgname: describeSubsite().name,
      shopClickType,
    })
  }

  function goToShop() {
    trackBrandpageClick(info, MerchantPageClickType.NavigateToMerchant)
    if (!openShopOnMap(info?.sid, subsiteId))
      void openWeapp({ path: '/subpackages/merchant/index', params: query })
  }

  function call(number: string) {
    onSensorsUpdate('电话联系')
    trackBrandpageClick(info, MerchantPageClickType.CallMerchant)
    callPhone(number).catch(requestErrorHandler)
  }

  function invite() {
    if (checkLoginByTenant()) setOpened('invitation')
  }

  if (failure) return <LoadFailure {...failure} style={look.failure} />
  const Head = isTable ? TableHead : CoverHead
  return (
    <>
      <Head
        info={info}
        address={(locationHide ?? isTable) ? describeFloors(info?.merchantFloorVos) : ''}
        sales={describeSales(info)}
        introduce={shows(Description) ? introduce : ''}
        followButton={
          <MerchantInfoFollow
            merchantId={merchantId}
            merchant={info}
            mode={mode}
            onSensorsUpdate={onSensorsUpdate}
          />
        }
        onNavigate={shows(Guide) ? goToShop : undefined}
        onCall={shows(Telephone) && phone ? () => call(phone) : undefined}
        onConsult={guides.length > 0 ? () => setOpened('guides') : undefined}
        onJoin={shows(Jointhebrand) && !info?.authorize ? invite : undefined}
      />
      <JoinMerchantModal
        visible={opened === 'invitation'}
        merchantId={merchantId}
        merchantName={info?.name}
        agreementContent={agreementContent}
        onClose={close}
        onTried={reload}
      />
      {guides.length > 0 && (
        <ProductShoppingGuidePopup
          merchantUsers={guides}
          visible={opened === 'guides'}
          onClosePopup={close}
        />
      )}
    </>
  )
}

const useLook = createLook({ failure: { paddingVertical: 96, backgroundColor: '#fff' } })
