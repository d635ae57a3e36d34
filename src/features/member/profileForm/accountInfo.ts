import type { Declaration } from './field'

/** Everything that a form may ask of a member. */
export const AccountInfo: Declaration = {
  name: 'AccountInfo',
  label: '个人信息',
  fields: [
    {
      name: 'name',
      type: 'text',
      label: '姓名',
      validations: ['range(2,20)', 'required'],
      placeholder: '请输入真实姓名',
    },
    { name: 'gender', type: 'dict', label: '性别', dict: 'MAN_WOMAN', validations: ['required'] },
    { name: 'birthday', type: 'date', label: '生日', validations: ['required'] },
    { name: 'subsite', type: 'oref', label: '选择门店', oref: 'Subsite', validations: ['required'] },
    {
      name: 'nickName',
      type: 'oref',
      label: '昵称',
      oref: 'NickName',
      validations: ['range(2,20)', 'unique', 'required'],
      validateTrigger: ['onChange', 'onBlur'],
    },
    { name: 'shareCode', type: 'text', label: '邀请码', placeholder: '请输入邀请码(选填)' },
    { name: 'carNumber', type: 'text', label: '绑定车牌号' },
    { name: 'idType', type: 'dict', label: '证件类型', dict: 'ID_TYPE' },
    {
      name: 'idCard',
      type: 'text',
      label: '证件号码',
      validations: ['idCard'],
      validateTrigger: ['onChange', 'onBlur'],
    },
    { name: 'region', type: 'oref', label: '地区', oref: 'Region' },
    { name: 'hobbies', type: 'oref', label: '爱好', oref: 'Habit', isArray: true },
    { name: 'marriageStatus', type: 'dict', label: '婚姻状况', dict: 'MARRIAGE_STATUS' },
    { name: 'regSubsiteName', type: 'text', label: '注册门店', placeholder: ' ' },
  ],
  uses: [
    // A registration together with a member card.
    { name: 'openCard', properties: ['name', 'gender', 'birthday', 'subsite', 'nickName', 'shareCode'] },
    // The card of somebody who is registered.
    { name: 'fillInfo', properties: ['name', 'gender', 'birthday', 'subsite', 'region'] },
    {
      name: 'completeInfo',
      properties: [
        'name',
        'gender',
        'birthday',
        'idType',
        'idCard',
        'region',
        'marriageStatus',
        'regSubsiteName',
      ],
    },
  ],
}
