/*
 * Carries the lines shown for one flower-stand level, with each line resolving its own texts from
 * the master tables when read.
 */
namespace MasterData;

/// <summary>The lines that show one effect of a flower-stand level.</summary>
public sealed record UnlockEffectStatusModel(List<UnlockEffectStatusCellModel> Models, int FlowerStandLevelId);

/// <summary>
/// DisplayValue and IsBackstageRelease take part in record equality and are copied by a with
/// expression, so changing Value that way leaves the old DisplayValue.
/// </summary>
public sealed record UnlockEffectStatusCellModel(
    FlowerStandUnlockEffectType UnlockEffectType, int FlowerStandLevelId, int Value, int ItemQuantity = 0, string ItemName = "")
{
    public UnlockEffectStatusCellModel(bool isBackstageRelease) : this(0, 0, 0) => IsBackstageRelease = isBackstageRelease;

    /// <summary>The line stands for the opening of the backstage itself.</summary>
    public bool IsBackstageRelease { get; }

    /// <summary>
    /// Starts equal to Value but can be replaced for display; the name and skill lookups below keep
    /// using Value as their id.
    /// </summary>
    public int DisplayValue { get; set; } = Value;

    public string FlowerStandName => UnlockEffectType == FlowerStandUnlockEffectType.unlock_flower_stand
        ? MasterDataManager.Current.FlowerStand.FirstOrDefaultWithErrorLog(Value)?.Name ?? ""
        : "";

    public string PassiveSkillText => UnlockEffectType == FlowerStandUnlockEffectType.guild_member_add_passive_skill
        ? MasterDataManager.Current.PassiveSkill.FirstOrDefaultWithErrorLog(Value)?.Text ?? ""
        : "";
}
