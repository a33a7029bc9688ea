import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { Spinner } from '@/components/loading/Spinner';
import { type IconName, IconView } from '@/icons/IconView';
import { AppText, appTheme, ms, sizes } from '@/theme';

interface AuthSignInButtonProps {
  title: string;
  icon: IconName;
  /** The icon takes the text's colour; providers' marks keep their own. */
  email?: boolean;
  isLoading?: boolean;
  onPress: () => void;
}

/** One way in: a provider's mark at the start and what it does in the middle. */
export function AuthSignInButton({
  title,
  icon,
  email,
  isLoading = false,
  onPress,
}: AuthSignInButtonProps) {
  const { gray400, textPrimary } = appTheme.colors;
  const press = () => {
    if (!isLoading) onPress();
  };
  return (
    <AppTouchable
      accessibilityLabel={title}
      aria-busy={isLoading}
      onPress={press}
      style={[styles.frame, { borderColor: gray400 }]}
    >
      {isLoading ? (
        <Spinner color={textPrimary} />
      ) : (
        <>
          <View style={styles.icon}>
            <IconView icon={icon} size={ms(20)} color={email ? textPrimary : undefined} />
          </View>
          <AppText fontFamily="f16w500" color="textPrimary" numberOfLines={1}>
            {title}
          </AppText>
        </>
      )}
    </AppTouchable>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: sizes.primaryButtonHeight,
    paddingHorizontal: ms(48),
    borderWidth: ms(1),
    borderRadius: sizes.primaryButtonBorderRadius,
  },
  icon: { position: 'absolute', start: ms(16) },
});
