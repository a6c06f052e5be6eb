// The bank account that the user's commission is paid to.
import {useQueryClient} from '@tanstack/react-query';
import {useRef, useState} from 'react';
import {Keyboard, ScrollView, StyleSheet, Text, type TextInput} from 'react-native';
import {keepBankDetails, savedBankDetails, useBanks} from '@/api/profiles/queries';
import type {PayoutBankDetails} from '@/api/profiles/records';
import {updateBankInfo} from '@/api/profiles/requests';
import {listOf} from '@/api/records';
import {ActionButton} from '@/components/elements/ActionButton';
import {FontIcon} from '@/components/elements/FontIcon';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {TapArea} from '@/components/elements/TapArea';
import {useDraft} from '@/components/hooks/useDraft';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {requireLogin, type ScreenProps, showToast} from '@/navigation';
import {useNavigationButtonPressed, useOwnTopBar} from '@/navigation/hooks';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {showNotSaved} from '../showNotSaved';
import {FieldTitle, fieldBox, InputWithTitle} from './InputWithTitle';
import {edited, type PayoutForm, prefilled, withBank} from './payoutForm';

const hideKeyboard = () => Keyboard.dismiss();

export function PaymentInfo({componentId}: ScreenProps<typeof Screens.PaymentInfo>) {
  const client = useQueryClient();
  const query = useBanks();
  const banks = listOf(query.data);
  const [saved] = useState(() => savedBankDetails(client));
  // Until the user touches the form, it follows the list of banks.
  const draft = useDraft<PayoutForm | undefined>({
    form: 'payout',
    shape: {...prefilled([]), bank: {name: ''}},
    blank: undefined,
    isFree: touched => !touched,
    isBrief: true,
  });
  const form = draft.content ?? prefilled(banks, saved);
  const [loadingUpdate, setLoadingUpdate] = useState(false);
  const scroller = useRef<ScrollView>(null);
  const branchInput = useRef<TextInput>(null);
  const nameInput = useRef<TextInput>(null);
  useOwnTopBar('Thông tin thanh toán', componentId);
  useNavigationButtonPressed(hideKeyboard, componentId);

  const chooseBank = () =>
    openBare(Screens.SelectBanks, {
      data: banks,
      oldSelectOptions: form.bank ? [form.bank] : [],
      onSelectOptions: ([bank]) => draft.change(() => withBank(form, bank, saved)),
    });

  const save = () => requireLogin(send);
  async function send() {
    const {bank, accountNumber, accountName, branch, disabled} = form;
    if (disabled || !bank) return showToast({message: 'Vui lòng nhập đủ các trường thông tin'});
    if (loadingUpdate) return;
    hideKeyboard();
    draft.keep();
    setLoadingUpdate(true);
    const answer = await updateBankInfo(bank.id, accountNumber, accountName, branch).catch(
      () => undefined,
    );
    setLoadingUpdate(false);
    if (answer?.status !== 1) return showNotSaved(answer?.msg);
    draft.forget(form);
    showToast({message: 'Cập nhật thông tin thanh toán thành công!'});
    keepBankDetails(client, {bankId: bank.id, accountNumber, accountName, branch});
  }

  const typingOf = (field: Exclude<keyof PayoutBankDetails, 'bankId'>) => ({
    autoCorrect: false,
    readOnly: loadingUpdate,
    value: form[field],
    onChangeText: (text: string) => draft.change(before => edited(before ?? form, field, text)),
  });

  if (query.isLoading) return <ProgressBar />;
  if (!query.data) return <LoadFailed onRetry={query.refetch} />;
  return (
    <ScrollView
      ref={scroller}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.form}
    >
      <Text style={styles.intro}>
        Cập nhật thông tin tài khoản của bạn để được thanh toán hoa hồng vào kỳ đối soát hàng tháng
      </Text>
      <FieldTitle title="Ngân hàng" isRequire />
      <TapArea
        aria-label={form.bank?.name ?? 'Chọn ngân hàng'}
        disabled={loadingUpdate}
        onPress={chooseBank}
        style={styles.box}
      >
        <Text style={[styles.bank, !form.bank && styles.noBank]}>
          {form.bank?.name ?? 'Chọn ngân hàng'}
        </Text>
        <FontIcon name="ic-dropdown" size={16} color={Colors.ink400} />
      </TapArea>
      <InputWithTitle
        {...typingOf('accountNumber')}
        title="Số tài khoản"
        isRequire
        placeholder="Nhập số tài khoản"
        inputMode="numeric"
        enterKeyHint="next"
        onSubmitEditing={() => branchInput.current?.focus()}
      />
      <InputWithTitle
        {...typingOf('branch')}
        ref={branchInput}
        title="Chi nhánh"
        placeholder="Nhập chi nhánh"
        enterKeyHint="next"
        onSubmitEditing={() => nameInput.current?.focus()}
      />
      <InputWithTitle
        {...typingOf('accountName')}
        ref={nameInput}
        title="Tên chủ tài khoản"
        isRequire
        placeholder="Nhập họ và tên"
        onFocus={() => scroller.current?.scrollToEnd({animated: true})}
        onSubmitEditing={save}
      />
      <ActionButton
        title="Hoàn thành"
        disabled={form.disabled}
        loading={loadingUpdate}
        onPress={save}
        textStyle={Typography['16m']}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  form: {padding: 16},
  intro: {...Typography['14r'], color: Colors.ink400},
  box: {...fieldBox, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8},
  bank: {...Typography['16r'], flex: 1, color: Colors.ink900},
  noBank: {color: Colors.ink300},
});
