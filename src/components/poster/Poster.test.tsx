import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Image } from 'react-native'

import { requestPermission } from '@/platform/device/permissions'
import { captureView } from '@/platform/media/capture'
import { saveToAlbum } from '@/platform/media/files'
import { showDialog } from '@/platform/overlays/dialog'
import { showToast } from '@/platform/overlays/toast'

import { Poster, PosterPicture, type PosterRef } from './Poster'

jest.mock('@/platform/device/permissions')
jest.mock('@/platform/media/capture')
jest.mock('@/platform/media/files')
jest.mock('@/platform/overlays/dialog')
jest.mock('@/platform/overlays/toast')
jest.mock('@/services/errorReporter')

const poster = createRef<PosterRef>()
const picture = (event: 'load' | 'error') => act(async () => fireEvent(screen.UNSAFE_getByType(Image), event))
const save = () => act(async () => void poster.current!.save())

beforeEach(() => {
  jest.clearAllMocks()
  jest.mocked(captureView).mockResolvedValue('poster.png')
  jest.mocked(requestPermission).mockResolvedValue(true)
  render(
    <Poster ref={poster}>
      <PosterPicture src="https://pictures.example/1.png" />
    </Poster>,
  )
})

test('a poster is never saved without its picture, which the next try loads again', async () => {
  await save()
  await picture('error')
  expect(showToast).toHaveBeenLastCalledWith({ title: '保存失败' })
  await save()
  expect(captureView).not.toHaveBeenCalled()
  await picture('load')
  expect(saveToAlbum).toHaveBeenCalledWith('poster.png')
  expect(showToast).toHaveBeenLastCalledWith({ title: '保存成功', icon: 'success' })
})

test('nothing is saved without the album', async () => {
  jest.mocked(requestPermission).mockResolvedValue(false)
  jest.mocked(showDialog).mockResolvedValue({ confirm: true, cancel: false })
  expect(await poster.current!.save()).toBe(false)
  expect(saveToAlbum).not.toHaveBeenCalled()
})
