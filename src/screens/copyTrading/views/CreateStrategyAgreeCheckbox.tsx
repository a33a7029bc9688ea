import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';

interface CreateStrategyAgreeCheckboxProps {
  store: { isAgree: boolean; setAgree: (isAgree: boolean) => void };
}

const linkMarks = /\[([^\]]*)\]\([^)]*\)/g;

/** The customer agrees to the terms of copy trading; the words lead to them. */
export const CreateStrategyAgreeCheckbox = observer(function CreateStrategyAgreeCheckbox({
  store,
}: CreateStrategyAgreeCheckboxProps) {
  const t = useAppTranslation();
  const text = t('agreeWithTerms');
  const toggle = () => store.setAgree(!store.isAgree);
  return (
    // The words can be pressed like the box, which stands beside them for the links in them.
    <AppTouchable hasOwnButton onPress={toggle} style={styles.row}>
      <AppTouchable
        accessibilityLabel={text.replace(linkMarks, '$1')}
        accessibilityRole="checkbox"
        aria-checked={store.isAgree}
        hitSlop={ms(8)}
        onPress={toggle}
      >
        <IconView icon={store.isAgree ? 'ic_checkbox_checked_1' : 'ic_checkbox_unchecked_1'} />
      </AppTouchable>
      <AppMarkdownText
        fontFamily="f16w400"
        linkColor="brandDark"
        style={styles.text}
        text={text}
        textAlign="auto"
      />
    </AppTouchable>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(8), minHeight: ms(44) },
  text: { flexShrink: 1 },
});
