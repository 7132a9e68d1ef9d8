using Korvane.Services.Battles;

namespace Korvane.Services;

/// <summary>What is saved of the Pier Duels, and of the Twilight Cup alike.</summary>
public abstract class ContestRecord
{
    /// <summary>Unset until the player takes part.</summary>
    public DateTimeOffset CaughtUpTo { get; set; }

    public DateTimeOffset? SyncedAt { get; set; }
    public int[] RivalNumbers { get; set; } = [];

    public List<Bout> Bouts { get; init; } = [];

    public Bout Bout(int id) => Bouts.Find(bout => bout.Id == id) ?? throw new Refusal(ErrorCodes.ShowNotKept, $"There was no bout {id}.");
}

/// <summary>What the two contests do alike: they choose rivals among the townsfolk, fight them, and post prizes.</summary>
abstract class Contest(Player player, DateTimeOffset now, ContestRecord record, GameMode away, GameMode home)
{
    /// <summary>The player's own number among those of the townsfolk.</summary>
    public const int Own = 0;

    protected const int DaysMadeUpFor = 14;

    const int TurnLimit = 30;
    const int BoutsKept = 15;
    const double Variety = .07, DislikeOfLowerPlaces = .04, DislikeOfTheSame = .05;

    /// <summary>A hard, an even and an easy rival, by their Presence as a share of the player's.</summary>
    static readonly double[] Strengths = [1.15, 1, .8];

    public string CastName => player.LineupFor(away).Name;
    public long AwayPresence => player.PresenceIn(away);
    public long HomePresence => player.PresenceIn(home);

    public string SyncedAt => (record.SyncedAt ?? JustNow).ToISOString();

    protected Player Player => player;
    protected DateTimeOffset Now => now;

    /// <summary>When the casts count as handed in on joining: long enough ago that they can be handed in again.</summary>
    protected DateTimeOffset JustNow => now.AddMinutes(-1);

    /// <summary>Everybody's number, from the first place down.</summary>
    public abstract List<int> Order { get; }

    /// <summary>0 for somebody who has none.</summary>
    public int PlaceOf(int number) => Order.IndexOf(number) + 1;

    public Player Who(int number) => number == Own ? player : Townsfolk.People[number - 1].AsPlayer(player, now);

    /// <summary>That of the Home Cast.</summary>
    public long PresenceOf(int number) => Who(number).PresenceIn(home);

    /// <summary>0 unless that player is on the list of rivals.</summary>
    public int FindRival(string playerId, int worldId) =>
        worldId == player.WorldId ? record.RivalNumbers.FirstOrDefault(number => Townsfolk.People[number - 1].Id == playerId) : 0;

    public void DrawRivals(Random dice)
    {
        var (order, own) = (Order, (double)Math.Max(1, AwayPresence));
        var ownIndex = order.Contains(Own) ? order.IndexOf(Own) : order.Count;
        var field = order.Where(number => number != Own).ToDictionary(number => number, number => PresenceOf(number) / own);
        List<int> chosen = [];
        foreach (var wanted in Strengths)
            chosen.Add(field.Keys.Except(chosen).MinBy(number => Math.Abs(Math.Log(field[number] / wanted))
                + Variety * dice.NextDouble() + (record.RivalNumbers.Contains(number) ? DislikeOfTheSame : 0)
                + (wanted >= 1 && order.IndexOf(number) > ownIndex ? DislikeOfLowerPlaces : 0)));
        record.RivalNumbers = [.. chosen.OrderBy(order.IndexOf)];
    }

    protected static void PayForShow(Ledger ledger, bool isWin)
    {
        var tokens = new Goods(ItemType.medal, CommonSettingType.pvp_point_id.ToValue(), isWin ? 10 : 3);
        ledger.Give(tokens, Goods.Coins(ledger.Player.Rank * (isWin ? 100 : 25)));
        ledger.Player.Count(Goal.Duels);
    }

    /// <summary>The same for the same moment, however late it is made up for.</summary>
    protected Random DiceAt(DateTimeOffset moment) => new((int)(moment.ToUnixTimeSeconds() / 60 + player.ShortId));

    /// <summary>The whole hours that have struck since the last time, which count as dealt with from now on.</summary>
    protected IEnumerable<DateTimeOffset> TakeHoursPassed()
    {
        if (record.CaughtUpTo == default)
            yield break;
        var from = new[] { record.CaughtUpTo, now.AddDays(-DaysMadeUpFor) }.Max();
        record.CaughtUpTo = now;
        for (var hour = from.DayStart; hour <= now; hour = hour.AddHours(1))
        {
            if (hour > from)
                yield return hour;
        }
    }

    protected Bout Play(int rivalNumber, bool isAway, DateTimeOffset at, Random dice)
    {
        var rival = Who(rivalNumber);
        var (visitors, hosts) = isAway
            ? (CastOf(player, away, at), CastOf(rival, home, at))
            : (CastOf(rival, away, at), CastOf(player, home, at));
        var log = Fight.Play(visitors, hosts, TurnLimit, dice.Next());
        var bout = new Bout
        {
            Id = player.NextId(),
            At = at,
            RivalNumber = rivalNumber,
            RivalPresence = rival.PresenceIn(isAway ? home : away),
            IsAway = isAway,
            IsWin = Scene.IsWin(log) == isAway,
            CastName = player.LineupFor(isAway ? away : home).Name,
            Recording = Recordings.Pack(log),
        };
        record.Bouts.Add(bout);
        if (record.Bouts.Count > BoutsKept)
            record.Bouts.RemoveAt(0);
        return bout;
    }

    protected virtual Cast CastOf(Player owner, GameMode mode, DateTimeOffset at) => owner.CastFor(mode);

    protected void PostPrize(IEnumerable<IPvpRewardGroup> groups, int place, Words message)
    {
        if (groups.FirstOrDefault(group => group.FromRanking <= place && (group.ToRanking == 0 || place <= group.ToRanking)) is { } won)
            Post.Send(player, now, message, won.Rewards.Select(prize => new Goods(prize.ItemType, prize.ItemId, prize.ItemQuantity)));
    }
}
