/*
 * Picks the sprite whose configured value matches an avatar's earn bonus, while the label class
 * only forwards the id. A missing avatar or an unmatched bonus leaves the former picture in place.
 */
namespace Pellox.Common;

/// <summary>The badge for the tier of an avatar's earn bonus.</summary>
public sealed class CommonGenesisIcon : Component
{
    public Icon genesisImage = null!;
    public List<GenesisKeyPair> genesisSprites = [];

    public void Setup(int subUnitAvatarId)
    {
        if (MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(subUnitAvatarId) is not { EarnProduceBonus: var bonus })
            return;
        // The tolerance is relative to the bonus: 100 accepts a difference of about 0.0001, and 0
        // only an exact 0. The first match in the list wins.
        if (genesisSprites.Find(pair => Math.Abs(pair.BonusValue - bonus) <= Math.Abs(bonus) * 1e-6f) is { } tier)
            genesisImage.Picture = tier.GenesisSprite;
        else
            Log.Error("GENESISボーナス値に対応するGアイコンが見つかりませんでした。CommonGenesisIcon設定を確認してください。"
                + $"subUnitAvatarId:{subUnitAvatarId}, Bonus:{bonus}");
    }

    public sealed class GenesisKeyPair
    {
        public float BonusValue { get; set; }
        [AssetFolder("Built-in/Icons")] public Sprite? GenesisSprite { get; set; }
    }
}

public sealed class CommonGenesisIconLabel : Component
{
    [Below] public CommonGenesisIcon genesisIcon = null!;

    public void Setup(int subUnitAvatarId) => genesisIcon.Setup(subUnitAvatarId);
}
