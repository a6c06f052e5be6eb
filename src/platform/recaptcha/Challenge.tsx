// The page of the challenge, or that it could not be opened.
import {useEffect, useState} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {ChallengePage} from './ChallengePage';
import type {ChallengePageProps} from './types';

/** In milliseconds. A frame can't tell an error page from the challenge, so a silent page has failed. */
const PATIENCE = 15_000;

export function Challenge({address, onMessage}: ChallengePageProps) {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  useEffect(() => {
    if (state !== 'loading') return;
    const timer = setTimeout(() => setState('failed'), PATIENCE);
    return () => clearTimeout(timer);
  }, [state]);

  if (state === 'failed') {
    return (
      <View style={styles.failure}>
        <Text style={styles.text}>Chưa mở được trang này</Text>
        <Pressable role="button" onPress={() => setState('loading')} style={styles.retry}>
          <Text style={styles.retryText}>Thử lại</Text>
        </Pressable>
      </View>
    );
  }
  return (
    <ChallengePage
      address={address}
      onMessage={text => {
        setState('ready');
        onMessage(text);
      }}
    />
  );
}

const styles = StyleSheet.create({
  failure: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  text: {fontFamily: 'Roboto-Regular', fontSize: 16, color: '#172B4D'},
  retry: {height: 48, paddingHorizontal: 24, justifyContent: 'center'},
  retryText: {fontFamily: 'Roboto-Medium', fontSize: 16, color: '#D93A6C'},
});
