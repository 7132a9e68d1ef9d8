/*
 * Sends the list, replay and member requests of an event's history, picking the request class by
 * the event's RaidType. Each of the three methods is one switch, whose default arm serves the
 * types that have no arm of their own. The arms go through Ask, which sends with the owner and the
 * common error handler. Results come back only through the callbacks, as interfaces that hide the
 * type of event.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The history's three requests on the routes of one kind, so that the screens need not know the kind.</summary>
public sealed class GameEventHistoryProxy(Component owner, GameEventViewProperties gameEvent)
{
    readonly Action<ErrorData> onError = new GameEventErrorHandler().Handle;

    /// <param name="questId">One Long Night can list the fights of one floor.</param>
    public void List(int questId, Action<IGameEventHistory[]> show, Action onGivenUp)
    {
        var id = gameEvent.RaidId;
        // A switch expression cannot stand as a statement, so its task is discarded, and nothing
        // here waits for it. The quest id goes only into the encore request; the other arms ignore
        // it.
        _ = gameEvent.RaidType switch
        {
            RaidType.tower => Ask(new GameEventTowerHistoryListRequest { tower_id = id }, list => show(list.histories), onGivenUp),
            RaidType.area_event =>
                Ask(new GameEventAreaEventHistoryListRequest { area_event_id = id }, list => show(list.histories), onGivenUp),
            RaidType.raid_boss =>
                Ask(new GameEventRaidBossHistoryListRequest { raid_boss_id = id }, list => show(list.histories), onGivenUp),
            RaidType.elemental_event => Ask(
                new GameEventElementalEventHistoryListRequest { elemental_event_id = id }, list => show(list.histories), onGivenUp),
            RaidType.encore_event => Ask(
                new GameEventEncoreEventHistoryListRequest { encore_event_id = id, quest_id = questId },
                list => show(list.histories), onGivenUp),
            _ => Ask(
                new GameEventHistoryListRequest { raid_id = id, raid_type = (int)gameEvent.RaidType, raid_mode = (int)gameEvent.RaidMode },
                list => show(list.histories), onGivenUp),
        };
    }

    /// <summary>
    /// Only raid_boss sends the id as a long together with the key. The other arms cast the id to
    /// int, so it must not exceed 2147483647. The callback is passed on unwrapped: Action is
    /// contravariant, so it accepts each response class that implements IBattleResult.
    /// </summary>
    public void Replay(long id, int key, Action<IBattleResult> show) => _ = gameEvent.RaidType switch
    {
        RaidType.tower => Ask(new GameEventTowerHistoryReplayRequest { history_id = (int)id }, show),
        RaidType.area_event => Ask(new GameEventAreaEventHistoryReplayRequest { history_id = (int)id }, show),
        RaidType.elemental_event => Ask(new GameEventElementalEventHistoryReplayRequest { history_id = (int)id }, show),
        RaidType.encore_event => Ask(new GameEventEncoreEventHistoryReplayRequest { history_id = (int)id }, show),
        RaidType.raid_boss => Ask(new GameEventRaidBossHistoryReplayRequest { room_id = id, room_key = key }, show),
        _ => Ask(new GameEventHistoryReplayRequest { room_id = (int)id }, show),
    };

    /// <summary>Who took part, the host first.</summary>
    public void Members(long id, int key, Action<IGameEventRoomMember[]> show) => _ = gameEvent.RaidType switch
    {
        RaidType.tower => Ask(new GameEventTowerHistoryDetailRequest { history_id = (int)id }, detail => show(detail.members)),
        RaidType.area_event => Ask(new GameEventAreaEventHistoryDetailRequest { history_id = (int)id }, detail => show(detail.members)),
        RaidType.elemental_event =>
            Ask(new GameEventElementalEventHistoryDetailRequest { history_id = (int)id }, detail => show(detail.members)),
        RaidType.encore_event => Ask(new GameEventEncoreEventHistoryDetailRequest { history_id = (int)id }, detail => show(detail.members)),
        RaidType.raid_boss =>
            Ask(new GameEventRaidBossHistoryDetailRequest { room_id = id, room_key = key }, detail => show(detail.members)),
        _ => Ask(new GameEventHistoryDetailRequest { room_id = (int)id }, detail => show(detail.members)),
    };

    /// <summary>
    /// Both type arguments are inferred from the request, so an arm has to name only its request
    /// class. Replay and Members pass no onGivenUp, so only the caller of List is told when a
    /// request is given up.
    /// </summary>
    ITask Ask<TRequest, TResponse>(IRequest<TRequest, TResponse> request, Action<TResponse> onResponse, Action? onGivenUp = null)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new() => owner.Send(request, onResponse, onError, onGivenUp);
}
