/*
 * Shows a detail for each tree marked as risen, then settles the level-up in the shared entity and
 * asks for the units to be updated.
 */
namespace Korvane.Town.FlowerStand;

public sealed class TownFlowerStandLevelUpLayer : ViewLayer
{
    [Prototype] public FlowerStandLevelUpDetail detail = null!;

    public void Close() => CloseView(new PopTownFlowerStandLevelUpProperties());

    protected override void InitializeOnce()
    {
        var (entity, details) = (EntityRepository.Get<GuildFlowerStandEntity>(), new ComponentPool(detail));
        foreach (var stand in entity.FlowerStands.Where(stand => stand.is_level_up))
            details.Get<FlowerStandLevelUpDetail>().Setup(stand);
        // Comes after the loop, which still needs the is_level_up marks to pick the trees.
        entity.FinishLevelUp();
        SeType.FlowerStandLevelUp.Play();
        // A new level may have brought a Knack for the whole troupe.
        Broker.Default.Publish(new UpdateUnitMessage(IsBlockTap: false));
    }
}
