import { AppText, ms } from '@/theme';

export function ProfileSectionTitleView({ title }: { title: string }) {
  return (
    <AppText
      accessibilityRole="header"
      fontFamily="f20w500"
      style={{ marginTop: ms(32), marginBottom: ms(8) }}
    >
      {title}
    </AppText>
  );
}
