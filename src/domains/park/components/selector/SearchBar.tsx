import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { TextField, type TextFieldHandle } from '@/ui/forms/TextField';
import { CustomIcon } from '@/ui/icons/CustomIcon';

/** Delay between the last typed character and the search on the map, in milliseconds. */
const MAP_UPDATE_DELAY_MS = 500;

interface Props {
  /**
   * Delays the search until the guest stops typing, because the map moves after each search. The
   * list of parks needs no delay.
   */
  waits: boolean;
  /** Receives the search text. It is either empty or has at least three characters. */
  onSearch: (query: string) => void;
}

export function SearchBar({ waits, onSearch }: Props) {
  const text = useText();
  const [typed, setTyped] = useState('');
  const field = useRef<TextFieldHandle>(null);
  const search = useRef(onSearch);
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    search.current = onSearch;
  });
  useEffect(() => () => clearTimeout(waiting.current), []);

  const type = (query: string) => {
    setTyped(query);
    clearTimeout(waiting.current);
    const apply = () => {
      if (query.length === 0 || query.length > 2) search.current(query);
    };
    if (waits) waiting.current = setTimeout(apply, MAP_UPDATE_DELAY_MS);
    else apply();
  };
  const clear = () => {
    type('');
    // Moves the focus to the text field, because the pressed button disappears when the field is
    // empty.
    field.current?.focus();
  };

  return (
    <View style={{ flex: 1 }}>
      <TextField
        ref={field}
        isValid
        testID="park-search"
        aria-label={text('app.park.selector.search')}
        placeholder={text('app.park.selector.search')}
        value={typed}
        onChangeText={type}
        autoCorrect={false}
        returnKeyType="search"
        style={{ paddingRight: 48 }}
      />
      <View
        style={{ position: 'absolute', right: 0, top: 0, height: 50, justifyContent: 'center' }}
      >
        {typed ? (
          <TovemaPressable
            testID="clear-search"
            aria-label={text('app.general.delete')}
            onPress={clear}
            style={{ width: 48, height: 50, alignItems: 'center', justifyContent: 'center' }}
          >
            <CustomIcon name="close" color="primary" />
          </TovemaPressable>
        ) : (
          <View style={{ width: 48, alignItems: 'center', pointerEvents: 'none' }}>
            <CustomIcon name="search" color="primary" />
          </View>
        )}
      </View>
    </View>
  );
}
