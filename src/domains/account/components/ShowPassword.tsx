import { useText } from '@/i18n/texts';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface Props {
  isHidden: boolean;
  onChange: (isHidden: boolean) => void;
}

/** Shows or hides the text of a password field. Render it inside the field. */
export function ShowPassword({ isHidden, onChange }: Props) {
  const { space } = useTheme();
  const text = useText();
  return (
    <TovemaPressable
      role="switch"
      aria-checked={!isHidden}
      aria-label={text('app.login.showPassword')}
      hitSlop={4}
      onPress={() => onChange(!isHidden)}
      style={{ position: 'absolute', right: space.m, top: 6, padding: 4 }}
    >
      <CustomIcon name={isHidden ? 'visible' : 'hidden'} size="xl" color="gray" />
    </TovemaPressable>
  );
}
