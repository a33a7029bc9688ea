import type { ReactNode } from 'react';
import { type IconName, IconView } from '@/icons/IconView';
import { AuthScreen } from '@/screens/auth/views/AuthScreen';
import { AppText, commonStyles, FlexSpace } from '@/theme';

interface PermissionQuestionProps {
  title: string;
  description: string;
  illustration: IconName;
  /** The buttons. */
  children: ReactNode;
}

/** One question a screen: what for, a picture, the answers. */
export function PermissionQuestion({
  title,
  description,
  illustration,
  children,
}: PermissionQuestionProps) {
  return (
    <AuthScreen title={title} hideBack footer={children}>
      <AppText color="gray600">{description}</AppText>
      <FlexSpace />
      <IconView icon={illustration} scale={3} style={commonStyles.selfCenter} />
      <FlexSpace />
    </AuthScreen>
  );
}
