/*
 * Shows controls that ask the user for a choice: a bar of floors, a column picker, a row with a
 * swipe action and a button that opens a map. The bar and the picker share one state, so a choice
 * in either shows in both. The swipe action waits for a dialog before its row closes.
 */
import { useRef, useState } from 'react'
import { Text } from 'react-native'

import { TopNavigationBar } from '@/components/bars/TopNavigationBar'
import { Button } from '@/components/inputs/Button'
import { SwipeAction, type SwipeActionRef } from '@/components/lists/SwipeAction'
import { createLook } from '@/components/look'
import { ColumnPicker } from '@/components/pickers/ColumnPicker'
import { openLocation } from '@/platform/device/map'
import { showDialog } from '@/platform/overlays/dialog'
import { showToast } from '@/platform/overlays/toast'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { Section } from '../Section'

/**
 * Source of both the picker's options and the bar's tabs. The floor itself is the value in each,
 * which lets one state serve them, and the starting `1F` has to be in here.
 */
const floors = ['B1', '1F', '2F', '3F']
const options = floors.map((floor) => ({ label: floor, value: floor }))
const tabs = floors.map((floor) => ({ title: floor, status: floor }))
const place = { latitude: 31.2304, longitude: 121.4737, name: '澜枫广场', address: '人民大道 100 号' }

/**
 * The dialog can end in three ways. When neither `confirm` nor `cancel` is set, it was left by
 * going back. The answer is only reported, and no row is deleted.
 */
async function askToRemove() {
  const { confirm, cancel } = await showDialog({
    content: '删除这一行？',
    confirmColor: '#e02020',
    cancelColor: '#999',
  })
  showToast({ title: confirm ? '点了确定' : cancel ? '点了取消' : '按了返回', mask: true })
}

export function Choices() {
  const look = useLook()
  const [floor, setFloor] = useState('1F')
  const row = useRef<SwipeActionRef>(null)
  const remove = {
    text: '删除',
    style: look.remove,
    // The row closes after the dialog is answered, whatever the answer. The ref may be null by
    // then if the component has gone, hence the `?.`.
    onClick: () => void askToRemove().then(() => row.current?.close()),
  }
  return (
    <Section title="选择与提示">
      <TopNavigationBar tabs={tabs} status={floor} onItemClick={setFloor} />
      <ColumnPicker title="选择楼层" options={options} value={floor} onChange={setFloor}>
        <Text style={look.row}>楼层：{floor}</Text>
      </ColumnPicker>
      <SwipeAction ref={row} actions={{ right: [remove] }}>
        <Text style={look.row}>左滑删除，回答后自动收起</Text>
      </SwipeAction>
      <Button type="default" onClick={() => void openLocation(place).catch(requestErrorHandler)}>
        地图导航
      </Button>
    </Section>
  )
}

const useLook = createLook({
  row: { padding: 28, fontSize: 28, color: '#111', backgroundColor: '#f5f5f5' },
  remove: { backgroundColor: '#e02020' },
})
