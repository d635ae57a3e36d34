import { useState } from 'react'

import { PageType } from '@/common/enums/page'
import { Area, type AreaStyle } from '@/components/frames/Area'
import { Columns } from '@/components/lists/Columns'
import { drawRows } from '@/components/lists/drawRows'
import { Modal } from '@/components/overlays/Modal'
import { PicturePopup, PopupPicture } from '@/components/overlays/PicturePopup'
import type { PageProps } from '@/design/engine/tree'
import { trackEntry, trackHomeFunction } from '@/design/shared/trackTaps'
import { navigateToNamed } from '@/links/navigateToNamed'

import { FoldControl } from './FoldControl'
import { type Entry, NavigatorEntry } from './NavigatorEntry'
import { NavigatorPages } from './NavigatorPages'
import { NavigatorLayoutMode, type NavigatorMode } from './pageHeight'

export interface NavigatorProps extends PageProps {
  entities?: Entry[]
  /** 3, 4 or 5. */
  columns?: number
  /** Those of the first page, where a second one lies beside it. */
  rows?: number
  layoutMode?: NavigatorLayoutMode
  mode?: NavigatorMode
  style?: AreaStyle & { color?: string }
  /** For a component that has this one inside it. */
  onSensorsClick?: (entryName: string, componentName: string) => void
}

const NAME = '图文导航'

/** Entries with a picture and a name, or with a name alone, that lead to the mall's pages. */
export default function Navigator({
  entities = [],
  columns: wantedColumns,
  rows,
  layoutMode = NavigatorLayoutMode.Fixed,
  mode,
  style = {},
  pageType,
  onSensorsClick,
}: NavigatorProps) {
  const [isFolded, setFolded] = useState(true)
  const [popup, setPopup] = useState<{ name: string; picture: string; isOpened: boolean }>()
  const columns = wantedColumns === 3 || wantedColumns === 5 ? wantedColumns : 4
  if (!entities.length) return null

  function open(entry: Entry) {
    const { name = '', type, operator, popupPicture } = entry
    if (type === 'popup') {
      if (popupPicture) setPopup({ name, picture: popupPicture, isOpened: true })
    } else if (operator) void navigateToNamed(operator.type, operator.params)
    else return
    trackEntry(pageType, NAME, entry)
    onSensorsClick?.(name, NAME)
  }

  function changeFoldedState() {
    setFolded(!isFolded)
    if (pageType === PageType.Home) trackHomeFunction('”常用功能”的折叠按钮')
  }

  const draw = (entries: Entry[], color?: string) => (
    <Columns count={columns}>
      {drawRows(entries, (entry, index) => (
        <NavigatorEntry key={index} entry={entry} mode={mode} color={color} onPress={open} />
      ))}
    </Columns>
  )

  const closePopup = () => setPopup((opened) => opened && { ...opened, isOpened: false })
  const folds = layoutMode === NavigatorLayoutMode.Fold
  return (
    <Area style={{ ...style, paddingLeft: 0, paddingRight: 0 }}>
      {folds || layoutMode === NavigatorLayoutMode.Fixed ? (
        draw(folds && isFolded ? entities.slice(0, columns) : entities, style.color)
      ) : (
        <NavigatorPages
          entities={entities}
          columns={columns}
          rows={rows || 1}
          layoutMode={layoutMode}
          mode={mode}
          draw={draw}
        />
      )}
      {folds && <FoldControl isFolded={isFolded} onPress={changeFoldedState} />}
      <Modal
        visible={popup?.isOpened}
        animation="fade"
        maskBgColor="rgba(0, 0, 0, 0.7)"
        label={popup?.name}
        onBack={closePopup}
      >
        <PicturePopup onClose={closePopup}>
          {popup && <PopupPicture src={popup.picture} label={popup.name} />}
        </PicturePopup>
      </Modal>
    </Area>
  )
}
