/*
 * Draws a question mark that shows `message` in a help sheet. The title serves twice: it heads the
 * sheet and goes into the label that screen readers read for the icon.
 */
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { iconLabel } from '@/components/headers/iconLabel';
import { showHelp } from '@/components/sheets/showHelp';
import { IconView } from '@/icons/IconView';
import { appTheme } from '@/theme';

interface HintButtonProps {
  title?: string;
  message: string;
  /**
   * Left to the caller, as the room around the button differs from row to row.
   */
  hitSlop: number;
}

/** Explains the choice beside it in a sheet. */
export function HintButton({ title, message, hitSlop }: HintButtonProps) {
  return (
    <AppTouchable
      accessibilityLabel={iconLabel('ic_question_mark_circle', title)}
      accessibilityRole="button"
      hitSlop={hitSlop}
      onPress={() => showHelp({ title, message })}
    >
      <IconView icon="ic_question_mark_circle" color={appTheme.colors.gray500} />
    </AppTouchable>
  );
}
