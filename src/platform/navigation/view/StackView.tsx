/*
 * Draws the screens of one stack from the bottom up, each in its own layer of a shared group. The
 * stack's options are laid over those from below, and each screen then lays its own over the
 * result.
 */
import {memo, useMemo} from 'react';
import {mergeOptions} from '../state/options';
import {presencesOf} from '../state/presence';
import {isLeaving, type StackNode} from '../state/tree';
import type {ScreenOptions} from '../types';
import {LayerGroup} from './Layer';
import {ScreenView} from './ScreenView';

type Props = {stack: StackNode; below: ScreenOptions};

export const StackView = memo(function StackView({stack, below}: Props) {
  const options = useMemo(() => mergeOptions(below, stack.options), [below, stack.options]);
  // A screen counts as covering once it has stopped moving.
  const presences = presencesOf(
    stack.screens.map(screen => ({isLeaving: isLeaving(screen), covers: !screen.moving})),
  );
  return (
    <LayerGroup>
      {stack.screens.map((screen, index) => (
        <ScreenView
          key={screen.key}
          screen={screen}
          presence={presences[index] ?? 'hidden'}
          below={options}
          isFirst={index === 0}
        />
      ))}
    </LayerGroup>
  );
});
