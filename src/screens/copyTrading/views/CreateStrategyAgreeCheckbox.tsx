import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { pressBySpace } from '@/components/selection/pressBySpace';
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
    <View style={styles.row}>
      {/* Below the words: a link can't stand within a checkbox. */}
      <AppTouchable
        accessibilityLabel={text.replace(linkMarks, '$1')}
        accessibilityRole="checkbox"
        aria-checked={store.isAgree}
        onPress={toggle}
        style={StyleSheet.absoluteFill}
        {...pressBySpace(toggle)}
      />
      <IconView
        icon={store.isAgree ? 'ic_checkbox_checked_1' : 'ic_checkbox_unchecked_1'}
        style={styles.untouched}
      />
      <AppMarkdownText
        fontFamily="f16w400"
        linkColor="brandDark"
        style={styles.text}
        text={text}
        textAlign="auto"
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(8), minHeight: ms(44) },
  untouched: { pointerEvents: 'none' },
  text: { flexShrink: 1 },
});
