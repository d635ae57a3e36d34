import { useAction } from '@/components/hooks/useAction'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Disabled } from '@/page-shell/disabled'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { postCarNumbers } from '@/services/parking/carpark'

import { PickingAdSwiper } from '../../PickingAdSwiper'
import { PlateTypeEnum } from '../../plates/plateCells'
import { PlateCodeInput } from '../../plates/PlateCodeInput'
import { PlateTypeTabs } from '../../plates/PlateTypeTabs'
import { usePlate } from '../../plates/usePlate'
import { useCarparkInfo } from '../../useCarpark'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/parking-fee/pages/cars-addition/index': { plateCode?: string; plateType?: PlateTypeEnum }
  }
}

function CarsAddition() {
  const look = useLook()
  const { plateCode, plateType } = usePageQuery<'/subpackages/parking-fee/pages/cars-addition/index'>()
  const plate = usePlate(
    plateCode,
    plateType === PlateTypeEnum.Special ? PlateTypeEnum.Special : PlateTypeEnum.Normal,
  )
  const carpark = useCarparkInfo().data
  useLoginNeeded()

  const bind = useAction(async () => {
    await showLoadingWhile({ title: '加载中' }, () => postCarNumbers(plate.plateCode))
    showToast({ title: '绑定成功' })
    return () => navigateBackIncludeHome()
  })

  return (
    <ScrollArea>
      <PickingAdSwiper carousels={carpark?.carousels} />
      <PlateTypeTabs {...plate.tabs} />
      <PlateCodeInput {...plate.input} isCarsAddition />
      <ThemeButton disabled={!plate.isComplete} style={look.button} onPress={bind.run}>
        立即绑定
      </ThemeButton>
    </ScrollArea>
  )
}

const useLook = createLook({ button: { minHeight: 84, margin: 32 } })

export default withBasicPage([Disabled.Share])(
  withBasicTheme({ page: { enableBackgroundImage: true } })(CarsAddition),
)
