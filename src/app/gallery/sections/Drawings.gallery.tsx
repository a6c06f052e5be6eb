/*
 * Shows the drawn parts of the theme by walking through the tables of glyphs, icons and
 * animations, so a new entry there appears here without further work. Two more samples show how
 * ages are worded and how an accordion opens and closes.
 */
import {Pressable, StyleSheet, Text, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {FontIcon} from '@/components/elements/FontIcon';
import {TimeAgo} from '@/components/elements/TimeAgo';
import {VectorAnimation} from '@/components/elements/VectorAnimation';
import {useAccordion} from '@/components/hooks/useAccordion';
import {Colors, Typography} from '@/theme';
import {Animations} from '@/theme/animations';
import {icomoon} from '@/theme/glyphs.generated';
import {Icon, IconAssets} from '@/theme/IconAssets';
import type {GlyphName} from '@/theme/iconFont';
import {Row} from '../Row';
import type {Section} from '../section';

function Accordion() {
  // The hook measures the answer through animatedRef and styles the clipping box around it. The
  // answer is positioned absolutely, so it keeps its full height even while the box is closed.
  const {animatedRef, animatedHeightStyle, setHeight} = useAccordion(true);
  return (
    <View>
      <Pressable role="button" onPress={setHeight}>
        <Text style={Typography['14b']}>Bé mấy tháng thì ăn dặm?</Text>
      </Pressable>
      <Animated.View style={[styles.clip, animatedHeightStyle]}>
        <Animated.View ref={animatedRef} style={styles.answer}>
          <Text style={Typography['14r']}>
            Khi bé tròn sáu tháng, ngồi vững khi được đỡ và tỏ ra thích thú với đồ ăn.
          </Text>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

/**
 * In seconds and read once on loading, so the sample ages grow while the page stays open.
 */
const now = Date.now() / 1000;

export const Drawings: Section = {
  // Object.keys gives plain strings, hence the cast back to glyph names.
  FontIcon: () => (
    <Row>
      {Object.keys(icomoon).map(name => (
        <FontIcon key={name} name={name as GlyphName} color={Colors.ink400} />
      ))}
    </Row>
  ),
  IconAssets: () => (
    <Row>
      {Object.entries(IconAssets).map(([key, source]) => (
        <Icon key={key} source={source} fill={Colors.ink400} />
      ))}
    </Row>
  ),
  Animations: () => (
    <Row>
      {Object.entries(Animations).map(([key, source]) => (
        <VectorAnimation key={key} source={source} style={styles.animation} />
      ))}
    </Row>
  ),
  // Ages in seconds, from small to large: 5 seconds, 5 minutes, 2 hours, 2 days, about 11.6 days
  // and about 463 days.
  TimeAgo: () => (
    <Row>
      {[5, 300, 7200, 172_800, 1_000_000, 40_000_000].map(age => (
        <TimeAgo key={age} date={now - age} style={Typography['12r']} />
      ))}
    </Row>
  ),
  useAccordion: Accordion,
};

/**
 * An absolute child does not take its parent's width by itself; with 100% the text wraps at the
 * edge of the box. The clip hides whatever exceeds the animated height.
 */
const styles = StyleSheet.create({
  animation: {width: 76, height: 76, backgroundColor: Colors.ink100},
  clip: {overflow: 'hidden'},
  answer: {position: 'absolute', width: '100%'},
});
