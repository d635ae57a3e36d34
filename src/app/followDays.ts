import { dateFormat } from '@/common/pure/dates'
import { onAppForeground } from '@/platform/appState'
import { doubtPages } from '@/platform/navigation/pageLife'

const today = () => dateFormat('YYYY-mm-dd', new Date())

/** Who comes back on another day finds no page that still tells of yesterday, such as "checked in today". */
export function followDays() {
  let day = today()
  onAppForeground(() => {
    if (today() === day) return
    day = today()
    doubtPages()
  })
}
