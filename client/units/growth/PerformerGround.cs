namespace Korvane.Town.Member;

/// <summary>What a performer stands in front of, with their light's seal and their stars. Its state is named after the light.</summary>
public sealed class PerformerGround : Component
{
    public ElementTypeIcon seal = null!;
    public AvatarRarityIcon stars = null!;

    public void Setup(UnitPlayerSubUnit unit)
    {
        var light = unit.Unit?.ElementType ?? UnitElementType.none;
        seal.Setup(light);
        stars.Setup(unit.SubUnitAvatar?.Rarity ?? AvatarRarity.none);
        Node.SetStateOf(light);
    }
}
