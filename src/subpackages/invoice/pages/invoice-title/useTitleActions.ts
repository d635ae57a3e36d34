import { InvoiceTitleType } from '@/common/enums/invoice'
import { useAction } from '@/components/hooks/useAction'
import { showDialog } from '@/platform/overlays/dialog'
import type { Answer, Id } from '@/services/client'
import {
  deleteFrontMemberInvoiceTitlesById,
  type InvoiceTitle,
  postFrontMemberInvoiceTitles,
  putFrontMemberInvoiceTitles,
} from '@/services/invoices/invoice'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { tell } from '../../form/tell'
import { useReturn } from '../../form/useReturn'

interface Write {
  send: () => Answer
  /** The one status that means it is done. */
  status: number
  success: string
  failure: string
}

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

  async function save(title: Omit<InvoiceTitle, 'id'>) {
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
            send: () => postFrontMemberInvoiceTitles(title),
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
    save: (title: Omit<InvoiceTitle, 'id'>) => run(() => save(title)),
    remove: () => run(remove),
    isSending: running,
  }
}
