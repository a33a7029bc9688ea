import type { ReactNode } from 'react';
import { FormScreen } from '@/components/screen/FormScreen';
import { FittingPicture } from '@/icons/FittingPicture';
import type { IconName } from '@/icons/IconView';
import { AppText } from '@/theme';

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
    <FormScreen title={title} hideBack footer={children}>
      <AppText color="gray600">{description}</AppText>
      <FittingPicture icon={illustration} />
    </FormScreen>
  );
}
