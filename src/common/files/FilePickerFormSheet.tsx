import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { List } from '@/design-system/components/List'
import { ListItem } from '@/design-system/components/ListItem'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { Camera } from './Camera'
import { DocumentPicker } from './DocumentPicker'
import { ImageLibrary } from './ImageLibrary'
import type { PickedFile } from './PickedFile'

/** Where a file can come from. Without one the sheet stays open, so that the player can try another way. */
export function FilePickerFormSheet() {
  const { t } = useTranslation()
  const { onPickedFile } = useParams('FilePickerFormSheet')
  const { close } = useOwnScreen()

  function handOver(file: PickedFile) {
    onPickedFile(file)
    close()
  }

  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none">
      <List>
        <Camera
          onPickedFile={handOver}
          render={({ onSubmit }) => (
            <Source icon={IconSource.Camera} title={t('common.filePicker.takePhoto')} onPress={onSubmit} />
          )}
        />
        <ImageLibrary
          onPickedFile={handOver}
          render={({ launchImageLibrary }) => (
            <Source
              icon={IconSource.ImageGallery}
              title={t('common.filePicker.browseImageGallery')}
              onPress={launchImageLibrary}
            />
          )}
        />
        <DocumentPicker
          onPickedFile={handOver}
          render={({ launchDocumentPicker }) => (
            <Source
              icon={IconSource.FolderOpen}
              title={t('common.filePicker.browseFiles')}
              onPress={launchDocumentPicker}
            />
          )}
        />
      </List>
    </FormSheetScrollView>
  )
}

const Source = ({ icon, title, onPress }: { icon: IconSource; title: string; onPress: () => unknown }) => (
  <ListItem role="button" onPress={() => onPress()}>
    <ListItem.IconSvg source={icon} />
    <ListItem.Content title={title} />
  </ListItem>
)
