import { type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import { ScrollView } from 'react-native'

import { PageType } from '@/common/enums/page'
import { parsePageDocument, transformProtocol } from '@/common/pure/pageDocument'
import { useLoad } from '@/components/hooks/useLoad'
import { readRootButtons, type RootButtons } from '@/design/mall/fixedButtonGroup/buttons'
import { FloatingButtons } from '@/design/mall/fixedButtonGroup/FloatingButtons'
import { isFarDown } from '@/page-shell/isFarDown'
import { usePageFrame } from '@/page-shell/themedPage'
import type { PageOptions } from '@/page-shell/themedPage'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { useWindow } from '@/platform/window'
import { askQuietly } from '@/services/client'
import { getFrontPageByType } from '@/services/mall/page'

interface Root extends RootButtons {
  style?: PageOptions['style']
  buttonStyle?: { width?: number | string }
  pageType?: PageType
}

async function loadRoot() {
  const { data } = await askQuietly(() =>
    getFrontPageByType({ type: PageType.CarparkPage, relationSubsite: true }),
  )
  const design = parsePageDocument<{ body?: { tree?: { props?: Root } } } | undefined>(data?.config)
  return transformProtocol(design ?? {})?.props ?? null
}

/** The page's scroll area, with the background and the floating buttons that the operator designed for it. */
export function DesignedScroll({ children }: { children: ReactNode }) {
  const frame = usePageFrame()
  const { insets } = useWindow()
  const root = useLoad(loadRoot).data
  const scroll = useRef<ScrollView>(null)
  const [farDown, setFarDown] = useState(false)
  useLayoutEffect(() => frame.setPageOptions({ style: root?.style ?? {} }), [frame, root])
  return (
    <>
      <ScrollArea
        ref={scroll}
        contentContainerStyle={{ paddingBottom: insets.bottom }}
        onScroll={({ nativeEvent }) => setFarDown(isFarDown(nativeEvent.contentOffset.y))}
      >
        {children}
      </ScrollArea>
      {root && (
        <FloatingButtons
          config={readRootButtons(root)}
          buttonStyle={root.buttonStyle}
          pageType={root.pageType}
          scrollTop={farDown ? Infinity : 0}
          onToTop={() => scroll.current?.scrollTo({ y: 0 })}
        />
      )}
    </>
  )
}
