namespace MasterData;

public sealed partial class MemoriaSkillData
{
    public MemoriaSkillEffectData? SkillEffect => field ??= Tables.MemoriaSkillEffect.FirstWith(row => row.MemoriaSkillId, Id);

    /// <summary>A unit is in the skill's scope when it meets all conditions of any one group.</summary>
    public MemoriaUnitScopeDetailSettingData[][] ScopeSettings => field ??=
    [
        .. Tables.MemoriaUnitScopeDetailSetting
            .Where(row => row.TargetGroupId == TargetGroupId)
            .GroupBy(row => row.GroupNumber, (_, conditions) => conditions.ToArray()),
    ];

    public bool IsBonusUnit(IPlayerUnit unit) => ScopeSettings.Any(conditions => conditions.All(condition => condition.IsBonus(unit)));
}
