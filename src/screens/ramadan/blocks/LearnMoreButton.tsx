import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useBusy } from '@/core/loading/useBusy';
import { useAppNavigation } from '@/core/navigation/navigation';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { ramadanStore } from '../ramadanStore';

/** Leads to the winners, which are there when the screen opens. */
export function LearnMoreButton({ title }: { title: TranslationKey }) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { isBusy, run } = useBusy();
  const open = () =>
    run(async () => {
      await ramadanStore.fetchHallOfFrame();
      // Whoever has gone on meanwhile stays where they are.
      if (navigation.isFocused()) navigation.navigate('RamadanHallOfFrameScreen');
    });
  return (
    <PrimaryButton
      size="small"
      type={title === 'seeDetails' ? 'default' : 'secondary'}
      title={t(title)}
      isLoading={isBusy}
      onPress={open}
    />
  );
}
