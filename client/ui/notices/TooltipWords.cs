/*
 * Turns a tooltip message into a title and a description, taken from the message itself or looked
 * up by its id; only a battle skill also gets a cost.
 */
namespace Pellox.Common;

/// <summary>What a tip says, from the game data.</summary>
readonly record struct TooltipWords(string Title, string Description, int? Cost = null)
{
    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>
    /// The arms are tried in order, message classes before TooltipType. In the when clauses "is
    /// var" matches null too, so a missing row gives empty texts and does not fall through to
    /// Unknown.
    /// </summary>
    public static TooltipWords Of(ActiveCommonTooltipMessage message) => message switch
    {
        ActiveDirectTextSettingTooltipMessage direct => new(direct.Title, direct.Description),
        ActiveBattleSkillTooltipMessage skill => OfSkill(skill.BattleSkillId, skill.SkillLevel),
        { TooltipType: TooltipType.Item, ItemType: var type, Id: var id } =>
            new(type.ToName(id), type.ToDescription(id) + type.ToPossessionText(id, true)),
        { TooltipType: TooltipType.BattleUnitState } when Tables.BattleUnitState.FirstOrDefaultWithErrorLog(message.Id) is var state =>
            new(state?.Name ?? "", state?.Text ?? ""),
        { TooltipType: TooltipType.DropEquipment }
            when Tables.ProduceEquipmentThumbnailSetting.FirstOrDefaultWithErrorLog(message.Id) is var drop =>
            new(drop?.Name ?? "", drop?.Description ?? ""),
        _ => Unknown(message.TooltipType),
    };

    static TooltipWords OfSkill(long id, int level)
    {
        // The row is found by skill and level together; without it the effect is empty and the
        // cost null.
        var row = Tables.BattleSkillLevel.FirstWith(row => (row.BattleSkillId, row.ToLevel), (id, level));
        return new(Tables.BattleSkill.FirstOrDefault(id)?.Name ?? "", row?.BaseSkillEffectText ?? "", row?.MaxSp);
    }

    static TooltipWords Unknown(TooltipType type)
    {
        Log.Error($"There is no tooltip of the type {type}.");
        return new("", "");
    }
}
