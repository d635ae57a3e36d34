import { PageType } from '@/common/enums/page'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { Sensors } from '@/session/tracking/analytics'
import { type NoteListClickType, SensorsEvent } from '@/session/tracking/analyticsVocabulary'

/** `tabName` and `plate` are those of the list that shows; only the brand tab has a plate, its floor. */
export function useFeedTracking(pageType: PageType | undefined, tabName: string, plate: string) {
  const { name } = usePageQuery()
  const sources: Partial<Record<PageType, string>> = { [PageType.Home]: '首页', [PageType.Topic]: name ?? '' }
  const source = pageType && (sources[pageType] ?? pageType)
  return {
    trackList: (chosenTab: string, chosenPlate: string) =>
      Sensors.track(SensorsEvent.NoteViewList, {
        label_name: chosenTab,
        note_click_source: source,
        plate_name: chosenPlate,
      }),
    trackTap: (note: { noteId: Id; title?: string | null }, clickType: NoteListClickType, noteLabel = '无') =>
      Sensors.track(SensorsEvent.NoteViewListClick, {
        note_id: note.noteId,
        note_name: note.title ?? '',
        label_name: tabName,
        note_click_source: source,
        plate_name: plate,
        click_type: clickType,
        note_label: noteLabel,
      }),
  }
}
