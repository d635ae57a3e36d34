import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'

/** Takes the place of a day's number. */
export function CalendarCustomDateIcon({ icon }: { icon: string }) {
  const look = useLook()
  return <Image source={icon} style={look.icon} />
}

const useLook = createLook({ icon: { width: 44, height: 44 } })
