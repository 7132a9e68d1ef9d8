/*
 * Passes elemental event answers on to the entities the client keeps, once they have arrived. The
 * detail is filed under the id taken from its request, and the quick start books experience,
 * items, hotdeals and missions. The deck update only takes on the shape of IDeckEditResponse.
 */
namespace Korvane.Network.Apis;

public partial class GameEventElementalEventDetailResponse
{
    /// <summary>
    /// Without a GameEventEntity in the repository the answer is not stored.
    /// </summary>
    public override void OnFinishResponse() =>
        EntityRepository.Get<GameEventEntity>()?.ElementalEvents.Update(Request.elemental_event_id, this);
}

/// <summary>It names neither event nor area, so its sender updates the area.</summary>
public partial class GameEventElementalEventQuestQuickStartResponse : IGameEventBattleResponse
{
    /// <summary>
    /// A constant, so it cannot be used to look the event up.
    /// </summary>
    public int RaidId => 0;
    public RaidType RaidType => RaidType.elemental_event;
    public RaidMode RaidMode => 0;
    public bool IsUnlimitedChallengeable => false;
    public GameEventBattleResult BattleResult => battle_result;
    public GameEventChallengeCount ChallengeCount => challenge_count;

    public override void OnFinishResponse()
    {
        battle_result.ApplyExp();
        battle_result.drop_items.ToItemsUpdateEntity();
        hotdeals.ToHotdealEntity(isSuppress: true);
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class GameEventElementalEventDeckUpdateResponse : IDeckEditResponse
{
    public bool IsUpdated { get; set; }
    public DeckUpdatedDeckName? UpdatedDeckName => null;
}
