/*
 * Answers the list, detail and replay requests for past fights, turning the records of
 * EventHistory into the response type of each kind of event. The lists go through EventHistory.Of
 * with the event's type and id. Details and replays go through EventHistory.Find with the fight's
 * id alone, which the client has from a list, as room_id or history_id depending on the route.
 * Nothing here changes the player's state, and a fight no longer kept ends in the refusal that
 * Find throws.
 */
namespace Korvane.Services;

/// <summary>Six kinds ask for the one history by routes of their own.</summary>
static class HistoryHandlers
{
    /// <summary>
    /// The one list that passes a mode, so single and multi fights of the same raid are listed
    /// apart. The challenge level is not in the record but is read from the raid quest's row, so
    /// this route needs fights whose quest ids belong to that table.
    /// </summary>
    public static GameEventHistoryListResponse List(GameEventHistoryListRequest request, Call call) => new()
    {
        histories = [.. EventHistory.Of(call, (RaidType)request.raid_type, request.raid_id, (RaidMode)request.raid_mode)
            .Select(fight => new GameEventHistory
            {
                room_id = fight.Id,
                quest_id = fight.QuestId,
                battled_at = fight.At.ToISOString(),
                is_battle_win = fight.IsWin,
                battle_score = fight.Score,
                challenge_level = Tables.RaidQuest.Row(fight.QuestId).ChallengeLevel,
            })],
    };

    /// <summary>
    /// Without a mode, Of compares each fight's mode with itself, so all of them pass. The tower's
    /// stage id is what the record keeps as QuestId, because EventQuest.Of wraps a stage like any
    /// other quest.
    /// </summary>
    public static GameEventTowerHistoryListResponse List(GameEventTowerHistoryListRequest request, Call call) => new()
    {
        histories = [.. EventHistory.Of(call, RaidType.tower, request.tower_id).Select(fight => new GameEventTowerHistory
        {
            history_id = fight.Id, stage_id = fight.QuestId, battled_at = fight.At.ToISOString(), is_battle_win = fight.IsWin,
        })],
    };

    /// <summary>
    /// The order is that of the stored list, newest first; nothing is sorted here.
    /// </summary>
    public static GameEventAreaEventHistoryListResponse List(GameEventAreaEventHistoryListRequest request, Call call) => new()
    {
        histories = [.. EventHistory.Of(call, RaidType.area_event, request.area_event_id).Select(fight => new GameEventAreaEventHistory
        {
            history_id = fight.Id, quest_id = fight.QuestId, battled_at = fight.At.ToISOString(), is_battle_win = fight.IsWin,
        })],
    };

    /// <summary>
    /// The list holds fights of all the event's areas together, since progress is kept by event and
    /// not by area. The client tells them apart by quest_id.
    /// </summary>
    public static GameEventElementalEventHistoryListResponse List(GameEventElementalEventHistoryListRequest request, Call call) => new()
    {
        histories = [.. EventHistory.Of(call, RaidType.elemental_event, request.elemental_event_id)
            .Select(fight => new GameEventElementalEventHistory
            {
                history_id = fight.Id, quest_id = fight.QuestId, battled_at = fight.At.ToISOString(), is_battle_win = fight.IsWin,
            })],
    };

    /// <summary>
    /// A quest_id of 0 asks for the fights of all quests; another value narrows the list to that
    /// quest. The avatar comes from the opponentId given to EventHistory.Keep, and is 0 where none
    /// was given.
    /// </summary>
    public static GameEventEncoreEventHistoryListResponse List(GameEventEncoreEventHistoryListRequest request, Call call) => new()
    {
        histories = [.. EventHistory.Of(call, RaidType.encore_event, request.encore_event_id)
            .Where(fight => request.quest_id == 0 || fight.QuestId == request.quest_id)
            .Select(fight => new GameEventEncoreEventHistory
            {
                history_id = fight.Id,
                quest_id = fight.QuestId,
                avatar_id = fight.OpponentId,
                battled_at = fight.At.ToISOString(),
                is_battle_win = fight.IsWin,
            })],
    };

    /// <summary>
    /// Whether a fight was a single one is told by its quest, not by its recorded mode: it counts
    /// as single when the quest is the boss's SingleQuestId.
    /// </summary>
    public static GameEventRaidBossHistoryListResponse List(GameEventRaidBossHistoryListRequest request, Call call) => new()
    {
        histories = [.. EventHistory.Of(call, RaidType.raid_boss, request.raid_boss_id).Select(fight => new GameEventRaidBossHistory
        {
            room_id = fight.Id,
            quest_id = fight.QuestId,
            battled_at = fight.At.ToISOString(),
            is_battle_win = fight.IsWin,
            is_single_mode = fight.QuestId == Tables.RaidBoss.Row(request.raid_boss_id).SingleQuestId,
        })],
    };

    /// <summary>
    /// The record gives the quest, while the members must be unpacked from the recording. They are
    /// shown as they were stored with the fight, not as they are today.
    /// </summary>
    public static GameEventHistoryDetailResponse Detail(GameEventHistoryDetailRequest request, Call call)
    {
        var (fight, recording) = EventHistory.Find(call, request.room_id);
        return new() { quest_id = fight.QuestId, members = recording.members };
    }

    /// <summary>
    /// The same look-up as for other raids, answered in the raid boss's own response type.
    /// </summary>
    public static GameEventRaidBossHistoryDetailResponse Detail(GameEventRaidBossHistoryDetailRequest request, Call call)
    {
        var (fight, recording) = EventHistory.Find(call, request.room_id);
        return new() { quest_id = fight.QuestId, members = recording.members };
    }

    /// <summary>
    /// Here the client sends history_id instead of room_id, and both are the Id of the PastFight.
    /// </summary>
    public static GameEventTowerHistoryDetailResponse Detail(GameEventTowerHistoryDetailRequest request, Call call)
    {
        var (fight, recording) = EventHistory.Find(call, request.history_id);
        return new() { history_id = fight.Id, stage_id = fight.QuestId, members = recording.members };
    }

    /// <summary>
    /// Find unpacks the whole recording, log included, although the members are all that is taken
    /// from it.
    /// </summary>
    public static GameEventAreaEventHistoryDetailResponse Detail(GameEventAreaEventHistoryDetailRequest request, Call call)
    {
        var (fight, recording) = EventHistory.Find(call, request.history_id);
        return new() { history_id = fight.Id, quest_id = fight.QuestId, members = recording.members };
    }

    /// <summary>
    /// The id returned is that of the record found, which equals the one requested because Find
    /// matches on it.
    /// </summary>
    public static GameEventElementalEventHistoryDetailResponse Detail(GameEventElementalEventHistoryDetailRequest request, Call call)
    {
        var (fight, recording) = EventHistory.Find(call, request.history_id);
        return new() { history_id = fight.Id, quest_id = fight.QuestId, members = recording.members };
    }

    /// <summary>
    /// This route has a member type of its own, so each member is copied field by field. A field
    /// added to the common member type must be added here too if this route is to show it.
    /// </summary>
    public static GameEventEncoreEventHistoryDetailResponse Detail(GameEventEncoreEventHistoryDetailRequest request, Call call) => new()
    {
        history_id = request.history_id,
        members = [.. EventHistory.Find(call, request.history_id).Recording.members.Select(member =>
            new GameEventEncoreEventHistoryRoomMember
            {
                player_id = member.player_id,
                player_name = member.player_name,
                player_rank = member.player_rank,
                world_id = member.world_id,
                emblem_id = member.emblem_id,
                joined_at = member.joined_at,
                player_deck = member.player_deck,
                deck_total_battle_point = member.deck_total_battle_point,
            })],
    };

    /// <summary>
    /// The six public overloads differ in the request type and in which of its ids they pass on.
    /// Each hands over an empty response of its own type for the generic Replay to fill.
    /// </summary>
    public static GameEventHistoryReplayResponse Replay(GameEventHistoryReplayRequest request, Call call) =>
        Replay(call, request.room_id, new GameEventHistoryReplayResponse());

    public static GameEventRaidBossHistoryReplayResponse Replay(GameEventRaidBossHistoryReplayRequest request, Call call) =>
        Replay(call, request.room_id, new GameEventRaidBossHistoryReplayResponse());

    public static GameEventTowerHistoryReplayResponse Replay(GameEventTowerHistoryReplayRequest request, Call call) =>
        Replay(call, request.history_id, new GameEventTowerHistoryReplayResponse());

    public static GameEventAreaEventHistoryReplayResponse Replay(GameEventAreaEventHistoryReplayRequest request, Call call) =>
        Replay(call, request.history_id, new GameEventAreaEventHistoryReplayResponse());

    public static GameEventElementalEventHistoryReplayResponse Replay(GameEventElementalEventHistoryReplayRequest request, Call call) =>
        Replay(call, request.history_id, new GameEventElementalEventHistoryReplayResponse());

    public static GameEventEncoreEventHistoryReplayResponse Replay(GameEventEncoreEventHistoryReplayRequest request, Call call) =>
        Replay(call, request.history_id, new GameEventEncoreEventHistoryReplayResponse());

    /// <summary>
    /// Fills the log and scene that all the replay responses inherit from one base. The type
    /// arguments are inferred from that base, so a caller names none.
    /// </summary>
    static TResponse Replay<TRequest, TResponse>(Call call, long id, GameEventReplayResponse<TRequest, TResponse> response)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : IResponse<TRequest, TResponse>
    {
        var recording = EventHistory.Find(call, id).Recording;
        (response.battle_log, response.battle_resource) = (recording.log, recording.resource);
        // C# has no direct cast from the generic base to TResponse, hence the step through object.
        // It succeeds at run time as long as the instance passed in really is a TResponse, as it
        // is in each call above.
        return (TResponse)(object)response;
    }
}
