// Gives each test file a local service of its own, and points the application's settings at it.
import {TestEnvironment} from 'jest-environment-node';
import type {Outside} from './outside';

// The service runs outside Jest's sandbox, as it does beside a real phone.
const {require: requireTypeScript} = require('tsx/cjs/api');
const {startLocalService, savedStore}: typeof import('../../../e2e/support/service') =
  requireTypeScript('../../../e2e/support/service.ts', __filename);

export default class PhoneEnvironment extends TestEnvironment {
  override customExportConditions = ['require', 'react-native'];
  private service?: {close(): Promise<void>};
  private onRejection: (reason: unknown) => void = () => {};
  private readonly hearRejection = (reason: unknown) => this.onRejection(reason);

  override async setup() {
    await super.setup();
    const service = await startLocalService({isForPhone: true});
    const {origin} = service;
    this.service = service;
    Object.assign(this.global.process.env, {
      EXPO_PUBLIC_API_HOST: origin,
      EXPO_PUBLIC_UPLOAD_HOST: `http://localhost:${Number(new URL(origin).port) + 1}`,
      EXPO_PUBLIC_REALTIME_HOST: origin,
      EXPO_PUBLIC_WEB_SITE: origin,
      EXPO_PUBLIC_IMAGE_HOST: origin,
    });
    process.on('unhandledRejection', this.hearRejection);
    this.global.outside = {
      service,
      savedStore,
      fetch,
      AbortController,
      Response,
      setTimeout,
      onUnhandledRejection: listener => {
        this.onRejection = listener;
      },
    } satisfies Outside;
  }

  override async teardown() {
    await this.service?.close();
    process.off('unhandledRejection', this.hearRejection);
    await super.teardown();
  }
}
