namespace Korvane.Network.Apis;

/// <summary>What saving a deck hands back to its editor.</summary>
public interface IDeckEditResponse
{
    /// <summary>False when there was nothing to send.</summary>
    bool IsUpdated { get; }

    DeckUpdatedDeckName? UpdatedDeckName { get; }
}

/// <summary>The answer does not repeat the deck, so its sender stores it.</summary>
public partial class DeckEditResponse : IDeckEditResponse
{
    public bool IsUpdated { get; set; }
    public DeckUpdatedDeckName UpdatedDeckName => updated_deck_name;

    public override void OnFinishResponse() => Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
}

public partial class DeckAllUnitDeckEditResponse : IDeckEditResponse
{
    public bool IsUpdated { get; set; }
    public DeckUpdatedDeckName UpdatedDeckName => new();

    public override void OnFinishResponse() => achieved_missions.ToInstantMissionEntity();
}

public partial class DeckAssignmentListResponse
{
    public override void OnFinishResponse() => EntityRepository.Set(new DeckAssignmentEntity(assignment_decks));
}

public partial class DeckListResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<DeckEntity>()?.Update(player_decks);
}
