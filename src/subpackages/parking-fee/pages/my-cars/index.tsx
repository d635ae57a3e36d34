import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Empty } from '@/components/states/Empty'
import { LoadFailure } from '@/components/states/LoadFailure'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { getCarparkBenefits } from '@/services/parking/carpark'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSimplicityTheme } from '@/store/theme'

import { openCarsAddition } from '../../parkingPages'
import { useBoundPlates } from '../../plates/useBoundPlates'
import { NO_LIMIT, readBindLimits } from './bindLimits'

const onToCarsAddition = () => openCarsAddition()

function MyCars() {
  const look = useLook()
  const { data: plates, unbind, ...load } = useBoundPlates({ isTracked: true, indicator: '加载中' })
  const benefits = useLoadOnShow(useLoginNeeded() && (async () => (await getCarparkBenefits()).data))
  const { maxBindQuantity, limitLabel } = readBindLimits(benefits.data)
  useLoadingIndicator(load.loading || benefits.loading)

  if (load.failed)
    return <LoadFailure error={load.error} onRetry={() => Promise.all([load.reload(), benefits.reload()])} />
  if (!plates) return null
  if (!plates.length) return <MyCarsEmptyView limitLabel={limitLabel} />
  return (
    <>
      <ScrollArea>
        {drawRows(plates, (plate) => (
          <CarCard key={plate.carNumber} carNumber={plate.carNumber} onDelete={() => unbind(plate)} />
        ))}
        {!!limitLabel && maxBindQuantity !== NO_LIMIT && <Text style={look.limit}>{limitLabel}</Text>}
      </ScrollArea>
      <SafeAreaFooter style={look.footer}>
        <ThemeButton
          disabled={plates.length >= maxBindQuantity}
          style={look.button}
          onPress={onToCarsAddition}
        >
          添加车辆
        </ThemeButton>
      </SafeAreaFooter>
    </>
  )
}

function CarCard({ carNumber, onDelete }: { carNumber: string; onDelete: () => void }) {
  const look = useLook()
  const isSimple = useStore(isSimplicityTheme)
  const backgroundColor = hexToRgba(useThemeTones().primary, isSimple ? 0.05 : 1)
  const car = isSimple ? 'parking-fee/icon-car-list.png' : 'icon／16／车牌@2x.png'
  return (
    <View style={look.card}>
      <View style={[look.badge, { backgroundColor }]}>
        <ImagePlus src={getImageUrlByGlobal(car)} style={look.icon} />
      </View>
      <Text style={look.number}>{carNumber}</Text>
      <Pressable role="button" aria-label={`删除 ${carNumber}`} style={look.delete} onPress={onDelete}>
        <ImagePlus src={getImageUrlByGlobal('btn%EF%BC%8Fclose%402x-2.png')} style={look.icon} />
      </Pressable>
    </View>
  )
}

function MyCarsEmptyView({ limitLabel }: { limitLabel: string }) {
  const look = useLook()
  return (
    <>
      <Empty picture={getImageUrlByGlobal('empty_parking.png')} label={limitLabel} />
      <ThemeButton style={[look.button, look.firstCar]} onPress={onToCarsAddition}>
        添加车辆
      </ThemeButton>
    </>
  )
}

const useLook = createLook(
  {
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 24,
      minHeight: 144,
      marginTop: 24,
      marginHorizontal: 32,
      paddingLeft: 32,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    badge: { padding: 16, borderRadius: 36 },
    icon: { width: 40, height: 40 },
    number: { flex: 1, fontSize: 36, fontWeight: 500, letterSpacing: 2, color: '#000' },
    delete: { padding: 32 },
    limit: { padding: 32, fontSize: 24, color: '#999', textAlign: 'center' },
    footer: { backgroundColor: 'transparent' },
    button: { minHeight: 84, marginVertical: 24, marginHorizontal: 32 },
    firstCar: { alignSelf: 'center', width: 360, marginTop: 56 },
  },
  { card: { borderWidth: 2, borderColor: '#E0E0E0' } },
)

export default withBasicPage()(withBasicTheme({ page: { enableBackgroundImage: true } })(MyCars))
