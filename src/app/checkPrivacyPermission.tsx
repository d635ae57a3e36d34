import { modal } from '@/components/overlays/Modal'
import { captureException } from '@/services/errorReporter'
import { $Storage, StorageKey } from '@/store/storage'

/** Goes on once the member has accepted the privacy terms. Fails when they finally refuse. */
export async function checkPrivacyPermission() {
  if ((await $Storage.get(StorageKey.PrivacyAccepted, false)) === true) return
  const { PrivacyPermission } = await import('./PrivacyPermission')

  await new Promise<void>((resolve, reject) => {
    let isDecided = false

    function ask() {
      modal({
        pageRelated: true,
        modalProps: {
          label: '隐私协议提示',
          animation: 'none',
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
