import { maskDataMethod } from '@/common/pure/texts'
import type { Position } from '@/platform/device/geolocation'

const maskDegrees = (degrees?: number | null) => (degrees ? `${Math.trunc(degrees)}.**` : '')

export const maskPosition = ({ latitude, longitude }: Partial<Position>) =>
  `${maskDegrees(latitude)}，${maskDegrees(longitude)}`

/** Of a short identifier, 8 and 12 characters would be all of it. */
export const maskDeviceId = (id: string) =>
  id.length > 20 ? maskDataMethod(id, 8, 12) : maskDataMethod(id, 4, 4)
