import { Image } from 'expo-image';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { provideAuthorizationHeaders } from '@/core/api/headers';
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
  // The same record for every drawing: a browser fetches the picture again for a new one.
  const source = useMemo(
    () => ({ uri: id, headers: isRemote ? provideAuthorizationHeaders().headers : undefined }),
    [id, isRemote],
  );
  return (
    <View style={[tileStyle(), styles.tile]}>
      {type === 'photo' ? (
        <Image accessibilityLabel={name} contentFit="cover" source={source} style={styles.photo} />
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
