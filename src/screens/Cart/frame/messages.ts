// Toasts that several screens of the area show.
export const SOMETHING_FAILED = 'Đã xảy ra lỗi, vui lòng thử lại sau!';
export const COUPON_REFUSED = 'Không thể sử dụng mã khuyến mại!';
export const COUPON_STAYS = 'Xóa coupon thất bại';
