import type { RefObject } from 'react';
import { ChooseUploadTypeSheet } from '@/components/documents/ChooseUploadTypeSheet';
import type { AppSheetHandle } from '@/components/sheets/AppAutoHeightBottomSheet';

export interface AvatarFile {
  uri: string;
  name: string;
}

interface ProfileAvatarPickerSheetProps {
  ref: RefObject<AppSheetHandle | null>;
  title: string;
  onPick: (file: AvatarFile) => void;
}

export function ProfileAvatarPickerSheet({ onPick, ...sheet }: ProfileAvatarPickerSheetProps) {
  return (
    <ChooseUploadTypeSheet
      {...sheet}
      isForScreenshot
      onPick={({ id, name }) => onPick({ uri: id, name })}
    />
  );
}
