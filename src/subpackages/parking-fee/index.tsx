import { View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { checkMemberCardExist } from '@/session/member/memberCard'
import { useStore } from '@/store/store'

import { getCarparkLayout } from './home/carparkLayout'
import { DesignedScroll } from './home/DesignedScroll'
import { FreeSpaces } from './home/FreeSpaces'
import { ModulePictures, PageButtons } from './home/moduleViews'
import { ParkingExplains } from './home/ParkingExplains'
import { PointsLine } from './home/PointsLine'
import { ProfileRows } from './home/ProfileRows'
import { useParkingActions } from './home/useParkingActions'
import { PickingAdSwiper } from './PickingAdSwiper'
import { BoundPlates } from './plates/BoundPlates'
import { PlateCodeInput } from './plates/PlateCodeInput'
import { PlateTypeTabs } from './plates/PlateTypeTabs'
import { useBoundPlates } from './plates/useBoundPlates'
import { usePlate, useRegion } from './plates/usePlate'
import { useCarparkInfo } from './useCarpark'

/** Where a member asks what a car owes, among what the mall's carpark has switched on. */
function ParkingFee() {
  const look = useLook()
  const { data: carpark, loading, failed, error, reload } = useCarparkInfo()
  useLoad(checkMemberCardExist)
  const cardLevelId = useStore((state) => state.memberCard.entity?.cardLevelId)
  const layout = getCarparkLayout(carpark, cardLevelId)
  const plate = usePlate()
  const region = useRegion()
  const bound = useBoundPlates()
  const { onModuleClick, onQueryPayment } = useParkingActions({
    carpark,
    plate,
    boundCount: bound.plates.length,
  })
  useLoadingIndicator(loading)

  if (failed) return <LoadFailure error={error} onRetry={reload} />
  return (
    <DesignedScroll>
      {carpark && (
        <>
          {layout.showsFreeSpaces && <FreeSpaces />}
          <PickingAdSwiper carousels={carpark.carousels} />
          <View style={[look.entry, !!carpark.carousels?.length && look.underAdverts]}>
            {layout.isInternal && <PlateTypeTabs {...plate.tabs} />}
            {layout.points && <PointsLine pointAlias={layout.points.config?.pointAlias} />}
            {layout.isInternal && <PlateCodeInput {...plate.input} region={region} />}
            <PageButtons
              entries={layout.buttons}
              canQuery={!layout.isInternal || plate.isComplete}
              onPress={onModuleClick}
            />
            <BoundPlates
              bound={bound}
              foldedCount={carpark.showBoundCarNumberCount || 99}
              onChoose={onQueryPayment}
            />
          </View>
          <ModulePictures entries={layout.modules} onPress={onModuleClick} />
          <ModulePictures entries={layout.navigationButtons} inOneRow onPress={onModuleClick} />
          <ParkingExplains text={carpark.carparkExplain} />
          <ProfileRows modules={layout.modules} hasRecords={layout.isInternal} />
          <VorlinSupport />
        </>
      )}
    </DesignedScroll>
  )
}

const useLook = createLook(
  {
    entry: { paddingBottom: 32, backgroundColor: '#fff', overflow: 'hidden' },
    underAdverts: { marginTop: -24, borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  },
  { entry: { paddingBottom: 8, backgroundColor: 'transparent' }, underAdverts: { marginTop: 0 } },
)

export default withBasicPage()(withBasicTheme({ page: { enableBackgroundImage: true } })(ParkingFee))
