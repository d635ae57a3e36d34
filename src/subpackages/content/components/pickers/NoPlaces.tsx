import { Empty } from '@/components/states/Empty'
import { getImageUrlByGlobal } from '@/store/theme'

export function NoPlaces() {
  return <Empty picture={getImageUrlByGlobal('iocn_empty_adress.png')} label="没有找到相关地点" />
}
