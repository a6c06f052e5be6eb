import {showAlert} from '../alert';

/** A browser has no store, so a note answers the tap that would have opened the store's prompt. */
export async function requestStoreReview(): Promise<void> {
  showAlert({
    title: 'Đánh giá Vemalo',
    message: 'Mẹ thấy Vemalo hữu ích? Hãy đánh giá ứng dụng trên Google Play hoặc App Store nhé!',
  });
}
