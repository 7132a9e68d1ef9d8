namespace Korvane.Services;

/// <summary>Every few wins a bonus is offered for a short while. Bought, it lasts for some wins, or until its time is over.</summary>
public sealed class FairWind
{
    const int GroupId = 1;
    const int WinsBetweenOffers = 3;

    static readonly TimeSpan Lasts = TimeSpan.FromMinutes(30);

    /// <summary>The first offer comes with the first win.</summary>
    public int WinsUntilOffer { get; set; }

    public DateTimeOffset EndsAt { get; set; }

    /// <summary>0 while it is only offered.</summary>
    public int BonusId { get; set; }

    public int WinsLeft { get; set; }

    public float RateAt(DateTimeOffset now) =>
        now < EndsAt && BonusId != 0 ? Tables.RaidRankingEventPresentBonus.Row(BonusId).DropUpRate : 0;

    /// <summary>An offer that would be of no use waits for another win: the doors must stay open for as long as a wind lasts.</summary>
    internal void CountWin(Engagement bill)
    {
        var (now, lastOrders) = (bill.Call.Now, bill.ShutsAt - Lasts);
        if (now < EndsAt)
        {
            if (BonusId != 0 && --WinsLeft == 0)
                EndsAt = now;
        }
        else if (WinsUntilOffer > 0)
            WinsUntilOffer--;
        else if (now < lastOrders && bill.Tries.Any)
            (WinsUntilOffer, EndsAt, BonusId, WinsLeft) =
                (WinsBetweenOffers, now + Lasts < lastOrders ? now + Lasts : lastOrders, 0, 0);
    }

    internal void Buy(RaidRankingEventPresentBonusData bonus, Engagement bill)
    {
        var ledger = bill.Call.Ledger;
        if (ledger.Now >= EndsAt || BonusId != 0 || bonus.PresentBonusGroupId != GroupId)
            throw new Refusal(ErrorCodes.Expired, "That wind is not on offer.");
        // It blows for shows alone and together.
        if (!Array.Exists([RaidMode.single, RaidMode.multi], mode =>
            Engagement.Of(bill.Call, bill.Type, bill.Id, mode) is { IsOpen: true, Tries.Any: true }))
            throw new Refusal("Korvane.GameEvent.RemainingChallengeCountNotEnoughError");
        ledger.Pay(new Goods(bonus.ItemType, bonus.ItemId, bonus.ItemQuantity));
        (EndsAt, BonusId, WinsLeft) = (ledger.Now + Lasts, bonus.Id, bonus.LimitCount);
    }

    public GameEventPresentChance At(DateTimeOffset now) => now >= EndsAt ? new() : new()
    {
        expire_at = EndsAt.ToISOString(),
        is_appearance_present_chance = BonusId == 0,
        is_active_bonus = BonusId != 0,
        present_bonus_group_id = GroupId,
        present_bonus_id = BonusId,
        remaining_count = WinsLeft,
    };
}

public sealed partial class EventProgress
{
    public FairWind Wind { get; init; } = new();
}
