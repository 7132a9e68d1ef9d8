/*
 * Works out the tries of an engagement from counts kept in the player's Today and Season. The
 * struct holds no count itself, so copies of it see the same state. Spend uses up the free tries
 * before the added ones, and Buy takes payment before it adds any.
 */
namespace Korvane.Services;

/// <summary>The tries of one poster. The free ones come back at their hours and are spent first; those that were added keep.</summary>
readonly struct EventTries(Engagement engagement)
{
    /// <summary>
    /// LastReset takes the last hour that has passed, so these must stay in ascending order.
    /// </summary>
    public int[] ResetHours => IsUnlimited ? []
        : engagement.Type == RaidType.ranking_event ? GameEventConstants.ResetHours
        : [GameDay.ChangeDayClock.Hours];

    /// <summary>One Long Night has no tries, and Daily Lights counts them for each area.</summary>
    public bool IsUnlimited => engagement.Type is RaidType.encore_event or RaidType.elemental_event;

    /// <summary>
    /// With 3 free tries, 2 of them used and 4 added, 3 - 2 + 4 = 5 are left.
    /// </summary>
    public int Left => Allowance - Used + Added;
    public bool Any => IsUnlimited || Left > 0;
    public int BoughtToday => Player.Today.EventTriesBought.GetValueOrDefault($"{engagement}");

    Player Player => engagement.Call.Player;
    int Allowance => engagement.Row.FreeChallengeCount();

    DateTimeOffset LastReset
    {
        get
        {
            // Hours count from the midnight before the game day began. With resets at 4, 12 and 20
            // and a day that starts at 4, 13:00 gives 12:00, and 02:00 gives 20:00 of the evening
            // before.
            var now = engagement.Call.Now;
            var midnight = now.DayStart - GameDay.ChangeDayClock;
            return ResetHours.Select(hour => midnight.AddHours(hour)).LastOrDefault(reset => reset <= now, now.DayStart);
        }
    }

    /// <summary>
    /// The reset hour is part of the key, so after a reset no entry is found and the count starts
    /// from 0 without being cleared.
    /// </summary>
    int Used
    {
        get => Player.Today.EventTriesUsed.GetValueOrDefault($"{engagement} {LastReset.Hour}");
        set => Player.Today.EventTriesUsed[$"{engagement} {LastReset.Hour}"] = value;
    }

    int Added
    {
        get => Player.Season.EventTriesAdded.GetValueOrDefault($"{engagement}");
        set => Player.Season.EventTriesAdded[$"{engagement}"] = value;
    }

    public void Require(int tries = 1)
    {
        if (!IsUnlimited && Left < tries)
            throw new Refusal("Korvane.GameEvent.RemainingChallengeCountNotEnoughError");
    }

    public void Spend(int tries = 1)
    {
        Require(tries);
        if (IsUnlimited)
            return;
        // Spending 3 with 1 free try left and 4 added takes 1 free and 2 added. Require has run
        // before, so Added cannot fall below 0 here.
        var free = Math.Min(tries, Allowance - Used);
        Used += free;
        Added -= tries - free;
    }

    public void Add(int tries) => Added += tries;

    public void Buy(int tries, IAddCountMasterData[] prices)
    {
        if (BoughtToday + PriceBands.Positive(tries) > prices.Max(band => band.To))
            throw new Refusal(ErrorCodes.UsedUp, "No more tries can be bought today.");
        // Payment needs the number bought before this purchase, so it comes before the count is
        // raised. If it throws, no count has changed.
        engagement.Call.Ledger.PayForMore(prices, BoughtToday, tries);
        Player.Today.EventTriesBought[$"{engagement}"] = BoughtToday + tries;
        Add(tries);
    }

    /// <summary>
    /// Unlimited tries are reported as 0 remaining, so the flag must be read first.
    /// </summary>
    public GameEventChallengeCount ToRecord() => new() { is_unlimited = IsUnlimited, remaining_count = IsUnlimited ? 0 : Left };
}

public sealed partial class Season
{
    /// <summary>By poster.</summary>
    public Dictionary<string, int> EventTriesAdded { get; init; } = [];
}

public sealed partial class Today
{
    /// <summary>By poster, and by the hour at which they last came back.</summary>
    public Dictionary<string, int> EventTriesUsed { get; init; } = [];

    /// <summary>
    /// By poster only: unlike the used tries, purchases add up across the reset hours of a day.
    /// </summary>
    public Dictionary<string, int> EventTriesBought { get; init; } = [];
}
