namespace Korvane.Common.Filter;

/// <summary>
/// Knows which battle states the songs and knacks of an avatar can bring about. It reads the game data once for each kind of unit,
/// when that is first asked for, so a list that is not filtered by states pays nothing.
/// </summary>
public sealed class BattleStateFilter
{
    /// <summary>In the order in which the filter sheets number them.</summary>
    static readonly FilterCategory[] Categories =
    [
        FilterCategory.Buff, FilterCategory.Debuff, FilterCategory.Enhancement, FilterCategory.Reduction, FilterCategory.Special,
        FilterCategory.SpecialPassive,
    ];

    readonly MasterDataManager tables = MasterDataManager.Current;
    readonly Dictionary<int, Repertoire> repertoires = [];

    ILookup<long, BattleSkillEffectData> StateEffectsOfSkillLevel => field ??= tables.BattleSkillEffect
        .Where(row => row.EffectType is BattleSkillEffectType.add_state or BattleSkillEffectType.add_state_by_assigned_variable)
        .ToLookup(row => row.BattleSkillLevelId);

    ILookup<int, PassiveSkillEffectData> EffectsOfPassive => field ??= tables.PassiveSkillEffect.ToLookup(row => row.PassiveSkillId);

    /// <summary>The id that a filter stores for a row of the settings.</summary>
    public static int ValueOf(BattleStateFilterSettingData row) =>
        row.FilterCategory == FilterCategory.SpecialPassive ? row.EffectTypeId : row.StateId;

    /// <summary>
    /// The test of one category, counted from the first that is about states. There is none beyond the last, nor for states that were once
    /// chosen and are no longer on offer.
    /// </summary>
    public Func<T, bool>? TestOf<T>(int categoryOffset, int[] selected, Func<T, int> avatarIdOf)
    {
        if (categoryOffset < 0 || categoryOffset >= Categories.Length)
            return null;
        var category = Categories[categoryOffset];
        int[] ids = [.. tables.BattleStateFilterSetting.Where(row => row.FilterCategory == category).Select(ValueOf).Intersect(selected)];
        if (ids is [])
            return null;
        return category == FilterCategory.SpecialPassive
            ? model => EnableAddStateEffectPassiveSkill(avatarIdOf(model), ids)
            : model => EnableStateId(avatarIdOf(model), ids);
    }

    public bool EnableStateId(int avatarId, int[] stateIds) => RepertoireOf(avatarId)?.StateIds.Overlaps(stateIds) ?? false;

    public bool EnableAddStateEffectPassiveSkill(int avatarId, int[] effectTypeIds) =>
        RepertoireOf(avatarId)?.EffectTypeIds.Overlaps(effectTypeIds) ?? false;

    public IEnumerable<int> GetStateIds(long battleSkillLevelId) => StateEffectsOfSkillLevel[battleSkillLevelId]
        .Select(effect => tables.BattleUnitStateEntity.FirstOrDefaultWithErrorLog(effect.EffectTypeParam1)?.StateId)
        .OfType<int>();

    Repertoire? RepertoireOf(int avatarId)
    {
        if (tables.SubUnitAvatar.FirstOrDefault(avatarId)?.WearableSubUnit is not { } unit)
            return null;
        if (!repertoires.TryGetValue(unit.Id, out var repertoire))
            repertoires[unit.Id] = repertoire = Read(unit);
        return repertoire;
    }

    Repertoire Read(SubUnitData unit)
    {
        PassiveSkillEffectData[] effects = [.. unit.GetAllPassiveSkillData().SelectMany(skill => EffectsOfPassive[skill.Id])];
        var lastSongs = effects.Where(effect => effect.IsDeadUnitSkill())
            .SelectMany(effect => tables.BattleSkillLevel.Where(row => row.BattleSkillId == effect.GetBattleSkillIdByDeadUnitSkill()));
        long[] levelIds = [.. unit.LearningActiveSkillLevelIds1, .. unit.LearningActiveSkillLevelIds2, .. lastSongs.Select(row => row.Id)];
        var ofKnacks = effects
            .Where(effect => effect.PassiveLogicType is PassiveLogicType.add_state or PassiveLogicType.add_state_effect)
            .Select(effect => effect.GetStateEntityId() is > 0 and var id ? id : effect.GetStateEntityIdByAddStateInRevival())
            .Select(entityId => tables.BattleUnitStateEntity.FirstOrDefault(entityId)?.StateId)
            .OfType<int>();
        return new([.. levelIds.SelectMany(GetStateIds), .. ofKnacks], [.. effects.Select(effect => effect.GetEffectTypeId())]);
    }

    sealed record Repertoire(HashSet<int> StateIds, HashSet<int> EffectTypeIds);
}
