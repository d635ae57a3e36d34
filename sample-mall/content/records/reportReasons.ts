const numbered = (first: number, ...names: string[]) =>
  names.map((name, index) => ({ id: first + index, name }))

export const reportReasons = {
  TIP_OFF_NOTE_CONTENT: numbered(101, '虚假或夸大宣传', '抄袭搬运', '低俗内容', '违法违规', '其他问题'),
  TIP_OFF_NOTE_COMMENT: numbered(111, '辱骂攻击', '垃圾广告', '与笔记无关', '泄露隐私', '其他问题'),
  TIP_OFF_NOTE_USER: numbered(121, '冒充他人', '骚扰', '头像或昵称违规', '涉嫌诈骗', '其他问题'),
}
