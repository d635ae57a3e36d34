import { useState } from 'react'
import { Text, View } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { type CarLocationInfo, getCarLocationInfo } from '@/services/parking/carpark'
import { isRefusal } from '@/services/request/errorMessages'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { useStore } from '@/store/store'
import { isSimplicityTheme } from '@/store/theme'

import { BoundPlates } from '../../plates/BoundPlates'
import { isCompletePlate } from '../../plates/plateCells'
import { PlateCodeInput } from '../../plates/PlateCodeInput'
import { PlateTypeTabs } from '../../plates/PlateTypeTabs'
import { useBoundPlates } from '../../plates/useBoundPlates'
import { usePlate, useRegion } from '../../plates/usePlate'

function FindCars() {
  const look = useLook()
  const isSimple = useStore(isSimplicityTheme)
  const plate = usePlate()
  const region = useRegion()
  const bound = useBoundPlates()
  const [location, setLocation] = useState<(CarLocationInfo & { carNumber: string }) | null>(null)

  const findCard = useAction(
    async (carNumber: string) => {
      if (!isCompletePlate(carNumber)) return
      setLocation((last) => (last?.carNumber === carNumber ? last : null))
      const { data } = await showLoadingWhile({ title: '加载中' }, () => getCarLocationInfo({ carNumber }))
      setLocation(data && { ...data, carNumber })
      if (!data) showToast({ title: '暂无车辆信息' })
    },
    (error) => {
      // Under the ground there is often no network, and the member still has to find the car.
      if (!isRefusal(error)) return requestErrorHandler(error)
      setLocation(null)
      requestErrorHandler(error, '暂无车辆信息')
    },
  )

  return (
    <>
      <PlateTypeTabs {...plate.tabs} />
      <PlateCodeInput {...plate.input} region={region} />
      <ThemeButton
        disabled={!plate.isComplete}
        style={look.button}
        onPress={() => findCard.run(plate.plateCode)}
      >
        寻找车辆
      </ThemeButton>
      <BoundPlates bound={bound} title={isSimple ? undefined : '您已绑定的车辆'} onChoose={findCard.run} />
      {location && <CarLocation {...location} />}
    </>
  )
}

function CarLocation({ carImage, floorName, spaceNo }: CarLocationInfo) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <View style={look.location}>
      <View style={look.head}>
        <Text style={look.title}>寻找到车辆</Text>
        <Text style={look.label}>
          车位 <Text style={[look.space, { color }]}>{[floorName, spaceNo].filter(Boolean).join('-')}</Text>
        </Text>
      </View>
      {!!carImage && <ImagePlus src={carImage} alt="车辆照片" resizeMode="cover" style={look.picture} />}
    </View>
  )
}

const useLook = createLook(
  {
    button: { minHeight: 84, marginTop: 24, marginHorizontal: 32 },
    location: { gap: 24, marginTop: 32, padding: 32, borderTopWidth: 24, borderColor: '#F6F6F6' },
    head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
    title: { fontSize: 30, fontWeight: 600, color: '#000' },
    label: { fontSize: 26, color: '#666' },
    space: { fontSize: 40, fontWeight: 600 },
    picture: { width: 686, height: 386, borderRadius: 16 },
  },
  { location: { marginTop: 8, borderTopWidth: 0 } },
)

export default withBasicPage()(withBasicTheme({ page: { enableBackgroundImage: true } })(FindCars))
