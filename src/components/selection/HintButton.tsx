import { AppTouchable } from '@/components/buttons/AppTouchable';
import { iconLabel } from '@/components/headers/iconLabel';
import { HelpBottomSheet2 } from '@/components/sheets/HelpBottomSheet2';
import { emitter } from '@/core/navigation/emitter';
import { IconView } from '@/icons/IconView';
import { translate } from '@/localization/i18n';
import { appTheme } from '@/theme';

interface HintButtonProps {
  title?: string;
  message: string;
  hitSlop: number;
}

/** Explains the choice beside it in a sheet. */
export function HintButton({ title, message, hitSlop }: HintButtonProps) {
  const showHint = () =>
    emitter.emit('showBottomSheet', {
      view: (
        <HelpBottomSheet2
          buttons={[{ title: translate('sharedOkay') }]}
          message={message}
          title={title}
        />
      ),
      enablePanDownToClose: true,
    });

  return (
    <AppTouchable
      accessibilityLabel={iconLabel('ic_question_mark_circle', title)}
      accessibilityRole="button"
      hitSlop={hitSlop}
      onPress={showHint}
    >
      <IconView icon="ic_question_mark_circle" color={appTheme.colors.gray500} />
    </AppTouchable>
  );
}
