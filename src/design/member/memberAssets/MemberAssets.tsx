import { ScrollView, View } from 'react-native'

import { PageType } from '@/common/enums/page'
import { Columns } from '@/components/lists/Columns'
import { createLook } from '@/components/look'
import type { PageProps } from '@/design/engine/tree'
import { trackMemberFunction } from '@/design/shared/trackTaps'

import { AssetBoard, type Board } from './AssetBoard'
import { assets } from './assets'
import { MemberAssetsMode } from './assetTexts'
import { useOpenAsset } from './useOpenAsset'

export enum MemberAssetsType {
  One = 1,
  /** Up to three boards need no scrolling. */
  Two,
}

interface Props extends PageProps {
  entities?: Board[]
  mode?: MemberAssetsMode
  type?: MemberAssetsType
}

/** The member's points, coupons and the like, each with its amount and the way to its page. */
export default function MemberAssets({ entities = [], mode, type, pageType }: Props) {
  const look = useLook()
  const boards = entities.filter(({ id }) => id in assets)
  const open = useOpenAsset(pageType === PageType.MemberCenter ? trackMemberFunction : undefined)

  const draw = (shown: Board[]) =>
    shown.map((board) => (
      <AssetBoard key={board.id} board={board} count={boards.length} mode={mode} onPress={open} />
    ))

  if (!boards.length) return null
  if (mode === MemberAssetsMode.Scroll && (type !== MemberAssetsType.Two || boards.length > 3))
    return (
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={look.panel}
        contentContainerStyle={look.strip}
      >
        {draw(boards).map((board) => (
          <View key={board.key} style={look.board}>
            {board}
          </View>
        ))}
      </ScrollView>
    )

  const onFirst = boards.length > 6 ? 4 : boards.length > 4 ? 3 : boards.length
  const rest = boards.slice(onFirst)
  return (
    <View style={look.panel}>
      <Columns count={onFirst}>{draw(boards.slice(0, onFirst))}</Columns>
      {rest.length > 0 && (
        <>
          <View style={look.divider} />
          <Columns count={onFirst}>{draw(rest)}</Columns>
        </>
      )}
    </View>
  )
}

const useLook = createLook({
  panel: {
    flexGrow: 0,
    marginTop: 24,
    marginHorizontal: 32,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  strip: { flexGrow: 1 },
  board: { minWidth: 200 },
  divider: { height: 1, marginHorizontal: 24, backgroundColor: '#f0f0f0' },
})
