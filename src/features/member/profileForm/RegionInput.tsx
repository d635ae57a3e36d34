import { useLoad } from '@/components/hooks/useLoad'
import { PickGroup } from '@/components/pickers/PickGroup'
import { Loading } from '@/platform/overlays/sharedLoading'
import { getRegionsById, type ParentRegion } from '@/services/mall/region'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import type { FieldInput } from './field'
import { PickerField } from './PickerField'

/** The regions inside one another, and which of them is chosen. */
interface Level {
  chosen: ParentRegion
  regions: ParentRegion[]
}

/** Goes down from a region to the last level: along the path as far as it leads, then to the first region of each. */
async function descend(path: ParentRegion[], above: Level[] = []): Promise<Level[]> {
  const parent = above.at(-1)?.chosen
  if (parent && !parent.hasChild) return above
  const { data: regions } = await getRegionsById(parent?.id ?? 0)
  const chosen = regions.find(({ id }) => id === path[above.length]?.id) ?? regions[0]
  return chosen ? descend(path, [...above, { chosen, regions }]) : above
}

async function loadLevels(path: ParentRegion[], above?: Level[]) {
  Loading.on('加载区域信息...')
  return descend(path, above).finally(() => Loading.off())
}

/** Where the member lives: a region of each level, from the top down. */
export function RegionInput({ field, value = [], onChange }: FieldInput<ParentRegion[]>) {
  return (
    <PickerField
      field={field}
      text={value.map(({ name }) => name).join(' ')}
      title={field.label}
      start={value}
      onConfirm={onChange}
    >
      {(_, pick) => <PickRegion path={value} onPick={pick} />}
    </PickerField>
  )
}

function PickRegion({ path, onPick }: { path: ParentRegion[]; onPick: (path: ParentRegion[]) => void }) {
  const show = (levels: Level[]) => {
    onPick(levels.map(({ chosen }) => chosen))
    return levels
  }
  const { data: levels = [], change } = useLoad(() => loadLevels(path).then(show), [], requestErrorHandler)

  function turn(ids: (number | undefined)[]) {
    const turned = levels.findIndex(({ chosen }, index) => chosen.id !== ids[index])
    const { regions } = levels[turned] ?? { regions: [] }
    const chosen = regions.find(({ id }) => id === ids[turned])
    if (chosen)
      void change(() => loadLevels([], [...levels.slice(0, turned), { chosen, regions }]).then(show))
  }

  return (
    <PickGroup
      optionsGroup={levels.map(({ chosen, regions }) => ({
        value: chosen.id,
        options: regions.map(({ id, name }) => ({ label: name, value: id })),
      }))}
      onChange={turn}
    />
  )
}
