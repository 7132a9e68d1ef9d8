namespace Korvane.Town.PresentParty;

/// <summary>One kind of present, as it counts for one guest.</summary>
public sealed class PresentPartyGiftItem(int medalId, int pointUnit, bool hasBonus, long possession)
{
    public int MedalId => medalId;
    public int PointUnit => pointUnit;
    public bool HasBonus => hasBonus;
    public long Possession => possession;
    public int Quantity { get; internal set; }
}

/// <summary>What the player means to give. No present may go further past the highest rank than one of its own kind.</summary>
public sealed class PresentPartyGift(IEnumerable<PresentPartyGiftItem> items, int currentPoint, int maxRankPoint)
{
    /// <summary>What the player holds comes first, and of that the guest's favourites.</summary>
    public PresentPartyGiftItem[] Items { get; } = [.. items.OrderBy(item => (item.Possession == 0, !item.HasBonus))];

    public int GetPoint => Items.Sum(item => item.Quantity * item.PointUnit);

    /// <summary>The points that would be wasted.</summary>
    public int Excess => Math.Max(0, currentPoint + GetPoint - maxRankPoint);

    public static PresentPartyGift For(PresentPartyData party, PresentPartyMember member) => new(
        from present in party.Presents
        let hasBonus = present.UnitType == member.Member?.UnitType
        let points = present.PointUnit(hasBonus, CommonSettingType.present_party_bonus_up_rate.ToValue())
        select new PresentPartyGiftItem(present.MedalId, points, hasBonus, ItemType.medal.ToPossession(present.MedalId)),
        member.point,
        party.Ranks.LastOrDefault()?.TotalPoint ?? 0);

    /// <summary>Takes as many as are wanted, owned and still of use.</summary>
    public void Choose(PresentPartyGiftItem item, long wanted)
    {
        item.Quantity = 0;
        var missing = maxRankPoint - currentPoint - GetPoint;
        var useful = missing <= 0 || item.PointUnit <= 0 ? 0 : (missing + item.PointUnit - 1) / item.PointUnit;
        item.Quantity = (int)Math.Min(Math.Min(wanted, item.Possession), useful);
    }

    /// <summary>All there is, in order, until the highest rank is reached.</summary>
    public void SelectAutomatically()
    {
        Array.ForEach(Items, item => item.Quantity = 0);
        Array.ForEach(Items, item => Choose(item, item.Possession));
    }
}
