namespace MasterData;

public static class UnitAvatarRarityExtensions
{
    /// <summary>The two top rarities are shown one name higher than their members say.</summary>
    public static string ToName(this AvatarRarity rarity) => LocalizationText.Get(rarity switch
    {
        AvatarRarity.n => "unit_avatar_rarity_n",
        AvatarRarity.r => "unit_avatar_rarity_r",
        AvatarRarity.sr => "unit_avatar_rarity_sr",
        AvatarRarity.ssr => "unit_avatar_rarity_ur",
        AvatarRarity.ur => "unit_avatar_rarity_lr",
        _ => null,
    });
}
