import type { ComponentType } from 'react'
import { Text, View } from 'react-native'

import { Area, type AreaStyle } from '@/components/frames/Area'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { Empty } from '@/components/states/Empty'
import { LoadFailure } from '@/components/states/LoadFailure'
import { PartFailure } from '@/components/states/PartFailure'
import { Linked } from '@/design/shared/Linked'
import type { LinkOperator } from '@/links/dispatcher'
import { getLivePlayers, type LiveRoom } from '@/services/content/live'
import { captureException } from '@/services/errorReporter'
import { getImageUrlByGlobal } from '@/store/theme'

import { LivePlayerRoomGridView } from './LivePlayerRoomGridView'
import { LivePlayerRoomListView } from './LivePlayerRoomListView'
import { LivePlayerRoomSwiper } from './LivePlayerRoomSwiper'
import { findRooms } from './rooms'

export enum LivePlayerRoomMode {
  Swiper,
  ListView,
  GridView,
}

export enum Controller {
  Merchant = 'merchant',
  Product = 'product',
}

interface Props {
  /** With nothing else on its page, it also says when there are no rooms, or they could not be loaded. */
  isWholePage?: boolean
  mode?: LivePlayerRoomMode
  title?: { enabled: boolean; content: string }
  /** A link to more rooms. */
  all?: { enabled: boolean; operator: LinkOperator }
  /** Without any, all rooms show. */
  entities?: { id: string }[]
  controller?: Controller[]
  style?: AreaStyle
}

/** What each way of laying out the rooms is given. */
export interface RoomsProps {
  entities: LiveRoom[]
  /** Design pixels. */
  width: number
  showProducts: boolean
}

const layouts: Partial<Record<LivePlayerRoomMode, ComponentType<RoomsProps>>> = {
  [LivePlayerRoomMode.Swiper]: LivePlayerRoomSwiper,
  [LivePlayerRoomMode.ListView]: LivePlayerRoomListView,
  [LivePlayerRoomMode.GridView]: LivePlayerRoomGridView,
}

const usualFrame: AreaStyle = { paddingLeft: 32, paddingRight: 32 }

const loadRooms = async () => (await getLivePlayers()).data?.roomInfo ?? []

/** The mall's live broadcasts: those to come, on air, and to watch again. */
export default function LivePlayerRoom({
  mode,
  title,
  all,
  entities = [],
  controller = [],
  style = usualFrame,
  isWholePage = false,
}: Props) {
  const look = useLook()
  const { data, loading, failed, error, reload } = useLoad(loadRooms, [], captureException, { keep: true })
  useLoadingIndicator(isWholePage && loading)
  if (failed && isWholePage) return <LoadFailure error={error} onRetry={reload} />
  if (failed) return <PartFailure text="直播加载失败" onRetry={reload} />
  const rooms = findRooms(data ?? [], entities)
  const Layout = mode === undefined ? undefined : layouts[mode]
  const { paddingLeft = 0, paddingRight = 0, ...frame } = style
  return (
    <Area style={frame}>
      {(title?.enabled || all?.enabled) && (
        <View style={look.head}>
          <Text role="heading" style={look.title}>
            {title?.enabled && title.content}
          </Text>
          {all?.enabled && (
            <Linked operator={all.operator} label="全部" style={look.all}>
              <Text style={look.allText}>全部</Text>
              <Image
                source={getImageUrlByGlobal('icon_arrow_right.png')}
                contentFit="contain"
                style={look.arrow}
              />
            </Linked>
          )}
        </View>
      )}
      {Layout && rooms.length > 0 && (
        <Area style={{ paddingLeft, paddingRight }}>
          <Layout
            entities={rooms}
            width={750 - paddingLeft - paddingRight}
            showProducts={controller.includes(Controller.Product)}
          />
        </Area>
      )}
      {isWholePage && data?.length === 0 && (
        <Empty picture={getImageUrlByGlobal('mall-activity/mall-activity-empty.png')} label="暂无直播" />
      )}
    </Area>
  )
}

const useLook = createLook({
  head: {
    height: 100,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 32,
    paddingRight: 32,
  },
  title: { flex: 1, fontSize: 32, fontWeight: 500, color: '#000' },
  all: { flexDirection: 'row', alignItems: 'center' },
  allText: { fontSize: 28, color: '#999999' },
  arrow: { width: 16, height: 48, marginLeft: 8 },
})
