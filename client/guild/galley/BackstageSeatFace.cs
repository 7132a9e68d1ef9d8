namespace Pellox.Town.Backstage;

/// <summary>Who sits in a seat. It holds the states locked and filled.</summary>
public sealed class BackstageSeatFace : Component
{
    public AvatarThumbnail face = null!;

    /// <returns>The guest, if there is one.</returns>
    public UnitPlayerSubUnit? Setup(BackstageSlot? slot)
    {
        var unit = slot is { is_open: true, IsAssigned: true }
            ? EntityRepository.Get<PlayerUnitEntity>().GetSubUnitOrNull(slot.sub_unit_id)
            : null;
        Node.SetActive(slot is not null);
        Node.SetState(States.Locked, slot is { is_open: false });
        Node.SetState("filled", unit is not null);
        if (unit is not null)
            face.Setup(new AvatarThumbnailModel(unit));
        return unit;
    }
}
