/*
 * Runs tea parties, where a player gives medals to a guest for points and earns the rewards of the
 * ranks passed. Top and Give both get the party from OpenParty, which refuses outside its term.
 * The points are kept by guest in Season.TeaPoints, where a missing entry counts as 0.
 */
namespace Korvane.Services;

public sealed partial class Season
{
    /// <summary>By guest.</summary>
    public Dictionary<int, int> TeaPoints { get; init; } = [];
}

/// <summary>Tea on the Quay. Points stop at the highest rank, and each rank pays once, when it is passed.</summary>
static class TeaHandlers
{
    public static PresentPartyTopResponse Top(PresentPartyTopRequest request, Call call) => new()
    {
        members = [.. OpenParty(request.present_party_id, call).Members
            .Select(guest =>
                new PresentPartyMember { member_id = guest.Id, point = call.Player.Season.TeaPoints.GetValueOrDefault(guest.Id) })],
    };

    public static PresentPartyPresentResponse Give(PresentPartyPresentRequest request, Call call)
    {
        var guest = Tables.PresentPartyMember.Row(request.target_member_id);
        var party = OpenParty(guest.PresentPartyId, call);
        // The total of the last rank is the ceiling, so the ranks must be listed in rising order.
        var (before, most) = (call.Player.Season.TeaPoints.GetValueOrDefault(guest.Id), party.Ranks[^1].TotalPoint);
        if (before >= most || request.present_items.Length == 0)
            throw Refusal.Outdated("There is nothing to give, or no rank left to reach.");

        var (gained, bonusRate) = (0L, CommonSettingType.present_party_bonus_up_rate.ToValue());
        foreach (var item in request.present_items)
        {
            // A present must be a medal that this party takes, in a quantity above zero, since a
            // negative one would lower the points.
            if (item.type != (int)ItemType.medal || item.quantity <= 0
                || party.Presents.FirstWith(row => row.MedalId, item.id) is not { } present)
                throw Refusal.Impossible("That is no present for this party.");
            call.Ledger.Pay(new Goods(ItemType.medal, item.id, item.quantity));
            // The bonus goes to presents whose unit type is the same as the guest's.
            gained += item.quantity * present.PointUnit(hasBonus: present.UnitType == guest.UnitType, bonusRate);
        }

        // The sum is cut to the ceiling before it is narrowed to int. With 900 before, 300 gained
        // and a ceiling of 1000, the guest ends at 1000.
        var after = call.Player.Season.TeaPoints[guest.Id] = (int)Math.Min(before + gained, most);
        // Pays the ranks above the old points and up to the new. Going from 900 to 1000 pays a
        // rank at 1000 but not one at 900, which was passed earlier.
        call.Ledger.Give(party.Ranks.Where(rank => rank.TotalPoint > before && rank.TotalPoint <= after)
            .SelectMany(rank => rank.Rewards(guest.Id)).Select(reward => new Goods(reward.ItemType, reward.ItemId, reward.ItemQuantity)));
        return new() { target_member_id = guest.Id, before_point = before, after_point = after };
    }

    static PresentPartyData OpenParty(int id, Call call) =>
        Tables.PresentParty.Row(id) is var party && party.StartAt <= call.Now && call.Now <= party.EndAt
            ? party
            : throw new Refusal("Korvane.PresentParty.OutOfTermError");
}
