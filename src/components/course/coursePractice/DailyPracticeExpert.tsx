/*
 * Draws the expert card of a practice course, from the trial notice and heading down to a single
 * button. The course type and the selected day shape the prompt, while the enrolment decides what
 * the button offers: users with full access go to the question editor's page, others to the
 * purchase lead. The experts' record supplies the texts and the row, and is also passed to either
 * button action.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import type {CourseExpert, CourseExperts} from '@/api/courses/records';
import type {PracticeDay} from '@/api/practice/records';
import {ActionButton} from '@/components/elements/ActionButton';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {COURSE_TYPE} from '@/config/constants/courses';
import {pushToUserProfile} from '@/navigation/pushes';
import {Colors, Typography} from '@/theme';
import {formatNumberInSingleLetterNotation} from '@/utils/numbers';
import {atMost, Dimens, scale} from '@/utils/scaling';
import {ExpertAvatar, ExpertRow} from './ExpertRow';
import {type Enrolment, handlePushToPostPage, handleSubmitLead} from './expertAction';
import {blockStyles} from './look';
import {hasFullAccess} from './rules';
import {SubViewTrial} from './SubViewTrial';

/**
 * The Enrolment fields are gathered by the rest pattern and passed on to handleSubmitLead as one
 * object. A new display prop must be destructured by name, or it ends up in that object too.
 */
type DailyPracticeExpertProps = Enrolment & {
  infoExperts?: CourseExperts | null;
  courseType?: number;
  /** The selected day. */
  currentDateInfo?: PracticeDay;
  showButton?: boolean;
  /**
   * Comes last in the style array, so it overrides the card's own values. Since memo compares
   * props by identity, a style object built on each render of the parent makes the card render
   * again.
   */
  style?: StyleProp<ViewStyle>;
};

/** The experts of a practice course, and the way to ask them. */
export const DailyPracticeExpert = memo(function DailyPracticeExpert({
  infoExperts: experts,
  courseType,
  currentDateInfo,
  showButton = true,
  style,
  ...enrolment
}: DailyPracticeExpertProps) {
  if (!experts) return null;
  // Chooses both the button's title and its action, so the two can't disagree.
  const mayAsk = hasFullAccess(enrolment.courseStatus);
  // The discussion count below uses a ternary because `0 && …` would yield the number 0, which
  // React Native can't render outside a Text.
  return (
    <View style={[blockStyles.card, styles.card, style]}>
      <SubViewTrial numberOfDayLeft={enrolment.numberOfDayLeft} />
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {experts.title}
        </Text>
        <Prompt courseType={courseType} day={currentDateInfo} />
      </View>
      <ExpertRow experts={experts.lectures} gap={16} inset={16} renderExpert={renderExpert} />
      {experts.numberDiscuss ? (
        <View style={styles.chip}>
          <FontIcon name="ic-chat" size={12} color={Colors.ink400} />
          <Text style={styles.chipText}>
            {`${formatNumberInSingleLetterNotation(experts.numberDiscuss)} người đã hỏi`}
          </Text>
        </View>
      ) : null}
      {showButton && (
        <ActionButton
          title={mayAsk ? 'ĐẶT CÂU HỎI - CHUYÊN GIA TRẢ LỜI' : 'MUA NGAY ĐỂ TIẾP TỤC TRẢI NGHIỆM'}
          enabledColor="#FFEBF2"
          onPress={() =>
            mayAsk ? handlePushToPostPage(experts) : handleSubmitLead(experts, enrolment)
          }
          style={styles.button}
          textStyle={styles.buttonText}
        />
      )}
    </View>
  );
});

/**
 * A pregnancy course names the week, so week 12 reads "tuần 12?" and a missing week reads "tuần
 * 0?". An early childhood course uses the day's title instead, and other course types get no
 * prompt.
 */
function Prompt({courseType, day}: {courseType?: number; day?: PracticeDay}) {
  const isPregnancy = courseType === COURSE_TYPE.pregnancyPractice;
  if (!isPregnancy && courseType !== COURSE_TYPE.earlyChildhood) return null;
  return (
    <Text style={styles.prompt}>
      {isPregnancy ? 'Thắc mắc băn khoăn tại ' : 'Thắc mắc băn khoăn khi con được '}
      <Text style={Typography['14m']}>
        {isPregnancy ? `tuần ${day?.queryParam?.week ?? 0}?` : `${day?.title ?? ''}?`}
      </Text>
      {' Để lại câu hỏi ngay để được chuyên gia giải đáp'}
    </Text>
  );
}

/**
 * Stands outside the component and uses none of its props, so ExpertRow receives the same function
 * on each render.
 */
const renderExpert = (expert: CourseExpert) => (
  <TapArea onPress={() => pushToUserProfile({id: expert.id ?? 0})} style={styles.expert}>
    <ExpertAvatar expert={expert} size={scale(50)} />
    {expert.label ? <Text style={styles.label}>{expert.label}</Text> : null}
    <Text style={styles.name}>{expert.name}</Text>
  </TapArea>
);

/**
 * With a Dimens.width of 380 an expert cell is (380 - 80) / 3 = 100 wide, so three cells and the
 * two gaps of 16 between them take 332. In buttonText, fontSize has to follow the spread, or the
 * size from Typography would replace atMost(14).
 */
const styles = StyleSheet.create({
  card: {paddingBottom: 16},
  texts: {padding: 16, gap: 4},
  title: {...Typography['14b'], color: Colors.ink900},
  prompt: {...Typography['14r'], color: Colors.ink900},
  expert: {
    width: (Dimens.width - 80) / 3,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: Colors.ink50,
    borderRadius: 12,
  },
  label: {...Typography['10b'], textAlign: 'center', color: '#A5ADBB'},
  name: {...Typography['12m'], textAlign: 'center', color: Colors.ink900},
  chip: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: 12,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: Colors.gray6,
  },
  chipText: {...Typography['12r'], color: Colors.ink400},
  button: {width: 'auto', marginTop: 12, marginHorizontal: 16, paddingHorizontal: 8},
  buttonText: {...Typography['14b'], fontSize: atMost(14), color: Colors.primaryB300},
});
