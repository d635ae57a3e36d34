import { Text, View } from 'react-native'

import { IDCardTypeEnum } from '@/common/enums/member'
import { createLook } from '@/components/look'
import { ColumnPicker } from '@/components/pickers/ColumnPicker'
import { Image } from '@/components/pictures/Image'
import type { Certification } from '@/services/payment/paymentAuthorization'
import { getImageUrlByGlobal } from '@/store/theme'

import { ClearInputContent } from './ClearInputContent'

export const availableIdCardTypes = [IDCardTypeEnum.Identity]

const labels: Partial<Record<IDCardTypeEnum, string>> = {
  [IDCardTypeEnum.Identity]: '身份证',
  [IDCardTypeEnum.Passport]: '护照',
  [IDCardTypeEnum.HKCard]: '港澳通行证',
}

const labelOf = (type: IDCardTypeEnum) => labels[type] ?? '无效证件'

interface Props {
  certification: Certification
  /** What is on record cannot be changed here. */
  isLocked: boolean
  onChange: (change: Partial<Certification>) => void
}

export function CertificationRows({ certification, isLocked, onChange }: Props) {
  const look = useLook()
  const { name, idCardType, identificationNumber } = certification
  return (
    <>
      <View style={look.row}>
        <Text style={look.label}>姓名</Text>
        <ClearInputContent
          label="姓名"
          placeholder="请输入本人姓名"
          maxlength={20}
          value={name}
          disabled={isLocked}
          onChange={(text) => onChange({ name: text })}
        />
      </View>
      <View style={look.row}>
        <ColumnPicker
          title="证件类型"
          options={availableIdCardTypes.map((value) => ({ value, label: labelOf(value) }))}
          value={idCardType}
          disabled={isLocked}
          onChange={(type) => onChange({ idCardType: type })}
        >
          <View style={look.type}>
            <Text style={look.label}>{labelOf(idCardType)}</Text>
            {!isLocked && (
              <Image source={getImageUrlByGlobal('payment_arrow_down_icon.png')} style={look.arrow} />
            )}
          </View>
        </ColumnPicker>
        <ClearInputContent
          label="证件号"
          placeholder="请输入本人证件号"
          maxlength={18}
          value={identificationNumber}
          disabled={isLocked}
          onChange={(text) => onChange({ identificationNumber: text.toUpperCase() })}
        />
      </View>
      {!availableIdCardTypes.includes(idCardType) && (
        <Text style={look.notice}>非有效证件类型，请持有效身份证件去会员服务中心办理</Text>
      )}
    </>
  )
}

const useLook = createLook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 104,
    borderBottomWidth: 1,
    borderColor: '#e3e3e3',
  },
  type: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { fontSize: 28, color: '#111' },
  arrow: { width: 32, height: 32 },
  notice: { marginTop: 20, fontSize: 24, color: '#ff3b30' },
})
