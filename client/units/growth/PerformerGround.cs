namespace Korvane.Town.Member;

/// <summary>What a performer stands in front of: their light's colour, which is a state named after it, its seal, and their stars.</summary>
public sealed class PerformerGround : Component
{
    public ElementTypeIcon seal = null!;
    public AvatarRarityIcon stars = null!;

    public void Setup(UnitPlayerSubUnit unit)
    {
        var light = unit.Unit?.ElementType ?? UnitElementType.none;
        seal.Setup(light);
        stars.Setup(unit.SubUnitAvatar?.Rarity ?? AvatarRarity.none);
        foreach (var each in Enum.GetValues<UnitElementType>())
            Node.SetState($"{each}", each == light);
    }
}
