/*
 * Lets the user type a city name and pick from the matches found by Baidu or Google. The hook
 * useCitySearch decides which service to ask, numbers the searches and holds the list; the picker
 * draws it and reports the choice. The session token used for the Google searches is handed over
 * with the chosen city.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';
import { isInChina } from '@/app/store/region';
import { i18n } from '@/i18n/i18n';
import { pickerStyles, SearchField, type EditorProps } from '@/screens/shared/form';
import {
  newSessionToken,
  searchBaidu,
  searchGoogle,
  type ChosenCity,
  type FoundCity,
} from '@/services/places/citySearch';
import { mixin, themes, Touchable } from '@/ui';

/**
 * With googleOnly set the region isn't even looked up, and the answer is false.
 */
const asksBaidu = async (googleOnly: boolean) => !googleOnly && (await isInChina());

/** The list is the answer to the latest text; a search that fails leaves it as it is. */
function useCitySearch(googleOnly: boolean) {
  const [cityList, setCityList] = useState<FoundCity[]>([]);
  const [loading, setLoading] = useState(false);
  const [sessionToken, setSessionToken] = useState('');
  const searches = useRef(0);
  useEffect(() => {
    // A token is fetched only where Google will be asked; where Baidu answers, the state keeps its
    // initial value.
    void asksBaidu(googleOnly).then(
      async (asks) => asks || setSessionToken(await newSessionToken()),
    );
  }, [googleOnly]);

  async function cityInput(text: string): Promise<void> {
    if (!text) return;
    // Numbers each search so that late answers can be told apart. If "Pa" is search 1 and "Par" is
    // search 2, an answer to 1 that arrives after 2 has begun fails the comparison below and is
    // dropped. It leaves the spinner on too, since search 2 is still running.
    const search = (searches.current += 1);
    setLoading(true);
    const found = await ((await asksBaidu(googleOnly))
      ? searchBaidu(text)
      : searchGoogle(text, sessionToken));
    if (search !== searches.current) return;
    // A missing result keeps the former list, but an empty array counts as a result: it replaces
    // the list and brings up the hint.
    if (found) setCityList(found);
    setLoading(false);
  }
  return { cityList, loading, sessionToken, cityInput };
}

interface CitySearchPickerProps extends EditorProps<string, ChosenCity> {
  /** For those that need Google's id of the place, in China too. */
  googleOnly?: boolean;
}

/** Finds cities while their name is typed. */
export function CitySearchPicker(props: CitySearchPickerProps) {
  const { label, onConfirm, closeMenu, googleOnly = false } = props;
  const { cityList, loading, sessionToken, cityInput } = useCitySearch(googleOnly);
  const choose = ({ city, query, placeId }: FoundCity) => {
    // The choice is reported before the menu closes, and carries the token of this picker's
    // session.
    onConfirm({ city, query, placeId, sessionToken });
    closeMenu();
  };
  return (
    <View style={styles.picker}>
      <Text style={pickerStyles.label}>{label}</Text>
      <View style={styles.list}>
        {loading ? (
          <ActivityIndicator color={themes.color.gray} />
        ) : (
          <ScrollView keyboardShouldPersistTaps="handled">
            {cityList.length === 0 && <Text style={styles.hint}>{i18n.t('citySearchHint')}</Text>}
            {cityList.map((found, place) => (
              <Touchable key={place} style={styles.row} onPress={() => choose(found)}>
                <Text numberOfLines={1} style={styles.city}>
                  {/* Singapore has no region. */}
                  {[found.city, found.region].filter(Boolean).join(', ')}
                </Text>
              </Touchable>
            ))}
          </ScrollView>
        )}
      </View>
      <SearchField autoFocus onChangeText={(text) => void cityInput(text)} />
    </View>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  picker: { paddingVertical: zoom(12), gap: zoom(8) },
  list: { height: zoom(176), justifyContent: 'center' },
  row: {
    minHeight: 44,
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#d3d5d9',
  },
  city: { ...mixin.regularFont(16), lineHeight: zoom(20) },
  hint: { ...mixin.regularFont(14, '#6f7680'), lineHeight: zoom(18) },
});
