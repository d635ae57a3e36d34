import { captureException } from '@/services/errorReporter'
import { getRegionsById, type ParentRegion } from '@/services/mall/region'

/** The regions of one level, and which of them is chosen. */
export interface RegionColumn {
  chosen: ParentRegion
  options: ParentRegion[]
}

/** The children that a picker has met, by the id of their parent. */
export type RegionCache = Map<ParentRegion['id'], ParentRegion[]>

const TOP = 0

const childrenOf = async (id: ParentRegion['id']) => (await getRegionsById(id)).data

/** Adds the first region of each level below the columns, as far down as the server answers. */
export async function descend(above: RegionColumn[], cache: RegionCache): Promise<RegionColumn[]> {
  const parent = above.at(-1)?.chosen
  if (parent && !parent.hasChild) return above
  const id = parent?.id ?? TOP
  try {
    const options = cache.get(id) ?? (await childrenOf(id))
    const [chosen] = options
    if (!chosen) return above
    cache.set(id, options)
    return await descend([...above, { chosen, options }], cache)
  } catch (error) {
    captureException(error)
    return above
  }
}

/** A column for each region of the path, and no more. A region that the server no longer lists stays chosen. */
export async function openColumns(path: ParentRegion[], cache: RegionCache): Promise<RegionColumn[]> {
  if (!path.length) return descend([], cache)
  try {
    return await Promise.all(
      path.map(async (stored, level) => {
        const options = await childrenOf(path[level - 1]?.id ?? TOP)
        return { chosen: options.find(({ id }) => id === stored.id) ?? stored, options }
      }),
    )
  } catch (error) {
    captureException(error)
    return descend([], cache)
  }
}
