import { LinearGradient } from 'expo-linear-gradient'
import { Fragment, type ReactNode, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'

import { asyncGate } from '@/common/pure/asyncGate'
import { sleep } from '@/common/pure/promises'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'

/** The drawer has come or gone before the next step begins. */
const STEP = 500

type Host = (content?: ReactNode, title?: string) => void

/** One for each open page with pickers. The last is the member's. */
const hosts: Host[] = []

function setContent(content?: ReactNode, title?: string) {
  const host = hosts.at(-1)
  return asyncGate.asyncWait(() => {
    host?.(content, title)
    return sleep(STEP)
  }, hosts)
}

/** The drawer at the foot of the screen in which fields show their choices. A page places it once. */
export function DrawerUp() {
  const [shown, setShown] = useState({ isOpened: false, opening: 0, title: '', content: null as ReactNode })

  useEffect(() => {
    // A closing drawer keeps its content, and an open one takes no other.
    const host: Host = (content, title = '') =>
      setShown((before) => {
        if (!content) return { ...before, isOpened: false }
        return before.isOpened ? before : { isOpened: true, opening: before.opening + 1, title, content }
      })
    hosts.push(host)
    return () => void hosts.splice(hosts.indexOf(host), 1)
  }, [])

  return (
    <OverlayPopup
      overlayStyle="action-sheet"
      isOpened={shown.isOpened}
      actionSheetTitle={shown.title}
      onClose={DrawerUp.off}
      onOverlayClick={DrawerUp.off}
    >
      <LinearGradient colors={['#efeaff', '#fafafa']} style={[StyleSheet.absoluteFill, styles.ground]} />
      <Fragment key={shown.opening}>{shown.content}</Fragment>
    </OverlayPopup>
  )
}

DrawerUp.on = (content: ReactNode, title: string) => setContent(content, title)
DrawerUp.off = () => setContent()

const styles = StyleSheet.create({ ground: { zIndex: -1, pointerEvents: 'none' } })
