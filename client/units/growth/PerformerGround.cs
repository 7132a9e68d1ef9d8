namespace Korvane.Town.Member;

/// <summary>What a performer stands in front of, with their light's seal and their stars. Its state is named after the light.</summary>
public sealed class PerformerGround : Component
{
    public ElementTypeIcon seal = null!;
    public AvatarRarityIcon stars = null!;

    public void Setup(UnitPlayerSubUnit unit) => Setup(unit.SubUnitAvatar);

    public void Setup(SubUnitAvatarData? avatar)
    {
        var light = avatar?.ElementType ?? UnitElementType.none;
        seal.Setup(light);
        stars.Setup(avatar?.Rarity ?? AvatarRarity.none);
        Node.SetStateOf(light);
    }
}
