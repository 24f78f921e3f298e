import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { IOT_DEVICES } from '@/app/config/categories';
import { navigateAction } from '@/app/navigation/navigationActions';
import { AppActions } from '@/app/store/actions/AppActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { AliasHintPopup } from '@/screens/shared/AliasHintPopup';
import { aliasField, keptOfAlias } from '@/screens/shared/profile/aliasField';
import { cacheProfileAction } from '@/services/account/profile/profileActions';
import { mixin, Toast } from '@/ui';
import { isSmallWindow } from '@/ui/theme/scale';
import { SignUpProgress } from '../SignUpProgress';
import { StagePage } from '../../StagePage';
import { UnderlineTextInput } from '../../UnderlineTextInput';
import { nameFault } from './nameFault';

export function Name() {
  const dispatch = useDispatch<AppDispatch>();
  const isForScale = useSelector((state: RootState) => state.local.deviceCategory === IOT_DEVICES);
  const profile = useSelector((state: RootState) => state.cache.profile);
  const [firstName, setFirstName] = useState(profile.firstName);
  const [lastName, setLastName] = useState(profile.lastName);
  const [pseudonym, setPseudonym] = useState('');
  const [hasHint, setHint] = useState(false);
  const [first, last] = i18n.t('typeName');

  const goOn = () => {
    const fault = nameFault({ firstName, lastName, pseudonym: isForScale ? pseudonym : undefined });
    if (fault) {
      Toast.show(i18n.t(fault));
      return;
    }
    if (isForScale) dispatch(AppActions.tarvelExtraProfile({ pseudonym }));
    dispatch(cacheProfileAction({ firstName, lastName }));
    dispatch(navigateAction('Avatar'));
  };

  return (
    <StagePage
      icon="user1"
      hasFields
      isCovered={hasHint}
      progress={<SignUpProgress at="Name" />}
      onOK={goOn}
    >
      <View style={styles.fields}>
        {hasHint && (
          <View style={styles.hint}>
            <AliasHintPopup modalWidth={zoom(225)} modalHeight="auto" />
          </View>
        )}
        {/* What is typed keeps its blanks until it is taken over: a name may have two words. */}
        <UnderlineTextInput
          placeholder={first}
          defaultValue={firstName}
          onChangeText={(text) => setFirstName(text.trim())}
          autoCapitalize="words"
          autoComplete="given-name"
        />
        <UnderlineTextInput
          placeholder={last}
          defaultValue={lastName}
          onChangeText={(text) => setLastName(text.trim())}
          autoCapitalize="words"
          autoComplete="family-name"
        />
        {isForScale && (
          <UnderlineTextInput
            placeholder={i18n.t('pseudoPlaceholder')}
            value={pseudonym}
            onChangeText={(text) => setPseudonym(keptOfAlias(text))}
            {...aliasField()}
            autoCorrect={false}
            onFocus={() => setHint(true)}
            onBlur={() => setHint(false)}
          />
        )}
      </View>
    </StagePage>
  );
}

const { zoom } = mixin;
const gap = zoom(14);
const styles = StyleSheet.create({
  fields: { gap },
  // It moves nothing: the finger is still on the field when it comes. A low window has no room above the names.
  hint: {
    position: 'absolute',
    zIndex: 1,
    left: 0,
    right: 0,
    bottom: isSmallWindow ? zoom(46) + gap : '100%',
    marginBottom: isSmallWindow ? 0 : gap,
  },
});
