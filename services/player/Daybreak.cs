namespace Korvane.Services;

/// <summary>Nothing runs while the player is away: what time has brought is made up for when they next call.</summary>
static class Daybreak
{
    const int MostDays = 14;
    const int MostSeasons = 4;

    public static Ledger CatchUp(Player player, DateTimeOffset now)
    {
        // First, as what was left is paid at once if the clock has leapt.
        player.Today = player.OtherDays.TurnTo(MostDays, now.GameDate, player.Today, day => day.Date, () => new() { Date = now.GameDate });
        Timeline.Follow(player, now);
        AllHands.DeliverWhatIsDue(player, now);
        var start = Season.CurrentStart;
        player.Season =
            player.OtherSeasons.TurnTo(MostSeasons, start, player.Season, season => season.StartedAt, () => new() { StartedAt = start });
        foreach (var season in player.OtherSeasons.SkipLast(1))
            season.ForgetRecordings();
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

    /// <summary>The earliest day that may still come again. Whatever it would need isn't forgotten before.</summary>
    internal DateOnly EarliestDay => OtherDays.Append(Today).Min(day => day.Date);
}
