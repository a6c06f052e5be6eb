// What happens in each week of a pregnancy, from its first days until forty-two weeks are complete.

/** The baby's length in centimetres and weight in grams, a thing of its size, its news, and advice. */
type Week = [height: number, weight: number, icon: string, baby: string, mother: string];

// biome-ignore format: one week a line
const WEEKS: Week[] = [
  [0, 0, 'bouquet', 'Hành trình chín tháng mười ngày bắt đầu từ đây.', 'Bố mẹ cùng đi khám sức khoẻ và xem lại các mũi tiêm phòng trước khi mang thai.'],
  [0, 0, 'cherry-blossom', 'Tuổi thai được tính từ ngày đầu của kỳ kinh cuối, nên tuần này bé chưa xuất hiện.', 'Mẹ bắt đầu uống 400 mcg axit folic mỗi ngày và tránh rượu bia, khói thuốc.'],
  [0, 0, 'two-hearts', 'Trứng chín và rụng vào cuối tuần này, sẵn sàng cho một cuộc gặp gỡ.', 'Ngủ đủ giấc, ăn đủ bữa và hỏi bác sĩ trước khi dùng bất kỳ loại thuốc nào.'],
  [0, 0, 'sparkles', 'Trứng đã thụ tinh, vừa phân chia vừa di chuyển về tử cung.', 'Mẹ chưa thấy gì khác lạ. Hãy sinh hoạt như thể mình đã mang thai.'],
  [0.1, 0, 'seedling', 'Phôi nhỏ như hạt vừng đã làm tổ, nhau thai bắt đầu hình thành.', 'Nếu trễ kinh, mẹ thử que vào buổi sáng để có kết quả rõ nhất.'],
  [0.2, 0, 'seedling', 'Ống thần kinh, nền móng của não và tuỷ sống, đang thành hình.', 'Mẹ đặt lịch khám đầu tiên để biết thai đã vào tử cung hay chưa.'],
  [0.5, 0, 'sheaf-of-rice', 'Bé dài bằng hạt gạo và trái tim tí hon đã đập những nhịp đầu.', 'Ốm nghén có thể đến. Mẹ chia nhỏ bữa ăn và để sẵn ít bánh quy đầu giường.'],
  [1, 1, 'blueberries', 'Bé bằng quả việt quất, các chồi tay chân đã nhú ra.', 'Uống nước từng ngụm nhỏ. Nôn nhiều đến mức không ăn uống được thì mẹ đi khám.'],
  [1.6, 1, 'beans', 'Bé bằng hạt đậu, ngón tay và mí mắt bắt đầu hiện rõ.', 'Đây là lúc siêu âm nghe tim thai. Mẹ rủ bố đi cùng nhé.'],
  [2.3, 2, 'grapes', 'Bé bằng quả nho và đã biết cử động nhẹ, dù mẹ chưa cảm nhận được.', 'Mệt và buồn ngủ là bình thường. Mẹ chợp mắt 20 phút buổi trưa.'],
  [3.1, 4, 'cherries', 'Các cơ quan quan trọng đã đủ cả. Từ nay bé được gọi là thai nhi.', 'Mẹ hỏi bác sĩ về các xét nghiệm sàng lọc của ba tháng đầu.'],
  [4.1, 7, 'strawberry', 'Bé bằng quả dâu tây, mầm răng và móng tay đang mọc.', 'Ăn chín, uống sôi; tạm xa gỏi, nem chua và trứng lòng đào.'],
  [5.4, 14, 'kiwi-fruit', 'Bé đã biết nắm tay và co các ngón chân.', 'Mẹ đừng lỡ lần siêu âm đo độ mờ da gáy, từ 11 đến hết 13 tuần.'],
  [7.4, 23, 'lemon', 'Bé bằng quả chanh và đã có dấu vân tay của riêng mình.', 'Cơn nghén sắp lui. Mẹ uống sắt và canxi theo đơn, cách nhau hai giờ.'],
  [8.7, 43, 'peach', 'Bé biết nhăn mặt, nheo mắt và có khi mút ngón tay.', 'Ba tháng giữa dễ chịu hơn. Mẹ đi bộ nhẹ 20 đến 30 phút mỗi ngày.'],
  [10.1, 70, 'red-apple', 'Bé bằng quả táo, xương đang cứng dần lên.', 'Lợi dễ chảy máu, mẹ dùng bàn chải mềm và đi khám răng một lần.'],
  [11.6, 100, 'avocado', 'Bé bằng quả bơ, đầu đã ngẩng thẳng hơn.', 'Bụng bắt đầu lộ. Mẹ chọn quần áo rộng và giày đế thấp.'],
  [13, 140, 'pear', 'Lớp mỡ đầu tiên hình thành, dây rốn dày và khoẻ hơn.', 'Mẹ tập nằm nghiêng, kê một chiếc gối giữa hai đầu gối.'],
  [14.2, 190, 'bell-pepper', 'Tai bé đã vào đúng chỗ và bắt đầu nghe được âm thanh.', 'Mỗi tối mẹ trò chuyện hoặc hát cho bé nghe vài phút.'],
  [15.3, 240, 'mango', 'Bé bằng quả xoài, da được phủ một lớp gây bảo vệ.', 'Cảm giác như cá quẫy trong bụng có thể là những lần thai máy đầu tiên.'],
  [25.6, 300, 'banana', 'Nửa chặng đường rồi! Từ nay bé được đo từ đầu đến gót chân.', 'Mẹ hẹn siêu âm hình thái trong khoảng 20 đến 22 tuần.'],
  [26.7, 360, 'carrot', 'Bé nuốt nước ối và nếm được hương vị bữa ăn của mẹ.', 'Ăn đa dạng, thêm rau xanh và uống đủ nước để tránh táo bón.'],
  [27.8, 430, 'roasted-sweet-potato', 'Môi và lông mày đã rõ, bé trông như một em bé thu nhỏ.', 'Mẹ hỏi bác sĩ về lịch tiêm phòng uốn ván.'],
  [28.9, 500, 'cucumber', 'Bé nhận ra giọng mẹ và giật mình trước tiếng động lớn.', 'Chân hơi phù vào cuối ngày thì mẹ kê cao chân khi nghỉ.'],
  [30, 600, 'ear-of-corn', 'Bé dài bằng bắp ngô, phổi đang chia thêm nhiều nhánh nhỏ.', 'Nghiệm pháp đường huyết được làm từ 24 đến 28 tuần.'],
  [34.6, 660, 'broccoli', 'Tóc bé mọc nhiều hơn, làn da bớt nhăn dần.', 'Hay chuột rút về đêm thì mẹ duỗi bắp chân trước khi ngủ.'],
  [35.6, 760, 'leafy-green', 'Bé sắp mở mắt và đang tập những nhịp thở đầu tiên.', 'Đau đầu nhiều, nhìn mờ hoặc phù mặt là dấu hiệu cần đi khám ngay.'],
  [36.6, 875, 'leafy-green', 'Bé có giờ ngủ, giờ thức và thỉnh thoảng nấc cụt.', 'Bố mẹ đăng ký một lớp tiền sản để cùng chuẩn bị.'],
  [37.6, 1005, 'eggplant', 'Bé nặng chừng một cân, đã biết chớp mắt.', 'Mẹ để ý cử động thai mỗi ngày. Bé máy ít hẳn đi thì cần khám ngay.'],
  [38.6, 1150, 'eggplant', 'Cơ bắp khoẻ hơn nên những cú đạp cũng rõ hơn.', 'Ợ nóng thì mẹ ăn ít một và đừng nằm ngay sau bữa ăn.'],
  [39.9, 1320, 'coconut', 'Não bé lớn rất nhanh và có thêm nhiều nếp gấp.', 'Mỗi tuần mẹ ăn hai bữa cá ít thuỷ ngân như cá hồi, cá trích.'],
  [41.1, 1500, 'coconut', 'Bé bằng quả dừa và biết quay đầu theo ánh sáng.', 'Cơn gò tập dượt không đều và dịu đi khi nghỉ. Gò đều, đau tăng thì mẹ đi khám.'],
  [42.4, 1700, 'pineapple', 'Nhiều bé đã quay đầu xuống dưới trong những tuần này.', 'Mẹ siêu âm đánh giá tăng trưởng, nước ối và vị trí nhau thai.'],
  [43.7, 1920, 'pineapple', 'Kháng thể của mẹ đang truyền sang để bảo vệ bé.', 'Mẹ chọn nơi sinh và tìm hiểu thủ tục bảo hiểm.'],
  [45, 2150, 'melon', 'Bé tròn trịa hơn, móng tay đã dài tới đầu ngón.', 'Giặt sẵn quần áo sơ sinh và xếp giỏ đồ đi sinh thôi mẹ.'],
  [46.2, 2380, 'melon', 'Tử cung chật dần nên bé trườn nhiều hơn nhào lộn.', 'Mẹ đọc trước về da kề da và cữ bú đầu tiên.'],
  [47.4, 2620, 'melon', 'Lớp lông tơ rụng dần, phổi gần như đã sẵn sàng.', 'Từ nay mẹ khám mỗi tuần và xét nghiệm liên cầu khuẩn nhóm B.'],
  [48.6, 2860, 'watermelon', 'Bé tập mút, tập nuốt và tụt dần xuống khung chậu.', 'Vỡ ối, ra máu hoặc gò đều năm phút một lần: mẹ vào viện ngay.'],
  [49.8, 3080, 'watermelon', 'Bàn tay bé đã nắm rất chặt, chờ được nắm tay mẹ.', 'Để giấy tờ và giỏ đồ gần cửa, lưu sẵn số gọi xe.'],
  [50.7, 3290, 'watermelon', 'Bé đã đủ lớn và có thể chào đời bất cứ lúc nào.', 'Mẹ tập thở chậm, đi bộ nhẹ và nghỉ ngơi lấy sức.'],
  [51.2, 3460, 'baby-light', 'Ngày dự sinh đến rồi! Rất ít bé ra đời đúng hẹn.', 'Mẹ tiếp tục theo dõi cử động thai và khám đúng lịch.'],
  [51.7, 3600, 'baby-light', 'Bé vẫn nấn ná thêm ít hôm trong bụng mẹ.', 'Bác sĩ sẽ theo dõi tim thai, nước ối và bàn với mẹ về khởi phát chuyển dạ.'],
  [51.8, 3690, 'baby-light', 'Bé đã quá ngày và cần được theo dõi thật sát.', 'Mẹ đến bệnh viện để bác sĩ chọn cách đón bé an toàn nhất.'],
];

/** A week is counted from 1, and its number is also the id of its topic. */
export const pregnancyWeeks = WEEKS.map(([height, weight, icon, baby, mother], index) => ({
  week: index + 1,
  height,
  weight,
  icon,
  baby,
  mother,
}));
