import { Pressable, Text, View } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { PartFailure } from '@/components/states/PartFailure'
import { openWebPage } from '@/links/webPage'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { useLookAgain } from '@/platform/navigation/useLookAgain'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { getCarParksSubsiteById } from '@/services/parking/carpark'
import { getParkingPointAccounts } from '@/services/points/points'
import { describeSubsite } from '@/store/selectors'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSimplicityTheme } from '@/store/theme'

import { openExplanation, openGoldExchange, openMyCars } from '../../parkingPages'
import { PickingAdSwiper } from '../../PickingAdSwiper'
import { BoundPlates } from '../../plates/BoundPlates'
import { useBoundPlates } from '../../plates/useBoundPlates'
import { trackParking } from '../../trackParking'
import { useCarparkInfo, useCarparkSubsite } from '../../useCarpark'

const tiles = [
  { address: 'seekCarUrl', title: '寻找车辆', subtitle: '让寻车更快捷', icon: 'parking-fee/icon-search.png' },
  {
    address: 'paymentUrl',
    title: '查询缴费',
    subtitle: '停车缴费更方便',
    icon: 'parking-fee/icon-payment.png',
  },
] as const

/** The handler of a tap that is tracked under this name. */
const tracked = (name: string, handle: () => unknown) => () => {
  trackParking(name)
  handle()
}

/** The parking page of a mall whose carpark's operator has web pages for paying and for finding a car. */
function ParkingFeeSimplicityHomePage() {
  const look = useLook()
  const carpark = useCarparkInfo()
  const operator = useCarparkSubsite()
  const points = useCarparkPoint(useLoginNeeded())
  const bound = useBoundPlates({ isTracked: true, indicator: '正在删除', isSilent: true })
  const loadData = () => Promise.all([carpark, operator, points].map(({ reload }) => reload()))
  useLookAgain(loadData)
  useLoadingIndicator([carpark, operator, points, bound].some(({ loading }) => loading))

  const explain = useAction(async () => {
    const ask = async () => (await getCarParksSubsiteById(describeSubsite().id)).data
    const known = carpark.data ?? (await showLoadingWhile({ title: '加载中' }, ask))
    return () => openExplanation(known?.carparkExplain ?? '')
  })

  if (operator.failed)
    return <LoadFailure error={operator.error} onRetry={() => Promise.all([loadData(), bound.reload()])} />
  return (
    <>
      <PickingAdSwiper carousels={carpark.data?.carousels} />
      {points.failed ? (
        <PartFailure text="停车积分加载失败" onRetry={points.reload} />
      ) : (
        <Text style={look.points}>
          可用停车积分 <Text style={look.balance}>{points.data}</Text>
        </Text>
      )}
      <BindButton />
      <BoundPlates bound={bound} />
      <View style={look.tiles}>
        {tiles.map(({ address, title, subtitle, icon }) => {
          const url = operator.data?.[address]
          if (!url) return null
          return (
            <Pressable
              key={address}
              role="link"
              style={look.tile}
              onPress={tracked('查询缴费', () => openWebPage(url))}
            >
              <View style={look.tileTexts}>
                <Text style={look.title}>{title}</Text>
                <Text style={look.subtitle}>{subtitle}</Text>
              </View>
              <ImagePlus src={getImageUrlByGlobal(icon)} style={look.tileIcon} />
            </Pressable>
          )
        })}
      </View>
      <View style={look.footer}>
        <ThemeButton type="default" style={look.link} onPress={tracked('停车说明', explain.run)}>
          停车说明
        </ThemeButton>
        <ThemeButton type="default" style={look.link} onPress={tracked('Zuv贝换积分', openGoldExchange)}>
          Zuv贝换积分
        </ThemeButton>
      </View>
    </>
  )
}

function BindButton() {
  const look = useLook()
  const color = useStore(isSimplicityTheme) ? '#000' : '#fff'
  return (
    <ThemeButton style={look.bind} onPress={tracked('绑定/解绑车辆', openMyCars)}>
      <ImagePlus
        src={getImageUrlByGlobal('parking-fee/icon-car-list.png')}
        tintColor={color}
        style={look.car}
      />
      <Text style={[look.title, { color }]}>绑定/解绑车辆</Text>
    </ThemeButton>
  )
}

function useCarparkPoint(isMember: boolean) {
  async function load() {
    const { data } = await getParkingPointAccounts()
    return data?.find((account) => Number(account.subsiteId) === describeSubsite().id)?.balance || 0
  }
  return useLoad(isMember && load)
}

const useLook = createLook({
  points: { paddingTop: 40, paddingHorizontal: 32, fontSize: 28, color: '#666' },
  balance: { fontSize: 44, fontWeight: 600, color: '#000' },
  bind: {
    flexDirection: 'row',
    gap: 12,
    minHeight: 88,
    marginTop: 28,
    marginBottom: 12,
    marginHorizontal: 32,
  },
  car: { width: 40, height: 40 },
  tiles: { flexDirection: 'row', gap: 22, padding: 32 },
  tile: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 36,
    paddingHorizontal: 28,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: '#E0E0E0',
    backgroundColor: '#fff',
  },
  tileTexts: { flex: 1, gap: 8 },
  title: { fontSize: 30, fontWeight: 500, color: '#000' },
  subtitle: { fontSize: 24, color: '#888' },
  tileIcon: { width: 56, height: 56 },
  footer: { flexDirection: 'row', gap: 22, paddingHorizontal: 32 },
  link: { flex: 1, minHeight: 76 },
})

export default withBasicPage()(
  withBasicTheme({ page: { enableBackgroundImage: true } })(ParkingFeeSimplicityHomePage),
)
