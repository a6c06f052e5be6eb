import type {GlyphName} from '@/theme/iconFont';

/** What a screen reader says for a button that shows nothing but a glyph. */
export const glyphMeanings: Partial<Record<GlyphName, string>> = {
  'ic-camera': 'Chụp ảnh',
  'ic-chat': 'Tin nhắn',
  'ic-chevron-left': 'Quay lại',
  'ic-close': 'Đóng',
  'ic-delete': 'Xoá',
  'ic-download': 'Tải xuống',
  'ic-edit': 'Chỉnh sửa',
  'ic-more-sit': 'Tuỳ chọn khác',
  'ic-pause': 'Tạm dừng',
  'ic-picture': 'Chọn ảnh',
  'ic-play': 'Phát',
  'ic-reload': 'Tải lại',
  'ic-search': 'Tìm kiếm',
  'ic-setting': 'Cài đặt',
  'ic-share': 'Chia sẻ',
};
