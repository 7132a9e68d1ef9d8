/*
 * Serves the calls about events: the list, an event's quests, fights played alone, and buying more
 * tries. Apart from Index, each finds its Engagement from the type, id and mode in the request and
 * calls Open, which refuses a player who may not play now. Start leaves the fight to EventFight,
 * and the two ways to get tries share Selling, which decides whether the event has an offer at
 * all.
 */
namespace Korvane.Services;

/// <summary>The list of events, their quests, the fights that need no room, and further tries.</summary>
static class EventHandlers
{
    /// <summary>
    /// Lists without Open, so events whose doors are shut for the night still appear. Describe is
    /// more than reading: for a guild event it also sends prizes that are due.
    /// </summary>
    public static GameEventIndexResponse Index(GameEventIndexRequest request, Call call) => new()
    {
        prohibited_period = Engagement.Interval,
        regular_raid_level = Engagement.LevelOf(call.Player),
        raid_info_list = [.. Engagement.Listed(call).Select(engagement => engagement.Describe())],
    };

    public static GameEventQuestListResponse Quests(GameEventQuestListRequest request, Call call)
    {
        var engagement = Engagement.Of(call, (RaidType)request.raid_type, request.raid_id, (RaidMode)request.raid_mode).Open();
        return new()
        {
            challenge_count = engagement.Tries.ToRecord(),
            prohibited_period = Engagement.Interval,
            raid_level = engagement.Level,
            quests = [.. engagement.RaidQuests.Select(quest => Describe(engagement, quest))],
        };
    }

    public static GameEventQuestQuickStartResponse Start(GameEventQuestQuickStartRequest request, Call call)
    {
        if ((RaidMode)request.raid_mode != RaidMode.single)
            throw Refusal.Impossible("A show together begins in a room.");
        // The mode is fixed to single here, so the tries and quests are those of the event played
        // alone.
        var engagement = Engagement.Of(call, (RaidType)request.raid_type, request.raid_id, RaidMode.single).Open();
        // The quest is looked up among this engagement's own quests, not in the whole table. Play
        // then checks the doors, tries and cast before the fight.
        var fight = new EventFight(engagement, engagement.RaidQuest(request.quest_id)).Play();
        // Answer fills in the event, result and tries. The three members here stay empty objects
        // unless the kind of event has set them on the fight.
        return fight.Answer(new GameEventQuestQuickStartResponse
        {
            my_overall_ranking = fight.OverallRanking,
            my_best_character_ranking = fight.BestCharacterRanking,
            present_chance = fight.PresentChance,
        });
    }

    public static GameEventChallengeCountPurchaseByCoinResponse BuyTries(GameEventChallengeCountPurchaseByCoinRequest request, Call call)
    {
        var (engagement, offer) = Selling(call, request.raid_type, request.raid_id, request.raid_mode);
        if (!offer.EnableChallengeCountByCoin)
            throw Refusal.Impossible("These tries are not for sale.");
        // The price bands depend on the event's type alone, so an info holding nothing else is
        // enough to ask for them.
        engagement.Tries.Buy(request.quantity, [.. new GameEventRaidInfo { raid_type = request.raid_type }.AddCountMasterData]);
        return new()
        {
            raid_id = request.raid_id,
            raid_type = request.raid_type,
            raid_mode = request.raid_mode,
            remaining_count = engagement.Tries.Left,
            purchased_challenge_count_by_coin = engagement.Tries.BoughtToday,
        };
    }

    public static GameEventChallengeCountPurchaseByItemResponse UseTickets(GameEventChallengeCountPurchaseByItemRequest request, Call call)
    {
        var (engagement, offer) = Selling(call, request.raid_type, request.raid_id, request.raid_mode);
        // Item type and id come from the request and must both match the offer, or tries could be
        // paid for with some other item.
        if ((ItemType)request.item_type != offer.ChallengeCountAdditionalItemType
            || request.item_id != offer.ChallengeCountAdditionalItemId)
            throw Refusal.Impossible("That is not this event's ticket.");
        // Payment stands before Add, so when it throws, no tries have been added.
        call.Ledger.Pay(new Goods(offer.ChallengeCountAdditionalItemType, request.item_id, PriceBands.Positive(request.quantity)));
        engagement.Tries.Add(request.quantity);
        return new()
        {
            raid_id = request.raid_id,
            raid_type = request.raid_type,
            raid_mode = request.raid_mode,
            remaining_count = engagement.Tries.Left,
        };
    }

    static (Engagement, IGameEventChallengeCountAddable) Selling(Call call, int type, int id, int mode)
    {
        var engagement = Engagement.Of(call, (RaidType)type, id, (RaidMode)mode).Open();
        // For a ranking event the running term makes the offer, not the event's row. For other
        // kinds Term is null and the row is used, if it is of a kind that can have tries added;
        // otherwise the offer is null and the call is refused.
        var offer = engagement.Term ?? engagement.Row as IGameEventChallengeCountAddable;
        // Tries are sold for events played alone, and the raid boss is the exception, as it is
        // listed in multi mode only. A raid event in multi is refused even if its row has an
        // offer.
        return offer is not null && (engagement.Mode == RaidMode.single || engagement.Type == RaidType.raid_boss)
            ? (engagement, offer)
            : throw Refusal.Impossible($"The {engagement} has no further tries.");
    }

    /// <summary>
    /// A quest without an entry leaves grade at 0, the same score as one cleared without a grade;
    /// is_clear tells them apart. It must stay above battle_score, since it is what assigns grade.
    /// </summary>
    static GameEventQuest Describe(Engagement engagement, RaidQuestData quest) => new()
    {
        quest_id = quest.Id,
        is_clear = engagement.Progress.Cleared.TryGetValue(quest.Id, out var grade),
        battle_score = (int)grade,
        recommended_deck_total_battle_point = engagement.RecommendedFor(quest),
    };
}
