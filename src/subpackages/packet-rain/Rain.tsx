import { useRef, useState } from 'react'

import { FallingEnvelope } from './FallingEnvelope'
import { initRainDrops } from './initRainDrops'
import { TimeLeft } from './TimeLeft'

const RAIN_TIME = 10_000

interface Props {
  area: { width: number; height: number }
  /** At the second tap, and at no other. */
  onDraw: () => void
  onEnd: () => void
}

export function Rain({ area, onDraw, onEnd }: Props) {
  const [envelopes] = useState(() => initRainDrops(area.width, area.height))
  // No state: two fingers can come down between two drawings.
  const score = useRef(0)

  function onTap() {
    score.current += 1
    if (score.current === 2) onDraw()
  }

  return (
    <>
      {envelopes.map((envelope, index) => (
        <FallingEnvelope key={index} envelope={envelope} ground={area.height} onTap={onTap} />
      ))}
      <TimeLeft duration={RAIN_TIME} onEnd={onEnd} />
    </>
  )
}
