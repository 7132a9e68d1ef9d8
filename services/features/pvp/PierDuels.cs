/*
 * Keeps the ladder as a list of numbers in the player's record, where the index plus 1 is the
 * place. CatchUp walks through the hours passed, paying a prize on each new game date and
 * receiving visitors; Challenge plays a duel for the player. Both send bouts through Settle, which
 * changes places. Join must have put the player on the ladder before either.
 */
namespace Korvane.Services;

public sealed class DuelRecord : ContestRecord
{
    /// <summary>Empty until the player's first duel: then the townsfolk stand by their rank.</summary>
    public List<int> Ladder { get; set; } = [];

    public DateOnly PaidOn { get; set; }
}

public sealed partial class Player
{
    public DuelRecord Duels { get; init; } = new();
}

public sealed partial class Today
{
    public int DuelsPlayed { get; set; }
    public int DuelsBought { get; set; }
}

/// <summary>A ladder: whoever beats somebody above them changes places with them.</summary>
sealed class PierDuels(Player player, DateTimeOffset now) : Contest(player, now, player.Duels, GameMode.pvp_attack, GameMode.pvp_defense)
{
    const int TriesADay = 5;
    const int HoursBetweenVisits = 6;
    const int VisitorsReach = 3;

    static readonly int[] ByRank = [.. Townsfolk.People.OrderByDescending(person => person.Rank).Select(person => person.Number)];

    /// <summary>
    /// Before the first duel this is a copy, so the shared ByRank stays intact; afterwards it is
    /// the live ladder.
    /// </summary>
    public override List<int> Order => Record.Ladder is [] ? [.. ByRank] : Record.Ladder;

    /// <summary>
    /// Two bought and four played leave 5 + 2 - 4 = 3.
    /// </summary>
    public PvpOverview Tries => new()
    {
        remaining_challenge_count = TriesADay + Player.Today.DuelsBought - Player.Today.DuelsPlayed,
        recovered_challenge_count = Player.Today.DuelsBought,
    };

    DuelRecord Record => Player.Duels;

    /// <summary>For a player who has a game behind them: a place by their rank, and a day in which they had visitors.</summary>
    public void Backdate()
    {
        // Behind everybody of equal or higher rank: twelve of them make place 13.
        Join(place: 1 + Townsfolk.People.Count(person => person.Rank >= Player.Rank));
        // Must follow Join, which sets this to Now; a day back makes the next CatchUp play that
        // day's visits.
        Record.CaughtUpTo = Now.AddDays(-1);
    }

    public PierDuels CatchUp()
    {
        foreach (var hour in TakeHoursPassed())
        {
            // Paid before the hour's visitor is received, so the prize goes by the place held
            // until then. PaidOn keeps later hours of the same date from paying again.
            if (hour.GameDate > Record.PaidOn)
                PayPlace(hour);
            if (hour.Hour % HoursBetweenVisits == 0)
                Receive(hour);
        }
        return this;
    }

    public Bout Challenge(int rivalNumber, Ledger ledger, Random dice)
    {
        if (Tries.remaining_challenge_count < 1)
            throw new Refusal(ErrorCodes.UsedUp, "No duels are left today.");
        // The first duel starts from the last place, behind all the townsfolk.
        if (Record.Ladder is [])
            Join(place: ByRank.Length + 1);
        Player.Today.DuelsPlayed++;
        var bout = Settle(Play(rivalNumber, isAway: true, Now, dice));
        PayForShow(ledger, bout.IsWin);
        return bout;
    }

    void Join(int place)
    {
        (Record.Ladder, Record.CaughtUpTo, Record.PaidOn) = ([.. ByRank], Now, Now.GameDate);
        Record.Ladder.Insert(place - 1, Own);
        Record.SyncedAt ??= JustNow;
    }

    /// <summary>Somebody from just below calls on the Home Cast, and two others have it out between them.</summary>
    void Receive(DateTimeOffset hour)
    {
        var (dice, ladder) = (DiceAt(hour), Record.Ladder);
        // In last place there is nobody below, and so no visit. The bout is dated up to 49 minutes
        // before the hour.
        if (ladder.Skip(PlaceOf(Own)).Take(VisitorsReach).ToArray() is [_, ..] below)
            Settle(Play(dice.Pick(below), isAway: false, hour.AddMinutes(-dice.Next(50)), dice));
        // Stops one short of the end, so that upper + 1 exists.
        var upper = dice.Next(ladder.Count - 1);
        var (host, visitor) = (ladder[upper], ladder[upper + 1]);
        // With 0 to 3 added, a visitor can win from up to two ranks below.
        if (host != Own && visitor != Own && Townsfolk.People[visitor - 1].Rank + dice.Next(4) > Townsfolk.People[host - 1].Rank)
            ladder.Reverse(upper, 2);
    }

    Bout Settle(Bout bout)
    {
        var (own, other) = (PlaceOf(Own), PlaceOf(bout.RivalNumber));
        // Places change only when the lower one wins: an away win from 8 over 5 gains 3, a home
        // loss from 5 to 7 gains -2.
        if (bout.IsAway ? bout.IsWin && other < own : !bout.IsWin && own < other)
            (Record.Ladder[own - 1], Record.Ladder[other - 1], bout.PlacesGained) = (bout.RivalNumber, Own, own - other);
        return bout;
    }

    void PayPlace(DateTimeOffset at)
    {
        Record.PaidOn = at.GameDate;
        var place = PlaceOf(Own);
        // Where periods overlap, the highest Priority counts.
        var schedule = Tables.PvpRankingRewardSchedule.Where(row => row.IsWithinPeriod(at)).MaxBy(row => row.Priority);
        PostPrize(Tables.PvpRankingRewardGroup.Where(group => group.ScheduleId == schedule?.Id), place,
            new($"Pier Duels: your prize for place {place}.", $"腕くらべ{place}位のごほうびです。"));
    }
}
