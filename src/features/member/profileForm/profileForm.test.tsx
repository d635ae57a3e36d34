import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { OverlayHost } from '@/platform/overlays/overlay'
import { getRegionsById } from '@/services/mall/region'
import { getMemberRandomNickname } from '@/services/member/passport'
import { store } from '@/store/store'

import { AccountInfo } from './accountInfo'
import type { Field, FormValues } from './field'
import { findRealInput } from './fieldInputMap'
import { FieldInputs } from './FieldInputs'
import { descend, openColumns } from './inputs/regionColumns'
import { ProfileForm } from './ProfileForm'
import { Resource } from './Resource'
import { useProfileForm } from './useProfileForm'
import { validate } from './validate'

jest.mock('@/services/mall/region')
jest.mock('@/services/member/passport')
jest.mock('@/services/errorReporter')
jest.mock('@/session/mall/availableSubsites', () => ({
  getAvailableSubsites: async () => [],
  getAvailableClosestSubsite: async () => undefined,
}))
jest.mock('@/components/pickers/PickGroup', () => ({ PickGroup: () => null }))

const field = (name: string) => Resource.getField('AccountInfo', name)

test('a form changes only its own copies of the fields', () => {
  Resource.getFields('AccountInfo', 'completeInfo')[4]?.validations?.push('required')
  expect(field('idCard').validations).toEqual(['idCard'])
  expect(() => Resource.getFields('AccountInfo', 'x')).toThrow('业务不存在:AccountInfo[x]')
  expect(() => Resource.getField('Other', 'name')).toThrow('资源不存在:Other')
  expect(() => field('x')).toThrow('字段不存在:AccountInfo[x]')
})

test('every field has an input, the name goes before the type, and a field without one spoils no other', () => {
  expect(AccountInfo.fields.filter(({ name }) => !findRealInput(field(name)))).toEqual([])
  expect(findRealInput(field('idCard'))).toBe('FieldInputIdCard')
  render(
    <Provider store={store}>
      <FieldInputs
        fields={[{ ...field('hobbies'), isArray: false }, field('name')]}
        data={{ name: '林夏' }}
      />
    </Provider>,
  )
  expect(screen.getByText('匹配不到输入组件: AccountInfo[hobbies]')).toBeTruthy()
  expect(screen.getByDisplayValue('林夏')).toBeTruthy()
})

test.each([
  ['name', '  ', '请输入姓名'],
  ['name', '林', '姓名应为2到20个字'],
  ['subsite', undefined, '请选择门店'],
  ['idCard', '', ''],
  ['idCard', '110 105 19491231 002x', ''],
  ['idCard', '110105194912310021', '请输入正确的证件号码'],
  ['idCard', '1101051949', '请输入正确的证件号码'],
])('%s %j: %j', async (name, value, message) => {
  expect(await validate(field(name), { [name]: value }, 'onChange')).toBe(message)
})

test('a refused nickname complains until it is another one', async () => {
  const nickName = field('nickName')
  const { result } = renderHook(() => useProfileForm({ fields: [nickName], values: { nickName: '林夏' } }))
  await act(async () => result.current.refuse('网络异常'))
  expect(result.current.isValid).toBe(true)
  act(() => result.current.refuse('该昵称已被使用'))
  await act(async () => result.current.change(nickName, '林夏', { trigger: 'onBlur' }))
  expect(result.current).toMatchObject({ isValid: false, messages: { nickName: '该昵称已被使用' } })
  await act(async () => result.current.change(nickName, '小满', { trigger: 'onChange' }))
  expect(result.current).toMatchObject({ isValid: true, messages: { nickName: '' } })
})

describe('on the screen', () => {
  function Form(options: { fields: Field[]; values?: FormValues }) {
    const form = useProfileForm(options)
    return <ProfileForm form={form} onSubmit={() => {}} onIncomplete={form.validateAll} />
  }
  const wait = () => act(() => jest.advanceTimersByTimeAsync(2000))
  async function show(fields: Field[], values?: FormValues) {
    render(
      <Provider store={store}>
        <Form fields={fields} values={values} />
        <OverlayHost />
      </Provider>,
    )
    await wait()
  }
  async function tap(name: string | RegExp) {
    fireEvent.press(screen.getByRole('button', { name }))
    await wait()
  }
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  test('a choice counts at "确认" only, and starts on the default', async () => {
    await show([{ ...field('gender'), defaultValue: 'WOMAN' }])
    await tap(/^性别/)
    await tap('取消')
    expect(screen.queryByText('请选择性别')).toBeNull()
    await tap('确定')
    expect(screen.getByText('请选择性别')).toBeTruthy()
    await tap(/^性别/)
    await tap('确认')
    expect(screen.getByLabelText('性别：女')).toBeTruthy()
    expect(screen.queryByText('请选择性别')).toBeNull()
  })

  test('a picker without options keeps the value, and a read-only field opens none', async () => {
    const subsite = { id: 2, subsiteName: '滨江' } as FormValues['subsite']
    await show([field('subsite'), { ...field('gender'), readOnly: true }], { subsite, gender: undefined })
    await tap(/^性别/)
    expect(screen.queryByText('确认')).toBeNull()
    await tap(/^选择门店/)
    expect(screen.getByRole('heading', { name: '选择门店' })).toBeTruthy()
    expect(screen.getByText('重新加载')).toBeTruthy()
    expect(screen.getByLabelText('选择门店：滨江')).toBeTruthy()
  })

  test('an identity number is grouped anew at once, but after a correction inside it only once that is done', async () => {
    await show([field('idCard')], { idType: 'IDENTITY' })
    const input = screen.getByLabelText('证件号码')
    const steps: [typed: string, shown: string][] = [
      ['1101051949', '110 105 1949'],
      ['110 1051949', '110 1051949'],
      ['110 10519491231', '110 105 19491231'],
      ['110 1205 19491231', '110 1205 19491231'],
    ]
    for (const [typed, shown] of steps) {
      fireEvent.changeText(input, typed)
      expect(screen.getByDisplayValue(shown)).toBeTruthy()
    }
    fireEvent(input, 'blur')
    expect(screen.getByDisplayValue('110 120 51949123 1')).toBeTruthy()
  })

  test('a proposed nickname does not replace what was typed meanwhile, which complains at once', async () => {
    let answer: (value: never) => void = () => {}
    jest.mocked(getMemberRandomNickname).mockReturnValue(new Promise((resolve) => (answer = resolve)))
    await show([field('nickName')])
    fireEvent.changeText(screen.getByLabelText('昵称'), '满')
    answer({ data: { randomNickname: '枫友' } } as never)
    await wait()
    expect(screen.getByDisplayValue('满')).toBeTruthy()
    expect(screen.getByText('昵称应为2到20个字')).toBeTruthy()
  })
})

describe('regions', () => {
  const region = (id: number) => ({ id, name: String(id), hasChild: id < 100 })
  const chosen = async (columns: ReturnType<typeof descend>) =>
    (await columns).map((column) => column.chosen.id)
  const serve = (failing?: number) =>
    jest.mocked(getRegionsById).mockImplementation(async (id) => {
      if (id === failing) throw new Error('away')
      return { data: [1, 2].map((child) => region(Number(id) * 10 + child)) } as never
    })

  test.each([
    ['a fresh picker goes down to the last level', [], undefined, [1, 11, 111]],
    ['a stored path is not continued', [2, 22], undefined, [2, 22]],
    ['a level that fails leaves those above it', [], 11, [1, 11]],
    ['a stored path that fails gives way to the first regions', [2, 22], 2, [1, 11, 111]],
  ])('%s', async (_, path, failing, ids) => {
    serve(failing)
    expect(await chosen(openColumns(path.map(region), new Map()))).toEqual(ids)
  })
})
