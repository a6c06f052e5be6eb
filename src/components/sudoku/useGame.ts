// One game after the other: it makes or resumes the puzzle, counts wrong moves, and keeps the snapshot.
import {useEffect, useRef, useState} from 'react';
import {AppState} from 'react-native';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {showAlert} from '@/platform/alert';
import type {SudokuBoard} from './cells';
import type {Game, PlayEvents} from './play';
import {blankedSolution, makePuzzle} from './puzzles';
import {loadGame, removeSolvedGame, saveNewGame, saveProgress} from './snapshot';

const MOST_ERRORS = 3;

/**
 * The third wrong move still gets the warning, and the fourth is told that the game is lost. The
 * alert itself ends nothing: a new game starts only with its second button.
 */
function tellWrongMove(count: number, onNewGame: () => void) {
  showAlert({
    title: 'Chọn số này là chưa chính xác',
    message:
      count <= MOST_ERRORS
        ? `Chọn sai ${count} lần, mẹ sẽ thua nếu chọn sai hơn 3 lần`
        : 'Mẹ đã thua trò chơi vì chọn sai hơn 3 lần',
    buttons: [
      {text: 'Đã rõ', style: 'cancel'},
      {text: 'Ván mới', onPress: onNewGame},
    ],
  });
}

export function useGame(gameId: string, level: number) {
  const [game, setGame] = useState<Game & PlayEvents & {save: () => void}>();
  const nextPuzzle = useRef<SudokuBoard>(undefined);

  // The error count and the playing flag live in this closure, so each game has its own. Saving
  // passes on the very array handed out as `solve`.
  const begin = useLatestCallback(({puzzle, solve}: Game, errorsSoFar: number) => {
    let error = errorsSoFar;
    let isPlaying = false;
    function save() {
      // Before onInit there is nothing to keep, and after onFinish a save would bring back entries
      // that were just removed.
      if (isPlaying) saveProgress(solve, error);
    }
    setGame({
      puzzle,
      solve,
      save,
      onInit() {
        isPlaying = true;
      },
      onMove: save,
      onErrorMove() {
        error += 1;
        save();
        tellWrongMove(error, onCreate);
      },
      onFinish() {
        isPlaying = false;
        removeSolvedGame();
      },
    });
  });

  const onCreate: () => void = useLatestCallback(() => {
    const base = nextPuzzle.current ?? makePuzzle();
    // A puzzle made in advance serves one game only.
    nextPuzzle.current = undefined;
    const puzzle = blankedSolution(base, level);
    saveNewGame({gameId, level, puzzle}, base);
    begin({puzzle, solve: [...puzzle]}, 0);
  });

  useEffect(() => {
    // The stored game may arrive after the screen has gone or the id has changed. Going on then
    // could store a new game over the running one.
    let isShown = true;
    loadGame(gameId).then(saved => {
      if (!isShown) return;
      if (saved) begin(saved, saved.error);
      else onCreate();
    });
    return () => {
      isShown = false;
    };
  }, [gameId, begin, onCreate]);

  useEffect(() => {
    const listener = AppState.addEventListener('change', state => {
      if (state === 'active') return;
      game?.save();
      // Nobody waits now, so the next game's puzzle is made in advance.
      nextPuzzle.current ??= makePuzzle();
    });
    // The listener is renewed with each game, because it saves the game it was made with.
    return () => listener.remove();
  }, [game]);

  return game;
}
