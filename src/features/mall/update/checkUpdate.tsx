import { isIOS } from '@/common/pure/platforms'
import { modal } from '@/components/overlays/Modal'
import { openTrustedLink } from '@/platform/link'
import { syncHotUpdate } from '@/platform/partners/hotUpdate'
import { captureException } from '@/services/errorReporter'
import { type AppVersion, getAppVersion } from '@/services/mall/setting'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { $Storage } from '@/store/storage'

/** The new version starts like a new installation. */
async function download({ iosDownloadUrl, androidDownloadUrl }: AppVersion) {
  await $Storage.clear().catch(captureException)
  await openTrustedLink(isIOS() ? iosDownloadUrl : androidDownloadUrl).catch(requestErrorHandler)
}

/** Offers a new version of the app, if there is one. True when the member takes it. */
async function checkForceUpdate() {
  const version = await getAppVersion().then(
    ({ data }) => data,
    () => undefined,
  )
  if (!version?.forceUpdate) return false
  const { ForceUpdatePanel } = await import('./ForceUpdatePanel')
  return new Promise<boolean>((resolve) =>
    modal({
      // Only its buttons close the panel, and "确定" leaves it: the member comes back to it from the download.
      modalProps: { label: '发现新版本', onBack: undefined, onMaskClick: undefined },
      content: (close) => (
        <ForceUpdatePanel
          description={version.description}
          isForce={!!version.isForce}
          onConfirm={() => {
            void download(version)
            resolve(true)
          }}
          onCancel={() => {
            close()
            resolve(false)
          }}
        />
      ),
    }),
  )
}

/** Looks for a new version of the app, or else for new scripts of this one. */
export async function checkUpdate() {
  if (!(await checkForceUpdate())) await syncHotUpdate()
}
