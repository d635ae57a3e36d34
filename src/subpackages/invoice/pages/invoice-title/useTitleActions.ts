import { InvoiceTitleType } from '@/common/enums/invoice'
import { useAction } from '@/components/hooks/useAction'
import { showDialog } from '@/platform/overlays/dialog'
import { showToast } from '@/platform/overlays/toast'
import type { Answer, Id } from '@/services/client'
import {
  deleteFrontMemberInvoiceTitlesById,
  type InvoiceTitle,
  postFrontMemberInvoiceTitles,
  putFrontMemberInvoiceTitles,
} from '@/services/invoices/invoice'

import { tell, tellFailure } from '../../form/tell'
import { useDelayedReturn } from '../../form/useDelayedReturn'

interface Write {
  send: () => Answer
  /** The one status that means it is done. */
  status: number
  success: string
  failure: string
}

/** Saving and deleting share one lock. Without an id, the title is a new one. */
export function useTitleActions(id?: Id) {
  const returnAfter = useDelayedReturn()
  const { run } = useAction((work: () => Promise<void>) => work())

  async function write({ send, status, success, failure }: Write) {
    try {
      if ((await send()).status !== status) return
    } catch (error) {
      return tellFailure(error, failure)
    }
    showToast({ title: success, duration: 2000 })
    await returnAfter(1000, { isRefresh: true, activeTab: 'TITLE' })
  }

  async function save(title: Omit<InvoiceTitle, 'id'>) {
    if (!title.name) return tell('请填写正确抬头')
    if (title.type === InvoiceTitleType.Company && !title.taxNo) return tell('请填写纳税人识别码')
    await write(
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
    await write({
      send: () => deleteFrontMemberInvoiceTitlesById(id),
      status: 204,
      success: '删除抬头成功',
      failure: '删除失败',
    })
  }

  return { save: (title: Omit<InvoiceTitle, 'id'>) => run(() => save(title)), remove: () => run(remove) }
}
