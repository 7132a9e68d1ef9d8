/*
 * Decides which song an actor sings and carries it out. ChooseSong picks one or returns null, upon
 * which the actor strikes instead; Sing takes the SP, and Perform lets the song reach its targets
 * beat by beat. Actors that fall meanwhile queue their last words, which go through Perform too,
 * but only once the song is over.
 */
namespace Korvane.Services.Battles;

public sealed partial class Fight
{
    const double LastWordStrength = 0.35;

    readonly Queue<(Actor Actor, Song Song)> lastWords = [];

    /// <summary>
    /// Places 1 and 2 may sing from the first turn, 3 and 4 from the second, 5 and 6 from the third; who comes from the Wings, at once.
    /// An actor takes turns with its songs, and skips those that it can't pay or that would be wasted.
    /// </summary>
    Song? ChooseSong(Actor actor)
    {
        // Place counts from 0: places 2 and 3 give 1, which holds them back in turn 1 and frees
        // them in turn 2.
        if (actor.Find(StateFamily.Mum) is not null || actor.BeganInFront && actor.Place / 2 >= turn)
            return null;
        var songs = actor.Fighter.Songs;
        // Begins at NextSong and goes once round: with three songs and NextSong 2, the order is 2,
        // 0, 1. NextSong may equal the number of songs, which the remainder turns into 0. Without
        // songs the loop does not run.
        foreach (var index in Enumerable.Range(actor.NextSong, songs.Length).Select(index => index % songs.Length))
        {
            if (actor.Sp < actor.CostOf(songs[index]) || !IsWorthSinging(actor, songs[index]))
                continue;
            actor.NextSong = index + 1;
            return songs[index];
        }
        return null;
    }

    bool IsWorthSinging(Actor actor, Song song)
    {
        // The singer stands and is among the friends, so the average has something to work on.
        // Breath needs three friends below 70 SP, so a Front of two never gets such a song.
        var (friends, kind) = (Front(actor.Side), song.Kind);
        return song.Category switch
        {
            BattleSkillCategoryType.hp_recover when kind.Target == SongTarget.Neediest => friends.Any(friend => friend.Health < 0.6),
            BattleSkillCategoryType.hp_recover => friends.Average(friend => friend.Health) < 0.75,
            BattleSkillCategoryType.buff when kind.Breath > 0 => friends.Count(friend => friend.Sp < 70) > 2,
            BattleSkillCategoryType.buff => MostLackTheState(friends),
            BattleSkillCategoryType.debuff => MostLackTheState(Facing(actor)),
            _ => true,
        };

        // Half is already too many: with 2 of 5 the song is sung, with 3 of 6 it is not.
        bool MostLackTheState(List<Actor> side) =>
            side.Count(other => other.States.Exists(state => state.Kind.Id == kind.StateId)) * 2 < side.Count;
    }

    void Sing(Actor actor, Song song)
    {
        log.Begin(BattleActionType.use_skill, actor);
        var opening = log.Add(BattleActionEffectType.use_skill, actor);
        actor.Sp -= actor.CostOf(song);
        (opening.skill_id, opening.after_sp) = (song.Id, actor.Sp);
        Perform(actor, song, song.Strength);
        SingLastWords();
    }

    /// <summary>A last word belongs to the action that caused it, and may itself cause another.</summary>
    void SingLastWords()
    {
        while (BothStand && lastWords.TryDequeue(out var word))
        {
            log.Add(BattleActionEffectType.use_dead_unit_skill, word.Actor).skill_id = word.Song.Id;
            Perform(word.Actor, word.Song, LastWordStrength);
        }
        // Words are left over when a Front is empty. FillGaps may fill it again, and they would
        // then sound after some later action.
        lastWords.Clear();
    }

    void Perform(Actor actor, Song song, double strength)
    {
        var kind = song.Kind;
        List<Actor> reached = [];
        // A song without hits still needs one beat to find its targets.
        for (var beat = 0; beat < Math.Max(1, kind.Hits); beat++)
        {
            log.Wait(LogWriter.Beat);
            // Chosen anew for each beat, so the fallen are left out and random targets may change.
            // Only those of the last beat get the effects below.
            reached = Reach(actor, kind);
            if (kind.Hits > 0)
                Drain(actor, reached.Sum(target => Hit(actor, target, kind.Power * strength, kind)));
        }
        if (kind is { Hits: > 0, StateId: not 0 })
            log.Wait(LogWriter.Afterglow);
        foreach (var target in reached.Where(target => target.Stands))
        {
            Heal(target, target.Stats.max_hp * kind.Heal * strength);
            // The singer gets no SP from its own song.
            GiveBreath(target, target == actor ? 0 : kind.Breath);
            if (kind.Clears)
                ClearBadStates(target);
            if (kind.StateId != 0)
                GiveState(actor, target, BattleNumbers.States[kind.StateId], kind.Chance);
        }
        log.Wait(LogWriter.SongTail);
    }

    /// <summary>
    /// Two prefers targets without the song's state: the sort is stable and puts them first, while
    /// the shuffle decides among equals.
    /// </summary>
    List<Actor> Reach(Actor actor, SongKind kind) => [.. kind.Target switch
    {
        SongTarget.Opposite => Opposite(actor).Take(1),
        SongTarget.Weakest => Facing(actor).OrderBy(other => other.Hp).Take(1),
        SongTarget.Random => Shuffled(Facing(actor)).Take(1),
        SongTarget.Two => Shuffled(Facing(actor)).OrderBy(other => other.States.Exists(state => state.Kind.Id == kind.StateId)).Take(2),
        SongTarget.All => Facing(actor),
        SongTarget.Neediest => Front(actor.Side).OrderBy(friend => friend.Health).Take(1),
        _ => Front(actor.Side),
    }];

    IEnumerable<Actor> Shuffled(List<Actor> side) => side.OrderBy(_ => dice.Next());
}
