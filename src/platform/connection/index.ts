// Tells the reads whether the phone has a connection: they fail at once without one, and are made up
// for when it returns.
import {onlineManager} from '@tanstack/react-query';
import {addNetworkStateListener, getNetworkStateAsync, type NetworkState} from 'expo-network';
import {onReturn} from '../returns';

onlineManager.setEventListener(setOnline => {
  const tell = ({isConnected}: NetworkState) => setOnline(isConnected !== false);
  const ask = () => getNetworkStateAsync().then(tell, () => {});
  ask();
  // Android holds the connection of an application in the background back, and doesn't tell its end.
  const stopAsking = onReturn(ask);
  const changes = addNetworkStateListener(tell);
  return () => {
    stopAsking();
    changes.remove();
  };
});
