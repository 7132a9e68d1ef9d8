namespace Korvane.Town.Gacha;

/// <summary>A performer's painted name and weapon, to lie over a movie.</summary>
public sealed class GachaMovieBackgroundEffect : Component
{
    public WeaponTypeIcon weaponTypeIcon = null!;
    public UITextureLoader unitNameImage = null!;

    public void Setup(string nameImagePath, SubUnitAvatarData avatar)
    {
        if (avatar.WearableUnit is { } unit)
            weaponTypeIcon.Setup(unit.WeaponType, unit.ElementType);
        unitNameImage.Show(nameImagePath);
    }
}
