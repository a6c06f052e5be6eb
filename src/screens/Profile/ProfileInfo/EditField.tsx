// The screen on which one text of the profile is changed.
import {useState} from 'react';
import {Keyboard, StyleSheet, Text, TextInput, type TextInputProps, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {GrowingInput} from '@/components/elements/GrowingInput';
import {useDraft} from '@/components/hooks/useDraft';
import {showToast} from '@/navigation';
import {popScreen} from '@/navigation/popScreen';
import type {AppDispatch} from '@/store';
import {update} from '@/store/profiles/update';
import {bareInput, Colors, Typography} from '@/theme';
import {FormHeader} from '../FormHeader';
import {showNotSaved} from '../showNotSaved';

export type FieldRules = {
  /** The name under which the text is sent. */
  field: 'name' | 'phone' | 'about';
  title: string;
  hint: string;
  input: Pick<TextInputProps, 'maxLength' | 'multiline' | 'inputMode'>;
  /** A text that doesn't look right leaves "Lưu lại" grey, and is sent all the same. */
  looksRight?: (text: string) => boolean;
  /** Makes of the typed text what is sent. */
  plain?: (text: string) => string;
  /** Why a text may not be sent. */
  faultOf?: (text: string) => string | undefined;
  onSaved?: (text: string) => void;
  successMessage: string;
};

type EditFieldProps = {
  componentId: string;
  rules: FieldRules;
  value?: string | null;
  updateSuccess?: (message: string) => void;
};

export function EditField({componentId, rules, value, updateSuccess}: EditFieldProps) {
  const {field, title, hint, input, looksRight = () => true, plain = String} = rules;
  const dispatch = useDispatch<AppDispatch>();
  const saved = value ?? '';
  const draft = useDraft({
    form: `profile ${field}`,
    shape: '',
    blank: saved,
    isFree: text => text === saved,
    isBrief: true,
  });
  const text = draft.content;
  const [isSaving, setIsSaving] = useState(false);
  const isChanged = text !== saved;

  async function save() {
    if (!isChanged || isSaving) return;
    Keyboard.dismiss();
    const trimmed = plain(text.trim());
    const fault = rules.faultOf?.(trimmed);
    if (fault) return showToast({message: fault});
    const onSuccess = () => {
      draft.forget(text);
      rules.onSaved?.(trimmed);
      // The user may have closed the screen already.
      popScreen(componentId);
      updateSuccess?.(rules.successMessage);
    };
    draft.keep();
    setIsSaving(true);
    await dispatch(update({[field]: trimmed}, onSuccess, showNotSaved));
    setIsSaving(false);
  }

  const typing = {
    ...input,
    'aria-label': title,
    autoFocus: true,
    value: text,
    onChangeText: (text: string) => draft.change(() => text),
    // The screen closes once the text is saved, and would take along what is written meanwhile.
    readOnly: isSaving,
  };
  return (
    <View style={styles.screen}>
      <FormHeader
        componentId={componentId}
        title={title}
        isReady={isChanged && looksRight(plain(text))}
        isSaving={isSaving}
        onSave={save}
      />
      <Text style={styles.hint}>{hint}</Text>
      {input.multiline ? (
        <View style={styles.lines}>
          <GrowingInput {...typing} />
          <Text style={styles.left}>{(input.maxLength ?? 0) - text.length}</Text>
        </View>
      ) : (
        <TextInput {...typing} style={styles.line} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.gray6},
  hint: {...Typography['12r'], color: Colors.ink400, textAlign: 'center', padding: 12},
  line: {
    ...Typography['16r'],
    ...bareInput,
    height: 52,
    paddingHorizontal: 16,
    backgroundColor: Colors.white500,
  },
  lines: {gap: 8, padding: 16, backgroundColor: Colors.white500},
  left: {...Typography['12r'], color: Colors.ink400, textAlign: 'right'},
});
