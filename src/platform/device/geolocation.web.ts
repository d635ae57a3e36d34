import { MemberError } from '../MemberError'
import type { Position } from './geolocation'

const PATIENCE = 10_000

export const getPosition = () =>
  new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      () => reject(new MemberError('定位失败')),
      { timeout: PATIENCE },
    )
  })

export const getRoughPosition = getPosition
