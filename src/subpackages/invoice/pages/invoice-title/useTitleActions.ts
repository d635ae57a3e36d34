import { InvoiceTitleType } from '@/common/enums/invoice'
import { useAction } from '@/components/hooks/useAction'
import { showDialog } from '@/platform/overlays/dialog'
import type { Id } from '@/services/client'
import {
  deleteFrontMemberInvoiceTitlesById,
  getMemberInvoiceTitlesMine,
  type InvoiceTitle,
  postFrontMemberInvoiceTitles,
  putFrontMemberInvoiceTitles,
} from '@/services/invoices/invoice'
import { addOnce } from '@/session/addOnce'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { tell } from '../../form/tell'
import { useReturn } from '../../form/useReturn'

interface Write {
  send: () => Promise<{ status: number }>
  /** The one status that means it is done. */
  status: number
  success: string
  failure: string
}

type NewTitle = Omit<InvoiceTitle, 'id'>

const addTitle = (title: NewTitle) =>
  addOnce<{ status: number }>(
    title,
    () => postFrontMemberInvoiceTitles(title),
    async () => {
      const isSame = ({ type, name, taxNo }: InvoiceTitle) =>
        type === title.type && name === title.name && (taxNo || '') === (title.taxNo || '')
      return (await getMemberInvoiceTitlesMine()).data.some(isSame) ? { status: 201 } : undefined
    },
  )

/** Saving and deleting share one lock. Without an id, the title is a new one. */
export function useTitleActions(id?: Id) {
  const returnAfter = useReturn()
  const { run, running } = useAction((work: () => unknown) => work())

  async function write({ send, status, success, failure }: Write) {
    try {
      if ((await send()).status !== status) return
    } catch (error) {
      return requestErrorHandler(error, failure, tell)
    }
    return returnAfter({ title: success, duration: 2000 }, 1000, { isRefresh: true, activeTab: 'TITLE' })
  }

  async function save(title: NewTitle) {
    if (!title.name) return tell('请填写正确抬头')
    if (title.type === InvoiceTitleType.Company && !title.taxNo) return tell('请填写纳税人识别码')
    return write(
      id
        ? {
            send: () => putFrontMemberInvoiceTitles({ ...title, id }),
            status: 200,
            success: '修改成功',
            failure: '修改失败',
          }
        : {
            send: () => addTitle(title),
            status: 201,
            success: '添加成功',
            failure: '添加失败',
          },
    )
  }

  async function remove() {
    const { confirm } = await showDialog({
      title: '删除抬头',
      content: '确定删除该发票抬头？',
      confirmText: '删除',
    })
    if (!confirm || !id) return
    return write({
      send: () => deleteFrontMemberInvoiceTitlesById(id),
      status: 204,
      success: '删除抬头成功',
      failure: '删除失败',
    })
  }

  return {
    save: (title: NewTitle) => run(() => save(title)),
    remove: () => run(remove),
    isSending: running,
  }
}
