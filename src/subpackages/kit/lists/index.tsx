/*
 * Puts the list and picture samples behind a row of tabs and draws one of them at a time. The
 * `examples` table gives both the tabs and the content, and its keys are the ids that tie them
 * together. The query chooses the first tab, and after that the state does.
 */
import { type ReactElement, useState } from 'react'

import { TabLabelStyleEnum, Tabs } from '@/components/bars/Tabs'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'

import { GoodsList } from './GoodsList'
import { LongGoodsList } from './LongGoodsList'
import { Notes } from './Notes'
import { Pictures } from './Pictures'
import { Placeholders } from './Placeholders'
import { ShakyList } from './ShakyList'
import { StickyPieces } from './StickyPieces'

/**
 * These elements are only descriptions until drawn, so the examples not shown do no work. Leaving
 * one drops its state, except between `long` and `short`: they are the same component in the same
 * place, so React keeps it and only `count` changes.
 */
const examples: Record<string, { name: string; example: ReactElement }> = {
  pictures: { name: '轮播与图片', example: <Pictures /> },
  pages: { name: '分页列表', example: <GoodsList /> },
  shaky: { name: '失败重试', example: <ShakyList /> },
  long: { name: '两千行', example: <LongGoodsList count={2000} /> },
  short: { name: '两百行', example: <LongGoodsList count={200} /> },
  notes: { name: '双列', example: <Notes /> },
  sticky: { name: '吸顶', example: <StickyPieces /> },
  placeholders: { name: '占位', example: <Placeholders /> },
}

const tabs = Object.entries(examples).map(([id, { name }]) => ({ id, name }))

/** The address can name the example: `?show=pages`. */
function Lists() {
  const { show = 'pictures' } = usePageQuery()
  // The query is read only as the starting value. A name that isn't in the table leaves the tabs
  // with nothing below them.
  const [shown, setShown] = useState<string | number>(show)
  return (
    <>
      <Tabs items={tabs} currentId={shown} onSwitchTab={setShown} labelStyle={TabLabelStyleEnum.Two} />
      {examples[shown]?.example}
    </>
  )
}

export default withBasicPage()(withBasicTheme({ page: { enableBackgroundImage: true } })(Lists))
