/*
 * Shows a link that opens a chat with the shop. The address is picked at the press from up to
 * three sources, so it goes by whatever has arrived by then.
 */
import {memo, useEffect, useState} from 'react';
import {useFeedCustomerServices} from '@/api/shop/productQueries';
import {fetchRemoteValue} from '@/config/remoteConfig';
import {REMOTE_CONFIG_DEFAULTS} from '@/config/remoteConfigDefaults';
import {openOutside} from '@/navigation/routing/open';
import {settings} from '@/platform/settings';
import {SectionLink} from './SectionLink';
import type {Engaging} from './section';

/**
 * Made once, so the query gets the same object at each render. Its link is also the last resort at
 * the press.
 */
const BUILT_IN = {link: settings.chatLink};

/** Leads to the shop's advisers. The link of the remote configuration holds over the service's. */
export const ChatWithSale = memo(function ChatWithSale({logEngagementEvent}: Engaging) {
  const {data: customerService} = useFeedCustomerServices(BUILT_IN);
  const [configured, setConfigured] = useState<string>();
  // Read once, after mounting. A failed read is ignored, which leaves configured undefined and
  // lets the service's link hold.
  useEffect(() => {
    fetchRemoteValue({key: 'ZaloConnectUR', fallback: REMOTE_CONFIG_DEFAULTS.ZaloConnectUR}).then(
      config => setConfigured(config?.zaloConnectURL),
      () => {},
    );
  }, []);

  function chat() {
    logEngagementEvent('Click chat with Sale');
    // Uses || and not ??, so that an empty link also gives way to the next source.
    openOutside(configured || customerService.link || BUILT_IN.link);
  }

  return <SectionLink title="Cần tư vấn thêm" label="Nhắn tin cho shop" onPress={chat} />;
});
