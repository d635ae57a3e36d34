import { Empty } from '@/components/states/Empty'
import { getImageUrlByGlobal } from '@/store/theme'

/** `what` names the kind of thing that was searched for. */
export function NothingFound({ what }: { what: string }) {
  return <Empty picture={getImageUrlByGlobal('empty-search.png')} label={`没有找到相关${what}`} />
}
