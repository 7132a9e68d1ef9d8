namespace Korvane.Services;

/// <summary>Nothing runs while the player is away: what time has brought is made up for when they next call.</summary>
static class Daybreak
{
    public static Ledger CatchUp(Player player, DateTimeOffset now)
    {
        // A clock that is set back gives no day twice.
        if (now.GameDate > player.Today.Date)
            player.Today = new() { Date = now.GameDate };
        if (Season.CurrentStart > player.Season.StartedAt)
            player.Season = new() { StartedAt = Season.CurrentStart };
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
