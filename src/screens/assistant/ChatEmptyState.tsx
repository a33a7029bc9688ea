/*
 * Greets the user by name and lists suggested questions that can be sent with a tap. Mounting asks
 * `chatsStore` for the questions; the component observes the store, so they appear once they
 * arrive, and until then the list is left out. A tap goes through `requireAiConsent`, which is
 * handed the sending as a callback. When the keyboard opens, the content scrolls to its end.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { currentUserStore } from '@/core/session/currentUserStore';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { delay } from '@/utils/delay';
import { AssistantGreeting } from './AssistantGreeting';
import { requireAiConsent } from './aiConsent';
import { chatsStore } from './ChatsStore';

/**
 * Milliseconds between the report that the keyboard is open and the scrolling.
 */
const keyboardMs = 500;

/** A chat without questions offers some. */
export const ChatEmptyState = observer(function ChatEmptyState() {
  const t = useAppTranslation();
  const area = useRef<ScrollView>(null);
  // Read during rendering, which is what makes `observer` draw again when the list changes. The
  // texts serve as keys below, so they have to differ from one another.
  const { suggestedQuestions } = chatsStore;

  // The empty dependencies ask once per mount; a render caused by the arriving questions does not
  // ask again.
  useEffect(() => {
    chatsStore.fetchSuggestedQuestions();
  }, []);

  async function keepInSight(isKeyboardOpen: boolean) {
    if (!isKeyboardOpen) return;
    // Scrolling at once would aim at the end of a layout that the keyboard has not yet shrunk.
    await delay(keyboardMs);
    // The view may be gone after the wait, and then the ref is null.
    area.current?.scrollToEnd();
  }

  return (
    <View style={appTheme.masterLayout}>
      <ScrollView
        ref={area}
        contentContainerStyle={styles.column}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <AppText color="gray550" textAlign="center">
          {t('ai_chat_empty_description')}
        </AppText>
        <AssistantGreeting />
        <AppText role="heading" fontFamily="f18w500" textAlign="center">
          {t('ai_chat_empty_title', { name: currentUserStore.displayName })}
        </AppText>
        {suggestedQuestions.length > 0 && (
          <View style={styles.questions}>
            {suggestedQuestions.map((question) => (
              <AppTouchable
                key={question}
                onPress={() => requireAiConsent(() => chatsStore.sendMessage(question))}
                style={[styles.question, { backgroundColor: appTheme.colors.azure200 }]}
              >
                <AppText fontFamily="f14w500" style={appTheme.masterLayout}>
                  {question}
                </AppText>
                <IconView icon="ic_arrow_right" />
              </AppTouchable>
            ))}
          </View>
        )}
      </ScrollView>
      <KeyboardSpacer isEnabledView={false} toggleVisible={keepInSight} />
    </View>
  );
});

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    paddingHorizontal: ms(16),
    paddingTop: ms(24),
    paddingBottom: ms(8),
  },
  questions: { alignSelf: 'stretch', gap: ms(8), marginTop: ms(24) },
  question: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(8),
    minHeight: ms(48),
    paddingHorizontal: ms(16),
    paddingVertical: ms(8),
    borderRadius: ms(12),
  },
});
