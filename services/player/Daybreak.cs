namespace Korvane.Services;

/// <summary>Nothing runs while the player is away: what time has brought is made up for when they next call.</summary>
static class Daybreak
{
    public static Ledger CatchUp(Player player, DateTimeOffset now)
    {
        var wasClockAhead = player.Today.Date > now.GameDate.AddDays(1);
        // In a game that has kept no days yet, the present one may already have had its turn before the one that is saved.
        if (player.OtherDays is not [] || player.Today.Date != now.GameDate.AddDays(1))
            player.Today = player.OtherDays.TurnTo(now.GameDate, player.Today, day => day.Date, () => new() { Date = now.GameDate });
        AllHands.DeliverWhatIsDue(player, now);
        var (former, start) = (player.Season, Season.CurrentStart);
        player.Season = player.OtherSeasons.TurnTo(start, former, season => season.StartedAt, () => new() { StartedAt = start });
        if (player.Season != former)
            former.ForgetRecordings();
        if (wasClockAhead)
            ClockSetRight.TurnBack(player, now);
        Post.DeliverWhatIsDue(player, now);
        TransferFair.SettleSales(player, now);
        PlacePrizes.DeliverWhatIsDue(player, now);
        CatchPrizes.DeliverWhatIsDue(player, now);
        GuildLife.CatchUp(player, now);
        return new(player, now);
    }
}

/// <summary>What is forgotten at five in the morning. A feature adds its daily counts in a part of this class.</summary>
public sealed partial class Today
{
    public DateOnly Date { get; init; }
}

public sealed partial class Player
{
    public Today Today { get; set; } = new();

    /// <inheritdoc cref="Calendar"/>
    public List<Today> OtherDays { get; init; } = [];
}
