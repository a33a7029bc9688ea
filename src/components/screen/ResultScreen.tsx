import { type ReactNode, useRef } from 'react';
import { StyleSheet, type Text, View } from 'react-native';
import { PrimaryButton, type PrimaryButtonProps } from '@/components/buttons/PrimaryButton';
import { FittingPicture } from '@/icons/FittingPicture';
import type { IconName } from '@/icons/IconView';
import { AppText, ms } from '@/theme';
import { FormScreen } from './FormScreen';

interface ResultScreenProps {
  /** Of the header. */
  title: string;
  headline: string;
  message: string;
  picture: IconName;
  buttons: PrimaryButtonProps[];
  hideBack?: boolean;
  /** Details, between the message and the picture. */
  children?: ReactNode;
}

/** Says how something ended, and what comes next. */
export function ResultScreen({
  title,
  headline,
  message,
  picture,
  buttons,
  hideBack,
  children,
}: ResultScreenProps) {
  const start = useRef<Text>(null);
  return (
    <FormScreen
      title={title}
      hideBack={hideBack}
      start={start}
      footer={
        <View style={styles.buttons}>
          {buttons.map((button) => (
            <PrimaryButton key={button.title} {...button} />
          ))}
        </View>
      }
    >
      <AppText ref={start} role="heading" fontFamily="f28w500">
        {headline}
      </AppText>
      <AppText color="gray600" style={styles.message}>
        {message}
      </AppText>
      {children}
      <FittingPicture icon={picture} />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  message: { marginTop: ms(12) },
  buttons: { gap: ms(12) },
});
