import { act, fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'

import { getStructuresById } from '@/services/mall/structure'
import { openPage } from '@/store/testing/openPage'

import { articleIds } from '../invoiceArticles'
import { useExplanations } from './useExplanations'

jest.mock('@/components/richText/RichTextPlus', () => ({ RichTextPlus: 'Markup' }))
jest.mock('@/services/mall/structure')
jest.mock('@/services/errorReporter')

function Form() {
  const { explain, sheet } = useExplanations(['instruction', 'taxNo'])
  return (
    <>
      <Text onPress={() => explain('instruction')}>须知</Text>
      <Text onPress={() => explain('taxNo')}>税号</Text>
      {sheet}
    </>
  )
}

test('an explanation shows although the other one is missing', async () => {
  jest.mocked(getStructuresById).mockImplementation(async (id) => {
    if (id === articleIds.taxNo) throw new Error('no record')
    return { data: { sections: [{ contentOrText: '开票后不可退回' }] } } as never
  })
  await openPage('/subpackages/invoice/pages/invoice-apply/index', Form)
  await act(async () => void fireEvent.press(screen.getByText('须知')))
  expect(screen.UNSAFE_getByProps({ nodes: '开票后不可退回' })).toBeTruthy()
  await act(async () => void fireEvent.press(screen.getByText('税号')))
  expect(screen.getByText('重新加载')).toBeTruthy()
})
