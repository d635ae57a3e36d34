import { sleep } from '@/common/pure/promises'
import { modal } from '@/components/overlays/Modal'
import { captureException } from '@/services/errorReporter'
import { $Storage, StorageKey } from '@/store/storage'
import { getColorByTheme } from '@/store/theme'

/** Nothing begins without the question. So its file is asked for until it has come. */
async function loadQuestion(): Promise<typeof import('./PrivacyPermission')> {
  try {
    return await import('./PrivacyPermission')
  } catch (error) {
    captureException(error)
    await sleep(2000)
    return loadQuestion()
  }
}

/** Goes on once the member has accepted the privacy terms. Fails when they finally refuse. */
export async function checkPrivacyPermission() {
  if ((await $Storage.get(StorageKey.PrivacyAccepted, false)) === true) return
  const { PrivacyPermission } = await loadQuestion()

  await new Promise<void>((resolve, reject) => {
    let isDecided = false

    function ask() {
      modal({
        pageRelated: true,
        modalProps: {
          label: '隐私协议提示',
          animation: 'none',
          // The app begins as the launch picture has left off, not with an empty page.
          maskBgColor: getColorByTheme('primary'),
          // Only its buttons close the dialog. When its page goes for good, the next page asks.
          onBack: undefined,
          onMaskClick: undefined,
          onClose: () => isDecided || ask(),
        },
        content: (close) => {
          const end = (settle: () => void) => {
            isDecided = true
            close()
            settle()
          }
          return (
            <PrivacyPermission
              onAccept={() => {
                $Storage.set(StorageKey.PrivacyAccepted, true).catch(captureException)
                end(resolve)
              }}
              onDeny={() => end(() => reject(new Error('privacy check deny')))}
            />
          )
        },
      })
    }
    ask()
  })
}
