namespace Pellox.Common;

/// <summary>Shows one of the <see cref="Marks"/>.</summary>
public abstract class MarkIcon : Component
{
    [Below] public Icon image = null!;

    protected void ShowOrHide(Sprite? picture)
    {
        image.Picture = picture;
        Node.SetActive(picture is not null);
    }
}

/// <summary>The stars of a rarity; hidden without one.</summary>
public sealed class UnitRarityIcon : MarkIcon
{
    public void Setup(AvatarRarity avatarRarity) => ShowOrHide(Marks.Stars(avatarRarity));
}

/// <summary>The stars of a rarity; it keeps its room without one.</summary>
public sealed class AvatarRarityIcon : MarkIcon
{
    public void Setup(AvatarRarity rarity) => image.Picture = Marks.Stars(rarity);
}

/// <summary>The frame of a rarity.</summary>
public sealed class AvatarRarityBase : MarkIcon
{
    public void Setup(AvatarRarity rarity) => image.Picture = Marks.Frame(rarity);
}

/// <summary>The frame of an avatar's rarity, or the paper one for an unknown avatar.</summary>
public sealed class AvatarFragmentFrame : MarkIcon
{
    public void Setup(int avatarId) =>
        image.Picture = Marks.Frame(MasterDataManager.Current.SubUnitAvatar.FirstOrDefault(avatarId)?.Rarity ?? AvatarRarity.n);
}

public sealed class ElementTypeIcon : MarkIcon
{
    public void Setup(UnitElementType elementType) => ShowOrHide(Marks.Of(elementType));
}

public sealed class UnitTalentIcon : MarkIcon
{
    public void Setup(UnitTalentType talentType) => ShowOrHide(Marks.Of(talentType));
}

/// <summary>A weapon, and the seal of its bearer's light where the layout has one.</summary>
public sealed class WeaponTypeIcon : MarkIcon
{
    public ElementTypeIcon? elementTypeIcon;

    public void Setup(WeaponType weaponType, UnitElementType elementType)
    {
        image.Picture = Marks.Of(weaponType);
        elementTypeIcon?.Setup(elementType);
    }
}

public sealed class EquipmentTypeIcon : MarkIcon
{
    public void Setup(EquipmentType equipmentType, EquipableUnitType equipableUnitType) =>
        image.Picture = Marks.Of(equipmentType, equipableUnitType);

    public void Setup(EquipmentType equipmentType, WeaponType weaponType) =>
        Setup(equipmentType, equipmentType == EquipmentType.weapon ? weaponType.ToEquipableUnitType() : EquipableUnitType.all);
}
