/*
 * Answers the ranking event's requests: its index, both rankings, the choice and fixing of a
 * Headliner, the purchase of a Fair Wind, and prizes sent by post. Most handlers get their
 * engagement from Listed, which refuses outside the event's dates, and leave the rules on terms,
 * places and points to a Bill made for that request. What lasts between requests is kept in the
 * engagement's EventProgress.
 */
using System.Security.Cryptography;

namespace Korvane.Services;

static class GrandBillHandlers
{
    /// <summary>
    /// Counted in hex characters, so 24 of them carry 12 random bytes.
    /// </summary>
    const int PostKeyLength = 24;

    public static GameEventRankingEventIndexResponse Index(GameEventRankingEventIndexRequest request, Call call)
    {
        // The mode is passed on here because the answer includes the tries; the other handlers
        // leave it null.
        var engagement = Listed(call, request.ranking_event_id, (RaidMode)request.raid_mode);
        var (bill, progress) = (new Bill(engagement), engagement.Progress);
        return new()
        {
            challenge_count = engagement.Tries.ToRecord(),
            present_chance = progress.Wind.At(call.Now),
            has_physical_reward = bill.PrizesByPost() is not null,
            selected_best_character_id = bill.HeadlinerId,
            is_fix_best_character = bill.IsFixed,
            my_overall_ranking = bill.Overall().Own,
            my_best_character_ranking = bill.OfOwnHeadliner().Own,
            overall_ranking_status = (int)bill.Status,
            best_character_ranking_status = (int)bill.Status,
            qualifying_best_character_point = (int)progress.HeatsPoints,
            qualifying_selected_best_character_id = progress.HeatsHeadlinerId,
            qualifying_best_character_ranking_aggregation_status = (int)bill.StatusOf(bill.Row.QualifyingTerm!),
        };
    }

    public static GameEventRankingEventOverallRankingResponse Overall(GameEventRankingEventOverallRankingRequest request, Call call)
    {
        var bill = new Bill(Listed(call, request.ranking_event_id));
        // One ranking serves the player's own place, the groups and the borders, so all three are
        // taken at the same moment.
        var ranking = bill.Overall();
        return new()
        {
            status = (int)bill.Status,
            my_ranking = ranking.Own,
            ranking_groups = GroupsOf(ranking),
            ranking_groups_for_reward = BordersOf(ranking, Tables.RaidRankingEventOverallRankingReward),
        };
    }

    public static GameEventRankingEventBestCharacterRankingResponse OfHeadliner(
        GameEventRankingEventBestCharacterRankingRequest request, Call call)
    {
        var bill = new Bill(Listed(call, request.ranking_event_id));
        // The id is looked up among this event's own Headliners, not in the whole table, which
        // also holds those of other events.
        var ranking = bill.OfHeadliner(bill.Headliners.Row(request.best_character_id).Id);
        return new()
        {
            status = (int)bill.Status,
            my_ranking = ranking.Own,
            ranking_groups = GroupsOf(ranking),
            ranking_groups_for_reward = BordersOf(ranking, Tables.RaidRankingEventBestCharacterRankingReward),
        };
    }

    public static GameEventRankingEventChangeBestCharacterResponse Change(
        GameEventRankingEventChangeBestCharacterRequest request, Call call)
    {
        var engagement = Listed(call, request.ranking_event_id);
        var bill = new Bill(engagement);
        if (!bill.MayChange)
            throw new Refusal("Korvane.GameEvent.NotBestCharacterChangeablePeriodError");
        // Must be set before the promises are renewed, because both the Headliner's place and the
        // prize rows are found through this id.
        engagement.Progress.HeadlinerId = bill.Headliners.Row(request.to_best_character_id).Id;
        bill.PromisePrizes();
        // Between the terms this is still the ranking of the Headliner played in the Heats, if
        // there was one, and not of the one just chosen.
        var ranking = bill.OfOwnHeadliner();
        return new() { status = (int)bill.Status, my_ranking = ranking.Own, ranking_groups = GroupsOf(ranking) };
    }

    public static GameEventRankingEventFixBestCharacterResponse Fix(GameEventRankingEventFixBestCharacterRequest request, Call call)
    {
        var engagement = Listed(call, request.ranking_event_id);
        var bill = new Bill(engagement);
        // Fixing only confirms the current Headliner. If 5 stands and the request names 7, it is
        // refused; 7 has to be chosen through Change first.
        if (engagement.Term is null || request.fix_best_character_id != bill.HeadlinerId)
            throw new Refusal("Korvane.GameEvent.NotBestCharacterFixablePeriodError");
        bill.Fix();
        return new();
    }

    public static GameEventRankingEventPresentChanceSelectBonusResponse BuyWind(
        GameEventRankingEventPresentChanceSelectBonusRequest request, Call call)
    {
        var engagement = Listed(call, request.ranking_event_id);
        var (bonus, offered) = (Tables.RaidRankingEventPresentBonus.Row(request.present_bonus_id), request.payment_item);
        // Type, id and quantity must all match the table, so a client that shows another price is
        // refused before anything is paid.
        if (((ItemType)offered.type, offered.id, offered.quantity) != (bonus.ItemType, bonus.ItemId, bonus.ItemQuantity))
            throw Refusal.Impossible("That is not its price.");
        // Buy refuses when no offer is open or no tries are left, and only then takes payment. The
        // answer is read afterwards, so it shows the bought bonus with its new end.
        engagement.Progress.Wind.Buy(bonus, engagement);
        return new() { present_chance = engagement.Progress.Wind.At(call.Now) };
    }

    public static PhysicalRewardTopResponse PrizesByPost(PhysicalRewardTopRequest request, Call call)
    {
        // Does not go through Listed: the time for claiming has its own start and end on the row,
        // which Bill checks.
        var engagement = Engagement.Of(call, RaidType.ranking_event, request.ranking_event_id);
        var won = new Bill(engagement).PrizesByPost() ?? throw new Refusal(ErrorCodes.Expired, "No prize waits for the player.");
        // Made at the first request and kept in the progress, so later requests return the same
        // key.
        won.unique_id = engagement.Progress.PostKey ??= RandomNumberGenerator.GetHexString(PostKeyLength);
        return new() { physical_reward = won };
    }

    /// <summary>
    /// Goes through the ranking events until one has a prize to claim. The home screen asks this,
    /// and outside an event's claiming time Bill returns before it works out any ranking.
    /// </summary>
    internal static bool HasPrizeByPost(Call call) => Tables.RaidRankingEvent.Any(row =>
        new Bill(Engagement.Of(call, RaidType.ranking_event, row.Id)).PrizesByPost() is not null);

    /// <summary>
    /// Both dates must be set on the row, because reading Value from an empty one throws.
    /// </summary>
    static Engagement Listed(Call call, int id, RaidMode? mode = null)
    {
        var engagement = Engagement.Of(call, RaidType.ranking_event, id, mode);
        return call.Now.IsWithin(engagement.Row.StartAt!.Value, engagement.Row.EndAt!.Value)
            ? engagement
            : throw new Refusal("Korvane.GameEvent.RaidNotActiveError");
    }

    // The wire has two families of ranking records with the same members.
    static GameEventRankingEventRankingGroup[] GroupsOf(EventRanking ranking) =>
        Array.ConvertAll(ranking.Groups(), group =>
            RecordJson.Inert.Read<GameEventRankingEventRankingGroup>(RecordJson.Inert.Write(group))!);

    /// <summary>
    /// The border of a prize is its last place: a band for places 11 to 100 asks for the score at
    /// 100.
    /// </summary>
    static GameEventRankingEventRankingForReward[] BordersOf(EventRanking ranking, IEnumerable<IGameEventRankingEventReward> prizes) =>
        Array.ConvertAll(
            ranking.Borders(prizes.Select(prize => prize.ToRanking)),
            border => new GameEventRankingEventRankingForReward { rank = border.rank, score = border.score });
}
