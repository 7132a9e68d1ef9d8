/*
 * Turns skill ids into rows of mode name and effect text, and shows one row in each cell.
 */
namespace Korvane.Town.LimitedBonus;

/// <summary>What a bonus does in one game mode.</summary>
public sealed record BonusEffectModel(string EventName, string EffectName)
{
    /// <summary>
    /// A skill gives one row for each mode setting of its group: two settings give two rows with
    /// the same effect text, none gives no row. The order is that of the tables, not of the ids,
    /// and a repeated id adds nothing.
    /// </summary>
    public static BonusEffectModel[] OfSkills(int[] memoriaSkillIds) =>
    [
        .. from skill in MasterDataManager.Current.MemoriaSkill
           where memoriaSkillIds.Contains(skill.Id)
           from setting in MasterDataManager.Current.MemoriaModeSetting
           where setting.GameModeGroupId == skill.GameModeGroupId
           select new BonusEffectModel(LocalizationText.Get($"TownLimitedBonusLayer-{setting.GameMode}"), skill.DescriptionLong),
    ];
}

public sealed class BonusEffectCell : InfiniteGridCell
{
    public Text eventText = null!;
    public Text effectText = null!;

    public void UpdateCell(BonusEffectModel model)
    {
        eventText.Set(model.EventName);
        effectText.Set(model.EffectName);
    }
}
