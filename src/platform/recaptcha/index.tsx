// The challenge that keeps machines from asking for codes. It is a page of the service, which reports
// in JSON texts: `{ready: true}` once it is there, then `{token}`, `{expired: true}` or
// `{cancelled: true}`. The local service's stands in for the vendor's.
import {type Ref, useEffect, useImperativeHandle, useState} from 'react';
import {Modal, Pressable, StyleSheet, Text, View} from 'react-native';
import {host} from '@/platform/navigation';
import {serviceUrl} from '@/platform/serviceLink';
import {Challenge} from './Challenge';

export type RecaptchaHandle = {open(): void};

type Report = {ready?: boolean; token?: string; expired?: boolean};

type RecaptchaProps = {
  ref?: Ref<RecaptchaHandle>;
  siteKey: string;
  /** The site that the key belongs to. */
  baseUrl: string;
  language: string;
  onVerify: (token: string) => void;
  onExpire?: () => void;
};

/** Draws nothing until it is opened. */
export function Recaptcha({ref, siteKey, baseUrl, language, onVerify, onExpire}: RecaptchaProps) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({open: () => setOpen(true)}), []);

  useEffect(() => {
    if (!isOpen) return;
    return host.onBackPressed(() => {
      setOpen(false);
      return true;
    });
  }, [isOpen]);

  function receive(text: string) {
    const {ready, token, expired}: Report = JSON.parse(text);
    if (ready) return;
    close();
    if (token) onVerify(token);
    else if (expired) onExpire?.();
  }

  if (!isOpen) return null;
  const query = new URLSearchParams({siteKey, baseUrl, hl: language});
  return (
    <Modal transparent animationType="fade" onRequestClose={close}>
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <Challenge address={`${serviceUrl('recaptcha')}?${query}`} onMessage={receive} />
          <Pressable role="button" onPress={close} style={styles.close}>
            <Text style={styles.closeText}>Đóng</Text>
          </Pressable>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    padding: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(23,43,77,0.4)',
  },
  card: {
    width: '100%',
    maxWidth: 340,
    height: 300,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  close: {height: 48, alignItems: 'center', justifyContent: 'center'},
  closeText: {fontFamily: 'Roboto-Regular', fontSize: 16, color: '#546E7A'},
});
