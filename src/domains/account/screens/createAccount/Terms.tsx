import { View } from 'react-native';
import { type MessageId, useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { FormCheckBox } from '@/ui/selection/FormCheckBox';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface Props {
  isAccepted: boolean;
  onChange: (isAccepted: boolean) => void;
}

export function Terms({ isAccepted, onChange }: Props) {
  const text = useText();
  const { space } = useTheme();

  return (
    <>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: space.m }}>
        <TovemaPressable
          role="checkbox"
          aria-checked={isAccepted}
          aria-label={text('app.login.createAccount.agreeTermsPrivacy')}
          hitSlop={10}
          onPress={() => onChange(!isAccepted)}
        >
          <FormCheckBox value={isAccepted} />
        </TovemaPressable>
        <Text size="s" style={{ flex: 1 }}>
          {text('app.login.createAccount.agreeTermsPrivacy')}
        </Text>
      </View>
      <View style={{ flexDirection: 'row', gap: space.m, marginTop: space.l }}>
        <DocumentLink
          label="app.forms.privacy.terms.generalTerms"
          address="app.settings.termsUrl"
        />
        <Text size="s" color="gray">
          |
        </Text>
        <DocumentLink
          label="app.forms.privacy.terms.privacystatement"
          address="app.settings.privacyUrl"
        />
      </View>
    </>
  );
}

function DocumentLink({ label, address }: { label: MessageId; address: MessageId }) {
  const text = useText();
  return (
    <TovemaPressable role="link" hitSlop={14} onPress={() => links.open(text(address))}>
      <Text size="s" color="gray" style={{ textDecorationLine: 'underline' }}>
        {text(label)}
      </Text>
    </TovemaPressable>
  );
}
