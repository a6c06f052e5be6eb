// Toasts that several screens of the area show.
export const SOMETHING_FAILED = 'Đã xảy ra lỗi, vui lòng thử lại sau!';
export const CART_HAS_CHANGED = 'Giỏ hàng vừa được cập nhật, mẹ xem lại trước khi đặt hàng nhé';
export const COUPON_REFUSED = 'Không thể sử dụng mã khuyến mại!';
export const COUPON_STAYS = 'Xóa coupon thất bại';
