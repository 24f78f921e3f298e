import { TextInput, View, type TextInputProps } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { themes } from '@/ui';
import { formStyles } from './styles';

/** The field under a long list of names. */
export const SearchField = (props: TextInputProps) => (
  <View style={[formStyles.box, { maxWidth: '100%', height: 44 }]}>
    <TextInput
      accessibilityLabel={i18n.t('search')}
      placeholder={i18n.t('search')}
      placeholderTextColor={themes.color.gray}
      autoCorrect={false}
      returnKeyType="done"
      style={[formStyles.input, { textAlign: 'left' }]}
      {...props}
    />
  </View>
);
