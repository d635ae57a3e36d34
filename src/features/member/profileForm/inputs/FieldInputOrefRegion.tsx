import { useState } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { PickGroup } from '@/components/pickers/PickGroup'
import { Loading } from '@/platform/overlays/sharedLoading'
import type { ParentRegion } from '@/services/mall/region'

import { DrawerUp } from '../DrawerUp'
import type { FieldInputProps } from '../field'
import { ChoiceCell } from './ChoiceCell'
import { ConfirmBox } from './ConfirmBox'
import { PickFailure } from './PickFailure'
import { descend, openColumns, type RegionCache, type RegionColumn } from './regionColumns'

export const getRegionFullName = (regions: ParentRegion[]) => regions.map(({ name }) => name).join(' ')

/** Where the member lives: a region of each level, from the top down. */
export function FieldInputOrefRegion({ data, onChange, ...cell }: FieldInputProps) {
  const { field } = cell
  const path = (data[field.name] as ParentRegion[] | undefined) ?? []

  const open = () =>
    DrawerUp.on(
      <PickRegion
        defaultValue={path}
        onConfirm={(picked) => onChange?.(field, picked, { trigger: 'onChange' })}
      />,
      field.label,
    )

  return <ChoiceCell {...cell} text={getRegionFullName(path)} onOpen={open} />
}

function withNotice(columns: Promise<RegionColumn[]>) {
  Loading.on('加载区域信息...')
  return columns.finally(() => Loading.off())
}

interface PickProps {
  defaultValue: ParentRegion[]
  onConfirm: (path: ParentRegion[]) => void
}

function PickRegion({ defaultValue, onConfirm }: PickProps) {
  const [cache] = useState<RegionCache>(() => new Map())
  const {
    data: columns = [],
    loading,
    error,
    reload,
    change,
  } = useLoad(() => withNotice(openColumns(defaultValue, cache)))

  function turn(ids: (ParentRegion['id'] | undefined)[]) {
    const level = columns.findIndex(({ chosen }, index) => chosen.id !== ids[index])
    const options = columns[level]?.options ?? []
    const chosen = options.find(({ id }) => id === ids[level])
    if (!chosen) return
    const kept = [...columns.slice(0, level), { chosen, options }]
    void change(async () => (chosen.hasChild ? withNotice(descend(kept, cache)) : kept))
  }

  return (
    <ConfirmBox onConfirm={() => columns.length > 0 && onConfirm(columns.map(({ chosen }) => chosen))}>
      {columns.length === 0 && !loading ? (
        <PickFailure error={error} onRetry={reload} />
      ) : (
        <PickGroup
          optionsGroup={columns.map(({ chosen, options }, level) => ({
            // Below another region stands another wheel.
            key: String(columns[level - 1]?.chosen.id),
            label: `第${level + 1}级地区`,
            value: chosen.id,
            options: options.map(({ id, name }) => ({ label: name, value: id })),
          }))}
          onChange={turn}
        />
      )}
    </ConfirmBox>
  )
}
