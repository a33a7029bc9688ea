import { StyleSheet, View } from 'react-native';
import { BackendPicture } from '@/components/pictures/BackendPicture';
import { IconView } from '@/icons/IconView';
import { AppText, appTheme, ms } from '@/theme';
import type { PickedDocument } from './ChooseUploadTypeSheet';
import { tileStyle } from './tileStyle';
import { UploadedDocumentCloseButton } from './UploadedDocumentCloseButton';

interface DocumentTileProps {
  document: PickedDocument;
  onDelete: () => void;
}

export function DocumentTile({ document, onDelete }: DocumentTileProps) {
  const { id, name, type, isRemote } = document;
  return (
    <View style={[tileStyle(), styles.tile]}>
      {type === 'photo' ? (
        <BackendPicture
          accessibilityLabel={name}
          address={id}
          contentFit="cover"
          style={styles.photo}
        />
      ) : (
        <>
          <IconView icon="ic_document" />
          <AppText fontFamily="f12w400" numberOfLines={3} style={styles.name} textAlign="center">
            {name}
          </AppText>
        </>
      )}
      {!isRemote && <UploadedDocumentCloseButton name={name} onPress={onDelete} />}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { backgroundColor: appTheme.colors.backgroundCard },
  photo: { width: '100%', height: '100%', borderRadius: ms(4) },
  name: { marginTop: ms(4), marginHorizontal: ms(32) },
});
