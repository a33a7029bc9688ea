import { IconView } from '@/icons/IconView';
import { appTheme, ms } from '@/theme';

/** Stands on whatever copies its text, and turns into a tick once it has. */
export const CopyIcon = ({ isCopied }: { isCopied: boolean }) => (
  <IconView
    icon={isCopied ? 'ic_check_mark' : 'ic_copy'}
    size={ms(24)}
    color={isCopied ? appTheme.colors.textSuccess : appTheme.colors.brandDark}
  />
);
