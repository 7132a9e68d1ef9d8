/*
 * Shows and pays the prizes of the mission pass that belongs to a campaign. The sheet gives the
 * steps, RewardsAt turns each into a free and a premium prize, and Due picks those the player can
 * collect now. Requests and badges start from the campaigns in Errands. What was bought and
 * collected is kept in the TourBook of the campaign's Deeds, beside the points it is weighed
 * against.
 */
namespace Korvane.Services;

/// <summary>Mission passes. One runs beside each mission campaign, and has its id.</summary>
static class TourBookHandlers
{
    /// <summary>
    /// The rows must stand in rising order of Points, as Due stops at the first step out of reach.
    /// Prize ids come from a row's position, so moving rows changes what the stored ReceivedIds
    /// mean.
    /// </summary>
    static readonly List<Sheet.Line> Steps = Sheets.Read("TourBook");
    static readonly Words Blurb = new("Opens the second row of prizes, also for steps already passed.", "ごほうびの二段目が開きます。通りすぎた分も、受けとれます。");

    public static MissionPassTopResponse Top(MissionPassTopRequest request, Call call)
    {
        var term = Find(request.campaign_id, call);
        var (book, product) = (term.Deeds.TourBook, Product.TourBook(term.Id));
        return new()
        {
            campaign = new()
            {
                campaign_id = term.Id,
                pass_id = term.Id,
                start_at = term.StartsAt.ToISOString(),
                end_at = term.EndsAt.ToISOString(),
                point_type = (int)MissionPassPointType.daily_mission,
                total_point = term.Deeds[Goal.DailyPoints],
                is_purchased = book.IsBought,
                received_reward_ids = [.. book.ReceivedIds],
                product = new()
                {
                    product_id = product.Id,
                    vip_point = product.PatronPoints, name = product.Name.In(call.Player.Language),
                    description = Blurb.In(call.Player.Language),
                },
                steps = [.. Steps.Select((line, index) =>
                    new MissionPassStep { step_id = index + 1, total_point = line.Whole("Points"), rewards = RewardsAt(index) })],
            },
        };
    }

    public static MissionPassReceiveRewardResponse Receive(MissionPassReceiveRewardRequest request, Call call)
    {
        var term = Find(request.campaign_id, call);
        var book = term.Deeds.TourBook;
        var due = Due(term).ToList();
        // The list in due is made before the loop and does not shrink, so without Distinct an id
        // sent twice would be paid twice.
        foreach (var id in request.reward_ids.Distinct())
        {
            var reward = due.Find(each => each.reward_id == id) ?? throw Refusal.Outdated($"Prize {id} of the Tour Book is not due.");
            book.ReceivedIds.Add(reward.reward_id);
            call.Ledger.Give(new Goods((ItemType)reward.item_type, reward.item_id, reward.item_quantity));
        }
        return new() { received_reward_ids = [.. book.ReceivedIds] };
    }

    public static MissionPassCampaignBadge[] Badges(Errands errands) => [..
        from term in errands.Campaigns
        select new MissionPassCampaignBadge
        {
            campaign_id = term.Id,
            campaign_type = (int)Tables.CampaignMissionSchedule.Row(term.Id).CampaignType,
            end_at = term.EndsAt.ToISOString(),
            has_unreceived_reward = Due(term).Any(),
        }];

    /// <summary>
    /// Marks the prizes without paying them. Premium prizes of a book that is not bought are not
    /// due, so they stay open and can still be collected if it is bought later.
    /// </summary>
    public static void MarkAllCollected(Player player, DateTimeOffset now)
    {
        foreach (var term in new Errands(player, now).Campaigns)
            term.Deeds.TourBook.ReceivedIds.UnionWith([.. Due(term).Select(reward => reward.reward_id)]);
    }

    public static Term Find(int campaignId, Call call) =>
        new Errands(call.Player, call.Now).Campaigns.FirstOrDefault(term => term.Id == campaignId)
        ?? throw new Refusal("Korvane.MissionPass.OutOfPeriodError");

    /// <summary>
    /// TakeWhile keeps the start of the list, so index is still the row's place in Steps. With
    /// steps at 10, 20 and 40 points, a count of 25 gives the indices 0 and 1.
    /// </summary>
    static IEnumerable<MissionPassReward> Due(Term term) => Steps
        .TakeWhile(line => line.Whole("Points") <= term.Deeds[Goal.DailyPoints])
        .SelectMany((_, index) => RewardsAt(index))
        .Where(reward => term.Deeds.TourBook.IsBought || !reward.is_premium_reward)
        .ExceptBy(term.Deeds.TourBook.ReceivedIds, reward => reward.reward_id);

    static MissionPassReward[] RewardsAt(int index) => [..
        from isPremium in (bool[])[false, true]
        let goods = Steps[index].Goods(isPremium ? "Premium" : "Free")[0]
        select new MissionPassReward
        {
            // Odd ids are free prizes and even ones premium: index 0 gives 1 and 2, index 3 gives
            // 7 and 8.
            reward_id = 2 * index + (isPremium ? 2 : 1),
            step_id = index + 1,
            is_premium_reward = isPremium,
            item_type = (int)goods.Type,
            item_id = goods.Id,
            item_quantity = (int)goods.Quantity,
        }];
}

public sealed class TourBook
{
    public bool IsBought { get; set; }
    public HashSet<int> ReceivedIds { get; init; } = [];
}

public sealed partial class Tally
{
    public TourBook TourBook { get; init; } = new();
}
