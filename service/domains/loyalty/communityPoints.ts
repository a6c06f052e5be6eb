// What the screens of the community points read: the level, the leaderboard, the history, the guide.
import {answer} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {readerOf} from '../../postRecords';
import {avatarOf, figureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {guide, levels} from './data/programme';
import {standingsOf} from './standings';

export const addCommunityPoints: Domain = service => {
  const {api, accounts} = service;
  const standings = standingsOf(service);

  api.get('/api/communityPoints', async request => {
    const {id} = accounts.require(request);
    const origin = originOf(request);
    // The level follows from all points ever earned, while `point` below is what is left after
    // spending, so an exchange lowers the balance but not the level.
    const earned = standings.earnedBy(id);
    // Works because `levels` is sorted by `from`: the last one reached is the current level, and
    // the count reached is the index of the next. With 620 points three are reached, levels[3]
    // starts at 1500, and 880 are missing. At the top there is no next level and the difference is
    // 0.
    const reached = levels.filter(({from}) => from <= earned);
    return answer({
      point: standings.balanceOf(id),
      communityLevel: {
        image: figureUrl(origin, reached.at(-1)?.icon ?? ''),
        pointToNextLevel: (levels[reached.length]?.from ?? earned) - earned,
      },
      levels: levels.map(({name, icon, benefits}) => ({
        name,
        image: figureUrl(origin, icon),
        description: benefits.join('\r\n'),
      })),
    });
  });

  api.get<{Querystring: PageQuery & {type?: string}}>(
    '/api/communityPoints/leaderboard',
    async request => {
      const {id} = accounts.require(request);
      // A period that `periods` doesn't know leads to an empty leaderboard and rank 0, not to an
      // error.
      const period = request.query.type ?? 'total';
      const rows = standings.ranking(period).map(({member, point}) => ({
        id: member.id,
        name: member.name,
        avatar: avatarOf(member, originOf(request)),
        point,
      }));
      // Ranks count from 1, rows from 0. Rank 5 slices 3 to 6 and shows ranks 4, 5 and 6; rank 1
      // slices 0 to 2 and shows two rows. Rank 0 needs the check, or the slice would return the
      // leader as her neighbour.
      const userRank = standings.rankOf(id, period);
      return answer({
        top: pageOf(rows, request.query),
        surroundUser: userRank > 0 ? rows.slice(Math.max(userRank - 2, 0), userRank + 1) : [],
        userRank,
      });
    },
  );

  api.get('/api/communityPoints/fromPosts', async request => {
    const reader = readerOf(service, request);
    const {posts} = standings.historyOf(accounts.require(request).id);
    return answer(
      posts.map(({post, point}) => ({...reader.post(post), communityPointByQuestion: point})),
    );
  });

  api.get('/api/communityPoints/fromAnswers', async request => {
    const reader = readerOf(service, request);
    const {comments} = standings.historyOf(accounts.require(request).id);
    return answer(
      comments.map(({comment, post, point}) => ({
        ...reader.commentWithReplies(comment),
        post: {id: post.id, videos: reader.post(post).videos},
        communityPointByAnswer: point,
      })),
    );
  });

  api.get('/api/communityPoints/guide', async () => answer({guide}));
};
