// The page of the challenge, and below it another try when it seems not to have come.
import {useEffect, useState} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {ChallengePage} from './ChallengePage';
import type {ChallengePageProps} from './types';

/** In milliseconds. A frame can't tell an error page from the challenge, or from one that is slow. */
const PATIENCE = 15_000;

export function Challenge({address, onMessage}: ChallengePageProps) {
  const [attempt, setAttempt] = useState(1);
  const [state, setState] = useState<'loading' | 'late' | 'ready'>('loading');
  useEffect(() => {
    if (state !== 'loading') return;
    const timer = setTimeout(() => setState('late'), PATIENCE);
    return () => clearTimeout(timer);
  }, [state]);

  function retry() {
    setAttempt(attempt + 1);
    setState('loading');
  }

  return (
    <>
      <ChallengePage
        key={attempt}
        address={address}
        onMessage={text => {
          setState('ready');
          onMessage(text);
        }}
      />
      {state === 'late' && (
        <View style={styles.late}>
          <Text style={styles.text}>Chưa mở được trang này</Text>
          <Pressable role="button" onPress={retry} style={styles.retry}>
            <Text style={styles.retryText}>Thử lại</Text>
          </Pressable>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  late: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  text: {fontFamily: 'Roboto-Regular', fontSize: 16, color: '#172B4D'},
  retry: {height: 48, paddingHorizontal: 24, justifyContent: 'center'},
  retryText: {fontFamily: 'Roboto-Medium', fontSize: 16, color: '#D93A6C'},
});
