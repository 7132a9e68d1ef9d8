namespace Korvane.Services;

/// <summary>Nothing runs while the player is away: what time has brought is made up for when they next call.</summary>
static class Daybreak
{
    public static Ledger CatchUp(Player player, DateTimeOffset now)
    {
        // Whoever has only seen their first day is still a newcomer. Its date may have come from an empty battery.
        if (player.Today.Date == player.StartedAt.GameDate && now.DaysSince(player.StartedAt) >= Player.DaysAwayForAWelcome)
            player.StartedAt = now;
        if (player.Today.Date != now.GameDate)
            player.Today = new() { Date = now.GameDate };
        AllHands.DeliverWhatIsDue(player, now);
        if (player.Season is var last && last.StartedAt != Season.CurrentStart)
        {
            player.LastSeason = new() { StartedAt = last.StartedAt, Deeds = last.Deeds };
            player.Season = new() { StartedAt = Season.CurrentStart };
        }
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
}
