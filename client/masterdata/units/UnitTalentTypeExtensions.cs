/*
 * Gives a talent type its display name and its passive skill, reporting a data fault where the
 * setup is incomplete.
 */
namespace MasterData;

public static class UnitTalentTypeExtensions
{
    public static string ToName(this UnitTalentType type) => Enum.IsDefined(type)
        ? LocalizationText.Get($"unit_talent_type_{type}")
        : DataFault.ReportText($"UnitTalentType.{type}は表示名のLocalization対応が必要です!!");

    /// <summary>
    /// Goes through the talent's row to the skill. No talent row is a data fault, while a row
    /// naming an unknown skill is logged.
    /// </summary>
    public static PassiveSkillData? ToPassiveSkill(this UnitTalentType type) =>
        MasterDataManager.Current.TalentPassiveSkill.FirstWith(row => row.TalentType, type) is { } talent
            ? MasterDataManager.Current.PassiveSkill.FirstOrDefaultWithErrorLog(talent.PassiveSkillId)
            : DataFault.Report<PassiveSkillData>($"UnitTalentType.{type}の設定を{TalentPassiveSkillData.TableName}に追加する必要があります");
}
