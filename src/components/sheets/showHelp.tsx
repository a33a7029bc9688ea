import { emitter } from '@/core/navigation/emitter';
import { translate } from '@/localization/i18n';
import { HelpBottomSheet2, type HelpBottomSheet2Props } from './HelpBottomSheet2';

type Help = Omit<HelpBottomSheet2Props, 'buttons' | 'sheetRef'> &
  Partial<Pick<HelpBottomSheet2Props, 'buttons'>>;

/** Explains something in a sheet over the present screen. */
export function showHelp({ buttons = [{ title: translate('sharedOkay') }], ...help }: Help) {
  emitter.emit('showBottomSheet', {
    view: <HelpBottomSheet2 {...help} buttons={buttons} />,
    enablePanDownToClose: true,
  });
}
