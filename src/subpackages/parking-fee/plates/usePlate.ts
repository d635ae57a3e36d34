import { useState } from 'react'

import { useStore } from '@/store/store'

import { isCompletePlate, PlateTypeEnum } from './plateCells'
import { getRegion } from './provinces'

/** A plate that is being typed, with what `PlateTypeTabs` and `PlateCodeInput` take. */
export function usePlate(firstCode = '', firstType = PlateTypeEnum.Normal) {
  const [plateCode, setPlateCode] = useState(firstCode)
  const [currentPlateType, setPlateType] = useState(firstType)

  function onChangePlateType(type: PlateTypeEnum) {
    if (type === currentPlateType) return
    setPlateType(type)
    setPlateCode('')
  }

  return {
    plateCode,
    plateType: currentPlateType,
    isComplete: isCompletePlate(plateCode),
    tabs: { currentPlateType, onChangePlateType },
    input: { currentPlateType, value: plateCode, onChange: setPlateCode },
  }
}

/** What the plates around the current mall begin with. */
export const useRegion = () => useStore(({ subsite }) => getRegion(subsite.entity?.province))
