import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { CloseButton } from '@/components/buttons/CloseButton';
import {
  ChooseUploadTypeSheet,
  type PickedDocument,
} from '@/components/documents/ChooseUploadTypeSheet';
import type { AppSheetHandle } from '@/components/sheets/AppAutoHeightBottomSheet';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { CampaignProps } from './campaign';

interface UploadBlockProps extends CampaignProps {
  screenshot?: PickedDocument;
  onSelect: (screenshot?: PickedDocument) => void;
}

/** Takes the screenshot that proves a task. */
export function UploadBlock({ campaign, screenshot, onSelect }: UploadBlockProps) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  return (
    <View style={[styles.upload, { height: ms(screenshot ? 48 : 72) }]}>
      <AppTouchable onPress={() => sheet.current?.present()} style={styles.choose}>
        <IconView icon={screenshot ? 'ic_file' : 'ic_upload_document'} size={ms(24)} />
        <AppText fontFamily="f14w500" numberOfLines={1} style={styles.shrinks}>
          {screenshot?.name ?? t(campaign.texts.uploadScreenshot)}
        </AppText>
      </AppTouchable>
      {screenshot && (
        <CloseButton isDeleting of={screenshot.name} hitSlop={ms(32)} onPress={() => onSelect()} />
      )}
      <ChooseUploadTypeSheet
        ref={sheet}
        name="uploadProofSheet"
        isForScreenshot
        onPick={onSelect}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  upload: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: ms(16),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: ms(4),
    borderColor: appTheme.colors.primary500,
  },
  choose: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(8),
  },
  shrinks: { flexShrink: 1 },
});
