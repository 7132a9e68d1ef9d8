namespace Korvane.Network.Entities;

/// <summary>The draw history, until the next draw empties it.</summary>
public sealed class GachaHistoryEntity(GachaHistory[] history) : Entity<GachaHistoryEntity>
{
    public GachaHistory[] Get() => history;

    public override void Clear() => history = [];
}
