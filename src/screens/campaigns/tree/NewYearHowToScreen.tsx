import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { GameHeader } from './GameHeader';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    NewYearHowToScreen: undefined;
  }
}

const items: { title: TranslationKey; description: TranslationKey }[] = [
  { title: 'faq_1_title', description: 'faq_1_desc' },
  { title: 'faq_2_title', description: 'faq_2_desc' },
  { title: 'faq_3_title', description: 'faq_3_desc' },
  { title: 'faq_4_title', description: 'faq_4_desc' },
  { title: 'faq_5_title', description: 'faq_5_desc' },
];

interface ExpandableItemProps {
  title: string;
  /** In the markup of styled texts. */
  description: string;
  isInitialExpanded?: boolean;
}

function ExpandableItem({ title, description, isInitialExpanded = false }: ExpandableItemProps) {
  const [isExpanded, setExpanded] = useState(isInitialExpanded);
  const toggle = () => setExpanded(!isExpanded);
  return (
    <AppTouchable hasOwnButton onPress={toggle} style={styles.item}>
      <AppTouchable aria-expanded={isExpanded} onPress={toggle} style={styles.question}>
        <AppText fontFamily="f16w500" numberOfLines={2} style={styles.title}>
          {title}
        </AppText>
        <AppLocalImage icon={isExpanded ? 'ic_minus' : 'ic_plus'} size={ms(24)} />
      </AppTouchable>
      {isExpanded && (
        <AppMarkdownText
          style={styles.answer}
          text={description}
          textAlign="auto"
          textColor="gray600"
        />
      )}
    </AppTouchable>
  );
}

/** Answers what players ask. */
export function NewYearHowToScreen() {
  const t = useAppTranslation();
  return (
    <View style={appTheme.mainMasterLayout}>
      <GameHeader />
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        {items.map(({ title, description }, index) => (
          <ExpandableItem
            key={title}
            description={t(description)}
            isInitialExpanded={index === 0}
            title={t(title)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    gap: ms(12),
    paddingTop: ms(8),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom + ms(16),
  },
  item: {
    gap: ms(12),
    padding: ms(16),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.gray300,
  },
  question: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  title: { flex: 1 },
  answer: { alignSelf: 'stretch' },
});
