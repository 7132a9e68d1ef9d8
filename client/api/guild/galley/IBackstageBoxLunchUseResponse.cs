/*
 * Gives using one box lunch and using several the same shape, and applies either answer in the
 * same order: items, backstage entity, then missions. Both classes must stay in step, as each has
 * its own copy of these steps.
 */
namespace Korvane.Network.Apis;

/// <summary>
/// Covers only the parts the two answers share for the backstage; items and missions are handled by
/// each class itself.
/// </summary>
public interface IBackstageBoxLunchUseResponse
{
    BackstageBoxLunch[] BoxLunches { get; }
    BackstageGauge Gauge { get; }
    BackstageUpdatedSubUnit[] UpdatedSubUnits { get; }
}

public partial class BackstageBoxLunchUseResponse : IBackstageBoxLunchUseResponse
{
    public BackstageBoxLunch[] BoxLunches => box_lunches;
    public BackstageGauge Gauge => gauge;
    public BackstageUpdatedSubUnit[] UpdatedSubUnits => updated_sub_units;

    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        EntityRepository.Get<BackstageEntity>()?.Update(this);
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class BackstageBoxLunchBulkUseResponse : IBackstageBoxLunchUseResponse
{
    public BackstageBoxLunch[] BoxLunches => box_lunches;
    public BackstageGauge Gauge => gauge;
    public BackstageUpdatedSubUnit[] UpdatedSubUnits => updated_sub_units;

    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        EntityRepository.Get<BackstageEntity>()?.Update(this);
        achieved_missions.ToInstantMissionEntity();
    }
}
