namespace Korvane.Town.Member;

/// <summary>What a screen is opened with that works on one owned unit.</summary>
public abstract class GrowthProperties : Properties
{
    public int PlayerSubUnitId { get => Get<int>("KeyPlayerSubUnitId"); set => Set("KeyPlayerSubUnitId", value); }

    /// <summary>The unit as the client knows it now.</summary>
    public UnitPlayerSubUnit? Unit => EntityRepository.Get<PlayerUnitEntity>().GetSubUnit(PlayerSubUnitId);
}
